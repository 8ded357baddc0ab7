import { StyleSheet, useWindowDimensions } from 'react-native';
import { View } from '#/quarl/old/View';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { Divider } from '#/shared/components/rows/Divider';
import { StyledCard } from '#/shared/components/StyledCard';
import { ItemContainer } from './ItemContainer';

/**
 * Widths of the title bar and the value bar of each row. The first number is also the row's React
 * key, so no two rows may share it.
 */
const ROWS = [
  [81, 81],
  [101, 70],
] as const;

type SettingsItemCardShimmerProps = { width?: number; height: number; testID?: string };

/** Stands for a settings card whose data is on its way. */
export function SettingsItemCardShimmer({
  width,
  height,
  testID = 'settings-item-card-shimmer',
}: SettingsItemCardShimmerProps) {
  // Sizes the second heading bar from the window, not from the width prop: a window 390 wide gives
  // 390 / 1.5 = 260, however narrow the card is.
  const window = useWindowDimensions();
  return (
    <StyledCard testID={testID}>
      <View padding={[0, 2]} style={{ width, height }}>
        <View gap={0.5} padding={[2, 0]}>
          <Shimmer />
          <Shimmer width={window.width / 1.5} height={10} />
        </View>
        <Divider color="shade.920" />
        <ItemContainer margin={[2, 0]} style={styles.rows}>
          {ROWS.map(([title, value]) => (
            <View key={title} flexDirection="row" justifyContent="space-between" padding={2}>
              <Shimmer width={title} height={16} />
              <Shimmer width={value} height={16} />
            </View>
          ))}
        </ItemContainer>
      </View>
    </StyledCard>
  );
}

const styles = StyleSheet.create({ rows: { borderRadius: 2 } });
