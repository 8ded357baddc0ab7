/*
 * Sets a modal's buttons by its variant: with padding in a centred box, bare on a full screen, and
 * under a divider on a sheet.
 */
import type { ReactNode } from 'react';
import { Divider } from '#/quarl/old/Divider';
import { View } from '#/quarl/old/View';
import { useModal } from './ModalContext';

export function ModalFooter({ children }: { children: ReactNode }) {
  const { variant } = useModal();

  if (variant === 'centered') return <View padding={[2, 3]}>{children}</View>;
  if (variant === 'fullscreen') return children;
  return (
    <>
      <Divider color="shade.920" />
      <View padding={[2, 3, 3]}>{children}</View>
    </>
  );
}
