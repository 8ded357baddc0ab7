/*
 * Frames a page of details with a coloured header, a back button and a title, and hands the
 * children to `DetailsBody`. The header reaches up behind the status bar, so it adds the top inset
 * to its own height and pads its content by it. The banner gets the same height and comes before
 * the row, which is therefore painted over it.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '#/quarl/Box';
import { IconButton } from '#/quarl/IconButton';
import { ChevronLeftIcon } from '#/quarl/icons/ChevronLeft';
import { Title } from '#/quarl/Title';
import { useTheme } from '#/shared/theme/theme';
import { DetailsBody } from './detailsView/DetailsBody';
import { StatusBanner } from './detailsView/StatusBanner';
import { StatusBar } from './StatusBar';
import { SafeAreaView } from './surface/SafeAreaView';

/**
 * Without the inset, and at normal text size. With a font scale of 1.5 and an inset of 47 the
 * header is 45 × 1.5 + 47 = 114.5 high; a scale below 1 counts as 1, which gives 92.
 */
const HEADER_HEIGHT = 45;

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
  const { top } = useSafeAreaInsets();
  const { colors } = useTheme();
  // Larger texts need a higher header.
  const height = HEADER_HEIGHT * Math.max(1, useWindowDimensions().fontScale) + top;

  // The top inset is turned off here because the header already includes it; otherwise it would
  // count twice.
  return (
    <SafeAreaView
      color={colors.surface.background.level2.lowContrast}
      forceInset={{ top: 'never' }}
    >
      <StatusBar barStyle="light-content" />
      <View style={{ height, paddingTop: top + 2 }}>
        <StatusBanner tone="positive" height={height} />
        <Box
          flexDirection="row"
          alignItems="center"
          padding={['spacing.0', 'spacing.3']}
          gap="spacing.2"
        >
          <IconButton
            contrast="high"
            icon={ChevronLeftIcon}
            size="large"
            accessibilityLabel="Go back"
            onClick={onBackClick}
          />
          <Title contrast="high">{title}</Title>
        </Box>
      </View>
      <DetailsBody>{children}</DetailsBody>
    </SafeAreaView>
  );
}
