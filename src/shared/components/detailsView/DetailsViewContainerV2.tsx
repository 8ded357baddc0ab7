/*
 * Puts a plain title in a banner header of fixed minimum height above the scrolling body. No
 * scroll handler is passed, so this header does not collapse. The safe area leaves out the top
 * inset because BannerHeader adds it itself; otherwise it would count twice.
 */
import type { ReactNode } from 'react';
import { Title } from '#/quarl/Title';
import { useTheme } from '#/shared/theme/theme';
import { SafeAreaView } from '../surface/SafeAreaView';
import { BannerHeader } from './BannerHeader';
import { DetailsBody } from './DetailsBody';

type DetailsViewContainerV2Props = {
  children?: ReactNode;
  onBackClick: () => void;
  title: string;
};

/** The plainer frame, for details without one amount and status of their own. */
export function DetailsViewContainerV2({
  children,
  onBackClick,
  title,
}: DetailsViewContainerV2Props) {
  const { colors } = useTheme();
  return (
    <SafeAreaView
      color={colors.surface.background.level2.lowContrast}
      forceInset={{ top: 'never' }}
    >
      <BannerHeader height={45} onBackClick={onBackClick}>
        <Title contrast="high">{title}</Title>
      </BannerHeader>
      <DetailsBody>{children}</DetailsBody>
    </SafeAreaView>
  );
}
