/*
 * Draws a line as a box one pixel thick that fills the other dimension.
 */
import { Box, type BoxProps } from '#/quarl/Box';
import type { Color } from '#/quarl/themes';

interface DividerProps extends Omit<BoxProps, 'backgroundColor' | 'borderStyle'> {
  direction?: 'horizontal' | 'vertical';
  color?: Color;
  /** Breaks up the border that the other props ask for. */
  dashed?: boolean;
}

const SIZES = {
  horizontal: { width: '100%', height: '1px' },
  vertical: { width: '1px', height: '100%' },
} as const;

export function Divider({
  direction = 'horizontal',
  color = 'surface.background.level1.lowContrast',
  dashed = false,
  ...boxProps
}: DividerProps) {
  // The order matters: the caller's props may replace the size, such as a height of 2px, but not
  // the colour or the border style.
  return (
    <Box
      {...SIZES[direction]}
      {...boxProps}
      backgroundColor={color}
      borderStyle={dashed ? 'dashed' : undefined}
    />
  );
}
