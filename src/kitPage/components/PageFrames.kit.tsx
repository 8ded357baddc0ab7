/*
 * Frames whole pages at a fixed height: one list page for each entry of states, then a result page
 * that can be closed. The keys of states serve as example titles, as header texts and as the
 * lookup in ListPage, so a new entry brings its own example with it. The list pages draw on the
 * same rows, which are built once when the module loads.
 */
import { subDays } from 'date-fns/subDays';
import { useState } from 'react';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { Header } from '#/shared/components/headers/Header';
import { ResultPage } from '#/shared/components/pages/ResultPage';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { ListItem } from '#/shared/components/rows/ListItem';
import { type ListPages, PagedList } from '#/shared/lists/PagedList';
import { SectionListShimmer } from '#/shared/lists/SectionListShimmer';
import { Example } from '../Example';

type Row = { id: string; createdAt: string };

/**
 * Twelve rows, four to a day, going back in time: Math.floor(index / 4) is 0 for indexes 0 to 3, 1
 * for 4 to 7 and 2 for 8 to 11, so the dates fall on today, yesterday and the day before.
 */
const rows: Row[] = Array.from({ length: 12 }, (_, index) => ({
  id: String(index),
  createdAt: subDays(new Date(), Math.floor(index / 4)).toISOString(),
}));

/**
 * Loading and failed carry no rows, while empty carries an array of length 0, which keeps "nothing
 * there" apart from "not known". The two rows of 'with more to come' are both from today.
 */
const states: Record<string, ListPages<Row>> = {
  loading: { isLoading: true },
  filled: { isLoading: false, rows },
  'with more to come': { isLoading: false, rows: rows.slice(0, 2), isLoadingMore: true },
  empty: { isLoading: false, rows: [] },
  failed: { isLoading: false, error: new Error('No answer') },
};

/**
 * A name that is not a key of states falls back to the loading shape. Pulling to refresh gives a
 * promise that resolves after one second and leaves the list as it was.
 */
function ListPage({ state }: { state: string }) {
  return (
    <SafeAreaView color="background.200">
      <Header title={`A list, ${state}`} />
      <PagedList
        list={states[state] ?? { isLoading: true }}
        getDate={(row) => row.createdAt}
        renderRow={(row) => <ListItem amount={1250} status="PAID" details={`Row ${row.id}`} />}
        placeholder={<SectionListShimmer />}
        emptyState={
          <EmptyState picture="empty" title="Nothing yet" description="What comes in shows here">
            <Button>Make a link</Button>
          </EmptyState>
        }
        errorState={
          <EmptyState picture="error" title="That didn't load" description="Please try again">
            <Button variant="secondary">Retry</Button>
          </EmptyState>
        }
        onPullToRefresh={() => new Promise((resolve) => setTimeout(resolve, 1000))}
      />
      <ScreenFooter>
        <Button size="large" block>
          Create
        </Button>
      </ScreenFooter>
    </SafeAreaView>
  );
}

export default function PageFrames() {
  // Starts true so that the result page is there at once. Closing it sets false and removes the
  // page until PageFrames is mounted again.
  const [isMade, setIsMade] = useState(true);
  return (
    <>
      {Object.keys(states).map((state) => (
        <Example key={state} title={`List page: ${state}`} direction="column">
          <View height={70}>
            <ListPage state={state} />
          </View>
        </Example>
      ))}
      <Example title="Result page" direction="column">
        <View height={90}>
          {isMade && (
            <ResultPage
              title="Payment Link Created"
              onClose={() => setIsMade(false)}
              actions={
                <>
                  <Button variant="secondary" variantColor="light" size="large" block>
                    Share
                  </Button>
                  <Button variant="tertiary" variantColor="light" size="large" block>
                    Later
                  </Button>
                </>
              }
            >
              <View backgroundColor="background.200" style={{ borderRadius: 8 }}>
                <ListItem amount={1250} status="ISSUED" details="11:43 AM · meera@mail.example" />
              </View>
            </ResultPage>
          )}
        </View>
      </Example>
    </>
  );
}
