/*
 * Fills a list with placeholders while it accepts the usual list props, so it can be laid out like
 * the list it stands for.
 */
import type { FlatListProps } from 'react-native';
import { HomeCardShimmer } from '#/shared/homeWidgets/HomeCardShimmer';
import { ListItemShimmer } from '../rows/ListItemShimmer';
import { PlatformFlatList } from './PlatformFlatList';

type FlatListShimmerProps = Partial<FlatListProps<number>> & {
  count?: number;
  /** "widget" draws cards as the home screen has them, anything else rows. */
  type?: 'widget';
};

export function FlatListShimmer({ count = 10, type, ...listProps }: FlatListShimmerProps) {
  // The caller's props come first, so they can't replace the placeholder items. A `count` of 3
  // gives the items 0, 1 and 2 with the keys '0', '1' and '2'.
  return (
    <PlatformFlatList
      {...listProps}
      data={Array.from({ length: count }, (_, index) => index)}
      keyExtractor={String}
      renderItem={() => (type === 'widget' ? <HomeCardShimmer /> : <ListItemShimmer />)}
    />
  );
}
