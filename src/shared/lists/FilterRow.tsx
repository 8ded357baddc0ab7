/*
 * Lays the filters out in a row that wraps and grows when they don't fit, with less height and
 * padding in a low window.
 */
import type { ReactNode } from 'react';
import { Box } from '#/quarl/Box';
import { useIsLowWindow } from '#/shared/components/pages/useIsLowWindow';

/** Holds the filters above a list. */
export function FilterRow({ children }: { children: ReactNode }) {
  const isLow = useIsLowWindow();
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      gap="spacing.3"
      minHeight={isLow ? '52px' : '64px'}
      padding={[isLow ? 'spacing.2' : 'spacing.3', 'spacing.7']}
    >
      {children}
    </Box>
  );
}
