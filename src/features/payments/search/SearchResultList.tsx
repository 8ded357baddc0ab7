/*
 * Draws rows as a list cut into sections by date, each under a sticky header. The caller owns
 * rows, paging and the look of a row; this component only groups them and says when the end comes
 * near.
 */
import type { ReactElement } from 'react';
import { DateSectionHeader } from '#/features/payments/list/DateSectionHeader';
import { LoadingFooter } from '#/features/payments/list/LoadingFooter';
import { TransactionSectionList } from '#/features/payments/list/TransactionSectionList';
import { Divider } from '#/shared/components/Divider';
import { getDateBasedSections } from '#/shared/lists/dateSections';

interface SearchResultListProps<Row> {
  rows: readonly Row[];
  renderRow: (row: Row) => ReactElement;
  emptyState: ReactElement | null;
  /** More is on its way, or the same anew. */
  isLoading: boolean;
  /**
   * Handed to the list as it is, with no look at isLoading, so the caller has to cope with a call
   * while rows are still coming.
   */
  loadMore?: () => void;
  testID: string;
}

/** What a search found, day by day. */
export function SearchResultList<Row extends { id: string; createdAt?: string | null }>({
  rows,
  renderRow,
  emptyState,
  isLoading,
  loadMore,
  testID,
}: SearchResultListProps<Row>) {
  // The empty state waits until loading is over; otherwise it would show before the first answer
  // is in.
  return (
    <>
      <Divider />
      <TransactionSectionList
        sections={getDateBasedSections(rows)}
        keyExtractor={(row) => row.id}
        renderItem={({ item }) => renderRow(item)}
        renderSectionHeader={({ section }) => <DateSectionHeader subTitle={section.subTitle} />}
        stickySectionHeadersEnabled
        windowSize={11}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        ListEmptyComponent={isLoading ? null : emptyState}
        ListFooterComponent={<LoadingFooter isLoading={isLoading} />}
        contentContainerStyle={{ paddingBottom: 400 }}
        testID={testID}
      />
    </>
  );
}
