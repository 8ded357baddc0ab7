/*
 * Draws a header with a way back above either the list or its search. The switch between the two
 * is shared through `SearchContext`, so that what is inside can begin or end a search without
 * being handed props.
 */
import { type ReactElement, useState } from 'react';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { QuarlHeader } from '#/shared/components/headers/QuarlHeader';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';
import { SearchContext } from './SearchContext';

interface ListScreenProps {
  title: string;
  list: ReactElement;
  /** Takes the list's place while the merchant searches. */
  search: ReactElement;
  headerTestID: string;
}

/** Gives a list a screen of its own. */
export function ListScreen({ title, list, search, headerTestID }: ListScreenProps) {
  const { goBack } = useAppNavigation();
  // Only one of the two is rendered at a time. Where they are different components, the list
  // unmounts when a search begins and mounts afresh when it ends.
  const [isSearching, setIsSearching] = useState(false);
  const handleSearchVisibility = (action: 'show' | 'hide') => setIsSearching(action === 'show');

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <QuarlHeader
        title={title}
        onBack={goBack}
        backTestID={testId('refund-back-btn')}
        testID={headerTestID}
      />
      <SearchContext value={{ isSearching, handleSearchVisibility }}>
        {isSearching ? search : list}
      </SearchContext>
    </SafeAreaView>
  );
}
