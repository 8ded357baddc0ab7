import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { os } from '#/platform/os';

type PlatformFlatListProps<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };

/** A list that is refreshed by pulling it down on iOS only. */
export function PlatformFlatList<Item>({
  refreshControl,
  ...listProps
}: PlatformFlatListProps<Item>) {
  return <FlatList {...listProps} refreshControl={os === 'ios' ? refreshControl : undefined} />;
}
