/*
 * Keeps the background, the bottom rule and the least height of 5.5 of `SectionHeader`, with a
 * shimmering bar in place of the day, so that rows hardly move when the real header comes.
 */
import { View } from '#/quarl/old/View';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

/** The outline of a `SectionHeader`. */
export function SectionHeaderShimmer() {
  const rule = { borderBottomWidth: 1, borderBottomColor: getColor(useTheme(), 'shade.920') };
  return (
    <View
      backgroundColor="background.600"
      height={5.5}
      padding={[0, 3]}
      justifyContent="center"
      style={rule}
    >
      <Shimmer width={76} height={12} />
    </View>
  );
}
