/*
 * Groups the loaded rows into day sections and draws them in one virtualised list, with the header
 * above and a loading footer below. Nearing the end calls `list.loadMore`, the error state's
 * button calls `list.reload`, and a pull calls the owner's own callback. The error state takes the
 * place of the empty state, so an error is visible only while there are no rows.
 */
import type { ReactElement } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { PullToRefresh } from '#/platform/PullToRefresh';
import { View } from '#/quarl/old/View';
import { getDateBasedSections } from '#/shared/lists/dateSections';
import { testId } from '#/shared/theme/testIds';
import { DateSectionHeader } from './DateSectionHeader';
import { LoadingFooter } from './LoadingFooter';
import type { TransactionListType } from './TransactionListType';
import { TransactionsErrorState } from './TransactionsErrorState';

interface TransactionListProps<Row> {
  type: TransactionListType;
  /** From `usePagedList`. */
  list: {
    /**
     * Undefined is treated like an empty array, so `emptyState` shows unless there is an error.
     */
    rows?: readonly Row[];
    error?: unknown;
    isLoadingMore: boolean;
    reload: () => void;
    loadMore: () => void;
  };
  /** Stands above the first day and scrolls with it: search bar, overview and filters. */
  header: ReactElement;
  /** `position` tells the row's section and its place there, as in "0-3". */
  renderRow: (row: Row, position: string) => ReactElement;
  emptyState: ReactElement;
  /**
   * Separate from `list.reload`, so the owner can refresh more than the rows, such as the figures
   * in the header.
   */
  onPullToRefresh: () => void;
  testID: string;
}

/** The payments, refunds or failed payments of a merchant, day by day. */
export function TransactionList<Row extends { id: string; createdAt?: string | null }>({
  type,
  list,
  header,
  renderRow,
  emptyState,
  onPullToRefresh,
  testID,
}: TransactionListProps<Row>) {
  // A `windowSize` of 11 renders the visible screen and about five more on either side; a
  // threshold of 0.5 asks for more rows when the end is half a screen away.
  return (
    <View flex={1} testID={testID}>
      <SectionList
        sections={getDateBasedSections(list.rows ?? [])}
        keyExtractor={(row) => row.id}
        renderItem={({ item, index, section }) =>
          renderRow(item, `${section.sectionIndex}-${index}`)
        }
        renderSectionHeader={({ section }) => <DateSectionHeader subTitle={section.subTitle} />}
        stickySectionHeadersEnabled
        windowSize={11}
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.5}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={onPullToRefresh} />}
        ListHeaderComponent={header}
        ListEmptyComponent={
          list.error ? (
            <TransactionsErrorState type={type} onRefreshClick={() => list.reload()} />
          ) : (
            emptyState
          )
        }
        ListFooterComponent={<LoadingFooter isLoading={list.isLoadingMore} />}
        style={styles.list}
        testID={testId('payment-section-list')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
