import {
  type ReactElement,
  type Ref,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { SectionList, type SectionListProps, StyleSheet, View } from 'react-native';
import { PullToRefresh } from '#/platform/input/PullToRefresh';
import { useHeaderLine } from '#/shared/components/headers/headerLine';
import { DateSectionHeader } from './DateSectionHeader';
import { getDateBasedSections, type TransactionSection } from './dateSections';
import { ListScroll } from './ListScroll';
import { LoadingFooter } from './LoadingFooter';
import { useToday } from './useToday';

/** What `usePagedList` answers, or one answer in its shape. */
export interface ListPages<Row> {
  /** Missing until the server has answered. */
  rows?: readonly Row[];
  error?: Error;
  isLoading: boolean;
  isLoadingMore?: boolean;
  loadMore?: () => void;
}

export interface PagedListHandle {
  /** Brings the first row to the top, right below the sticky header. */
  scrollToRows: () => void;
}

/** In px: what floats over the end of a list, so that its last row can come out from under it. */
export const SPACE_BELOW = { helpButton: 100, keyboard: 400 };

/** How many rows fill a window. What isn't drawn at first waits until all animations have ended. */
const FIRST_ROWS = 10;
/** Each day has a header and a footer, which count as rows, too. Most days have several rows. */
const FIRST_ROWS_OF_DAYS = 2 * FIRST_ROWS;

interface PagedListProps<Row> {
  list: ListPages<Row>;
  /** Scrolls with the rows: a search bar, an overview, filters. */
  header?: ReactElement;
  /** Stands between `header` and the rows, and stays in sight while they scroll. Not for lists with days. */
  stickyHeader?: ReactElement;
  /** Tells when a row was created. Given, the rows stand below the name of their day. */
  getDate?: (row: Row) => string | null | undefined;
  /** `position` counts from 0; with days it also tells the day, as in "0-3". */
  renderRow: (row: Row, position: string) => ReactElement;
  /** Stands in the place of the list, header included, until rows are known. */
  placeholder: ReactElement;
  emptyState: ReactElement | null;
  errorState: ReactElement | null;
  /** The list shows that it is being refreshed until this is done. */
  onPullToRefresh?: () => Promise<unknown>;
  onScroll?: SectionListProps<Row>['onScroll'];
  /** In px; see `SPACE_BELOW`. */
  spaceBelow?: number;
  ref?: Ref<PagedListHandle>;
  testID?: string;
}

/** A list that the server gives page by page, in each of its states. */
export function PagedList<Row extends { id: string }>({
  list,
  header,
  stickyHeader,
  getDate,
  renderRow,
  placeholder,
  emptyState,
  errorState,
  onPullToRefresh,
  onScroll,
  spaceBelow,
  ref,
  testID,
}: PagedListProps<Row>) {
  const { rows = [], error, isLoadingMore = false, loadMore } = list;
  const [isRefreshing, setIsRefreshing] = useState(false);
  const updateHeaderLine = useHeaderLine();
  const today = useToday();
  const isWaiting = list.isLoading && !list.rows;
  const isEmpty = rows.length === 0;
  // An empty state may report that it is shown, so it waits until there is an answer.
  const emptyView = isWaiting ? null : error ? errorState : emptyState;
  // The sticky header is a section's header, so it needs a section even without rows.
  const oneSection =
    isEmpty && !stickyHeader ? [] : [{ subTitle: '', data: [...rows], sectionIndex: 0 }];

  const sectionList = useRef<SectionList<Row, TransactionSection<Row>>>(null);
  const headerHeight = useRef(0);

  // In a browser a list doesn't notice when its header grows and moves the rows.
  useImperativeHandle(ref, () => ({
    scrollToRows: () =>
      sectionList.current?.getScrollResponder()?.scrollTo({ y: headerHeight.current }),
  }));

  // New filters bring new rows, which are read from the top.
  useEffect(() => {
    if (!isWaiting) sectionList.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false });
  }, [isWaiting]);

  const refresh = async () => {
    setIsRefreshing(true);
    await onPullToRefresh?.();
    setIsRefreshing(false);
  };

  return (
    <>
      {isWaiting && (
        <View aria-busy style={styles.list}>
          {placeholder}
        </View>
      )}
      {/* While new rows load, the list is hidden and not unmounted, so that its header keeps its
          state. */}
      <View style={isWaiting ? styles.hidden : styles.list}>
        <SectionList
          ref={sectionList}
          sections={getDate ? getDateBasedSections(rows, getDate, today) : oneSection}
          keyExtractor={(row) => row.id}
          renderItem={({ item, index, section }) =>
            renderRow(item, getDate ? `${section.sectionIndex}-${index}` : String(index))
          }
          renderSectionHeader={({ section }) =>
            getDate ? <DateSectionHeader subTitle={section.subTitle} /> : (stickyHeader ?? null)
          }
          renderSectionFooter={() => (isEmpty ? emptyView : null)}
          stickySectionHeadersEnabled
          initialNumToRender={getDate ? FIRST_ROWS_OF_DAYS : FIRST_ROWS}
          windowSize={11}
          onScroll={(event) => {
            updateHeaderLine(event);
            onScroll?.(event);
          }}
          scrollEventThrottle={16}
          renderScrollComponent={(props) => <ListScroll {...props} />}
          onEndReached={loadMore}
          onEndReachedThreshold={0.5}
          refreshControl={
            onPullToRefresh && <PullToRefresh refreshing={isRefreshing} onRefresh={refresh} />
          }
          ListHeaderComponent={
            header && (
              <View
                // What it says of today, or has loaded for it, is another day's after midnight.
                key={today}
                onLayout={({ nativeEvent }) => {
                  headerHeight.current = nativeEvent.layout.height;
                }}
              >
                {header}
              </View>
            )
          }
          ListEmptyComponent={emptyView}
          ListFooterComponent={<LoadingFooter isLoading={isLoadingMore} />}
          style={styles.list}
          contentContainerStyle={[styles.content, !isEmpty && { paddingBottom: spaceBelow }]}
          testID={testID}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // What says that a list is empty may stand in the middle of it.
  content: { flexGrow: 1 },
  hidden: { display: 'none' },
});
