import type { ReactNode } from 'react';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/** What a modal explains, in line with its title and buttons. */
export function ModalText({ children }: { children: ReactNode }) {
  return (
    <View padding={[0, 1]}>
      <Text color="shade.960">{children}</Text>
    </View>
  );
}
