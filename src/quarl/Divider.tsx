/*
 * Draws a line as a filled box 1 px thick; stretching gives it its length, so a vertical one
 * belongs in a row.
 */
import { Box } from './Box';
import type { Color } from './themes';

type DividerProps = { direction?: 'horizontal' | 'vertical'; color?: Color; testID?: string };

export function Divider({
  direction = 'horizontal',
  color = 'surface.border.subtle.lowContrast',
  testID,
}: DividerProps) {
  const size = direction === 'horizontal' ? { height: '1px' as const } : { width: '1px' as const };
  return <Box {...size} alignSelf="stretch" backgroundColor={color} testID={testID} />;
}
