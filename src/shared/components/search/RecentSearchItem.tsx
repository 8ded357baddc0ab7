/*
 * Shows a saved search as a pressable row: its text, cut to one line, and beside it the filter it
 * was made with. A press hands back the whole item, so the parent can repeat both text and filter.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import type { RecentSearch } from './recentSearches';
import { RECENT_SEARCH_TYPES } from './searchFilters';

interface RecentSearchItemProps {
  item: RecentSearch;
  onClick?: (item: RecentSearch) => void;
}

export function RecentSearchItem({ item, onClick }: RecentSearchItemProps) {
  const { t } = useTranslation();
  const ring = useFocusRing('inside');
  // Stays empty for a search saved without a filter, and the text about the filter is then left
  // out.
  const type = item.filterType && RECENT_SEARCH_TYPES[item.filterType];
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onClick?.(item)}
      style={[styles.row, ring]}
    >
      <View flex={1}>
        <Text maxLines={1}>{item.text}</Text>
      </View>
      {type && (
        <Text size="xsmall" color="shade.960">
          {`${t('listViewSearch.recentSearchTypePrefix')} ${t(type)}`}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
});
