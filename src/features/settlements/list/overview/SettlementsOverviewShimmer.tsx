/*
 * Holds the place of the balance line and the two cards while the header's queries have no data
 * yet, using fixed sizes and no state.
 */
import { StyleSheet } from 'react-native';
import { Box } from '#/quarl/Box';
import { Skeleton } from '#/quarl/Skeleton';

/** The outline of what stands above the settlements, each part as high as what takes its place. */
export function SettlementsOverviewShimmer() {
  // The boxes set the heights and the skeletons only sit inside: a 16px bar centred in 22px leaves
  // 3px above and below.
  return (
    <Box padding={['spacing.3', 'spacing.5', 'spacing.4']} gap="spacing.3">
      <Box height="22px" justifyContent="center" padding={['spacing.0', 'spacing.3']}>
        <Skeleton width={176} height={16} />
      </Box>
      <Box borderWidth={1} borderColor="surface.border.normal.lowContrast" style={styles.card}>
        <Box height="72px" justifyContent="center" gap="spacing.3" padding="spacing.5">
          <Skeleton width={232} height={16} />
          <Skeleton width={112} height={20} />
        </Box>
        <Box height="60px" justifyContent="center" gap="spacing.3" padding="spacing.5">
          <Skeleton width={176} height={12} />
          <Skeleton width={112} height={16} />
        </Box>
      </Box>
    </Box>
  );
}

/**
 * One box stands for both cards, so all four corners are round here.
 */
const styles = StyleSheet.create({ card: { borderRadius: 4 } });
