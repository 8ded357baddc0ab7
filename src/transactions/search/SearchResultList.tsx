/*
 * Groups found rows into sections by date and draws them under sticky headers, with the caller
 * deciding how a row looks. The rows, the loading state and the fetching of more belong to the
 * caller.
 */
import type { ReactElement } from 'react';
import { View } from '#/quarl/old/View';
import { Divider } from '#/shared/components/Divider';
import { Spinner } from '#/shared/components/Spinner';
import { DateSectionHeader } from '#/transactions/list/DateSectionHeader';
import { TransactionSectionList } from '#/transactions/list/TransactionSectionList';
import { getDateBasedSections } from '#/transactions/listModel/dateSections';

interface SearchResultListProps<Row> {
  rows: readonly Row[];
  renderRow: (row: Row) => ReactElement;
  /**
   * Shown only when there are no rows and nothing is loading, so "nothing found" doesn't flash up
   * before the first answer.
   */
  emptyState: ReactElement | null;
  /** More is on its way, or the same anew. */
  isLoading: boolean;
  /**
   * Called when the list nears its end. It isn't held back by isLoading here, so it must cope with
   * a call while a load is running. Left out, the list just ends.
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
  // While loading, the spinner sits in the footer below the rows that are already there, so they
  // stay readable. With no rows it stands alone.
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
        ListEmptyComponent={isLoading ? null : emptyState}
        ListFooterComponent={
          isLoading ? (
            <View margin={[3, 0]}>
              <Spinner />
            </View>
          ) : null
        }
        contentContainerStyle={{ paddingBottom: 400 }}
        testID={testID}
      />
    </>
  );
}
