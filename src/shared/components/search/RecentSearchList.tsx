/*
 * Lists the saved searches under a heading, with a divider between rows, and passes a pressed one
 * on unchanged.
 */
import { FlatList } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Caption } from '#/quarl/Caption';
import { View } from '#/quarl/old/View';
import { Divider } from '#/shared/components/rows/Divider';
import { RecentSearchItem } from './RecentSearchItem';
import type { RecentSearch } from './recentSearches';

interface RecentSearchListProps {
  /** Oldest first; the newest stands on top. */
  searches: readonly RecentSearch[];
  onClick: (search: RecentSearch) => void;
}

export function RecentSearchList({ searches, onClick }: RecentSearchListProps) {
  const { t } = useTranslation();
  // Without this the heading would stand over an empty list.
  if (searches.length === 0) return null;
  // `reverse` works in place, so it gets a copy and the caller's array keeps its order.
  // `keyboardShouldPersistTaps` lets the first tap reach a row while the keyboard is open, where
  // it would otherwise only close the keyboard.
  return (
    <View padding={[2, 0, 0]}>
      <Caption>{t('listViewSearch.recentSearchListHeading').toUpperCase()}</Caption>
      <FlatList
        data={[...searches].reverse()}
        renderItem={({ item }) => <RecentSearchItem item={item} onClick={onClick} />}
        ItemSeparatorComponent={() => <Divider color="shade.920" />}
        keyboardShouldPersistTaps="always"
      />
    </View>
  );
}
