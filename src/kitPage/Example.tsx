/*
 * Shows pieces under a small title, in a row or a column, on a dark ground if asked.
 */
import type { ReactNode } from 'react';
import { Text } from '#/quarl/old/Text';
import { View, type ViewProps } from '#/quarl/old/View';

type ExampleProps = {
  title: string;
  /** Shows the pieces on a dark header's ground. */
  isDark?: boolean;
  /**
   * A row wraps and centres its pieces; any other direction stretches them and does not wrap, so
   * they take the full width.
   */
  direction?: ViewProps['flexDirection'];
  children: ReactNode;
};

export function Example({ title, isDark, direction = 'row', children }: ExampleProps) {
  return (
    <View gap={1} padding={[1, 0]}>
      <Text size="xsmall" color="shade.960">
        {title}
      </Text>
      <View
        flexDirection={direction}
        flexWrap={direction === 'row' ? 'wrap' : 'nowrap'}
        alignItems={direction === 'row' ? 'center' : 'stretch'}
        gap={1.5}
        padding={isDark ? 2 : 0}
        backgroundColor={isDark ? 'dark.900' : undefined}
        style={{ borderRadius: 8 }}
      >
        {children}
      </View>
    </View>
  );
}
