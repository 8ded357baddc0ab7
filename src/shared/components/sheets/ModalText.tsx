/*
 * Gives a modal's explanation the same shade in every variant.
 */
import type { ReactNode } from 'react';
import { Text } from '#/quarl/old/Text';

/** What a modal explains. */
export function ModalText({ children }: { children: ReactNode }) {
  return <Text color="shade.960">{children}</Text>;
}
