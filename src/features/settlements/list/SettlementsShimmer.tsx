/*
 * Draws a placeholder for the settlements list from fixed sizes alone: the list's own header frame
 * with two blocks in it, then a run of equal rows. It holds no state and asks for no data.
 */
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { Skeleton } from '#/quarl/Skeleton';
import { testId } from '#/shared/theme/testIds';
import { SettlementsHeaderFrame } from './SettlementsHeaderFrame';

/**
 * The numbers serve only as keys. Ten rows of 66px come to 660px plus the dividers, and what
 * doesn't fit is cut off by the hidden overflow of the outer box.
 */
const rows = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];

/** The outline of the settlements list, each part as high as what takes its place. */
export function SettlementsShimmer() {
  return (
    <Box flex={1} style={{ overflow: 'hidden' }} testID={testId('empty-shimmer-loading')}>
      <SettlementsHeaderFrame>
        <Skeleton width={112} height={44} />
        <Skeleton width={96} height={44} />
      </SettlementsHeaderFrame>
      {rows.map((row) => (
        <Box key={row}>
          <Box
            flexDirection="row"
            alignItems="center"
            justifyContent="space-between"
            height="66px"
            padding={['spacing.0', 'spacing.7']}
          >
            <Box gap="spacing.3">
              <Skeleton width={136} height={20} />
              <Skeleton width={152} height={12} />
            </Box>
            <Skeleton width={88} height={20} />
          </Box>
          <Divider />
        </Box>
      ))}
    </Box>
  );
}
