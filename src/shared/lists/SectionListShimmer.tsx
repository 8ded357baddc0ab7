/*
 * Stands in for a list with days while it loads, by giving made-up sections to the same kind of
 * list and drawing shimmers for their headers and rows.
 */
import { ListItemShimmer } from '#/shared/components/rows/ListItemShimmer';
import { SectionHeaderShimmer } from './SectionHeaderShimmer';
import { TransactionSectionList } from './TransactionSectionList';

interface SectionListShimmerProps {
  /** How many sections there are, and how many rows in each. */
  count?: number;
  scrollEnabled?: boolean;
  testID?: string;
}

export function SectionListShimmer({
  count = 3,
  scrollEnabled,
  testID = 'section-list-shimmer',
}: SectionListShimmerProps) {
  // Serves both as the sections and as the rows of each, so 3 gives 3 headers and 9 rows. Row keys
  // repeat between sections, which the list tells apart by the section's key.
  const data = Array.from({ length: count }, (_, index) => index);
  return (
    <TransactionSectionList
      sections={data.map((key) => ({ key: String(key), data }))}
      keyExtractor={String}
      renderItem={() => <ListItemShimmer />}
      renderSectionHeader={() => <SectionHeaderShimmer />}
      scrollEnabled={scrollEnabled}
      showsVerticalScrollIndicator={false}
      testID={testID}
    />
  );
}
