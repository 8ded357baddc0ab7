/*
 * Sets a dot beside its text, which takes the rest of the width, so that longer text wraps next to
 * the dot.
 */
import type { ReactNode } from 'react';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/** A line of a list. */
export function Bullet({ children }: { children: ReactNode }) {
  return (
    <View flexDirection="row" gap={1}>
      <Text size="xsmall" color="shade.960">
        •
      </Text>
      <View flex={1}>
        <Text size="xsmall" color="shade.960">
          {children}
        </Text>
      </View>
    </View>
  );
}
