/*
 * Puts three bars in a ListRow where a ListItem has its amount, details and status, so that little
 * moves when the content arrives.
 */
import { View } from '#/quarl/old/View';
import { Shimmer } from '../placeholders/Shimmer';
import { ListRow } from './ListRow';

/** The outline of a `ListItem`. */
export function ListItemShimmer({ marginHorizontal }: { marginHorizontal?: number }) {
  return (
    <ListRow marginHorizontal={marginHorizontal}>
      <View flex={1} gap="6px">
        <Shimmer width={68} height={20} />
        <Shimmer width={166} height={12} />
      </View>
      <Shimmer width={74} height={16} />
    </ListRow>
  );
}
