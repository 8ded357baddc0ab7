/*
 * Sets a modal's header by its variant. Only the fullscreen one brings its own close icon: a
 * centred modal gets it from its panel, and a sheet has none.
 */
import type { ReactNode } from 'react';
import { Divider } from '#/quarl/old/Divider';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { CloseButton } from './CloseButton';
import { useModal } from './ModalContext';

export function ModalHeader({ children }: { children: ReactNode }) {
  const { variant } = useModal();
  const theme = useTheme();

  if (variant === 'centered') return <View padding={[1.5, 2, 0.5]}>{children}</View>;
  if (variant === 'fullscreen') {
    // The content comes later and would be painted over the shadow, hence the `zIndex`.
    return (
      <View
        flexDirection="row"
        alignItems="center"
        backgroundColor="background.300"
        zIndex={1}
        style={{ boxShadow: `0px 4px 15px ${getColor(theme, 'primary.930')}` }}
      >
        <View flex={1}>{children}</View>
        <CloseButton />
      </View>
    );
  }
  return (
    <>
      {children}
      <Divider color="shade.920" />
    </>
  );
}
