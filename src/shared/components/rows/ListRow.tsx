/*
 * Sets its children side by side with a rule beneath, and keeps margins and padding in one place
 * so that a row doesn't jump when it replaces its placeholder.
 */
import type { ReactNode } from 'react';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

/** The frame that a row and its placeholder share. */
export function ListRow({
  marginHorizontal = 3,
  isLast,
  children,
}: {
  marginHorizontal?: number;
  isLast?: boolean;
  children: ReactNode;
}) {
  // A last row gets a width of 0, which also makes it 1 px lower than the others.
  const rule = {
    borderBottomWidth: isLast ? 0 : 1,
    borderBottomColor: getColor(useTheme(), 'shade.920'),
  };
  return (
    <View
      flexDirection="row"
      alignItems="center"
      gap={1}
      margin={[0, marginHorizontal]}
      padding={[1.5, 0]}
      style={rule}
    >
      {children}
    </View>
  );
}
