/*
 * Fills a list with placeholders while its real entries are loading. The items are just the
 * numbers from 0 to `count` - 1, which serve as keys and are never shown.
 */
import { type FlatListProps, useWindowDimensions } from 'react-native';
import { View } from '#/quarl/old/View';
import { HomeCard } from '#/shared/homeWidgets/HomeCard';
import { testId } from '#/shared/theme/testIds';
import { ListItemShimmer } from './ListItemShimmer';
import { PlatformFlatList } from './PlatformFlatList';
import { Shimmer } from './Shimmer';

type FlatListShimmerProps = Partial<FlatListProps<number>> & {
  count?: number;
  /** "widget" draws cards as the home screen has them, anything else rows. */
  type?: 'widget';
};

/**
 * The inner block is 64 points narrower than the window: 326 on a window of 390.
 */
function WidgetShimmer() {
  const { width } = useWindowDimensions();
  return (
    <HomeCard testID={testId('home-widget-loading')}>
      <View height="198px" gap={2}>
        <Shimmer width={120} height={14} />
        <Shimmer width={width - 64} height={168} />
      </View>
    </HomeCard>
  );
}

/**
 * The caller's list props come first, so `data`, `keyExtractor` and `renderItem` among them have
 * no effect. A `count` of 0 gives an empty list.
 */
export function FlatListShimmer({ count = 10, type, ...listProps }: FlatListShimmerProps) {
  return (
    <PlatformFlatList
      {...listProps}
      data={Array.from({ length: count }, (_, index) => index)}
      keyExtractor={String}
      renderItem={() => (type === 'widget' ? <WidgetShimmer /> : <ListItemShimmer />)}
    />
  );
}
