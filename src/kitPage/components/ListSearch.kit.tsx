/*
 * Shows the search of two lists, each with its own filters, and a sheet that filters a list by
 * status. The searches only print what they were asked for, and the filter prints the chosen
 * label; no list is fetched or narrowed.
 */
import { useState } from 'react';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { BottomSheet } from '#/shared/components/search/BottomSheet';
import { Search } from '#/shared/components/search/Search';
import type {
  SearchFilterOption,
  SearchFilterType,
} from '#/shared/components/search/searchFilters';
import { Example } from '../Example';

/**
 * The list's name does more than label the example: it also picks the variant of the search.
 */
type SearchExampleProps = {
  list: 'payments' | 'settlements';
  filters: SearchFilterOption<SearchFilterType>[];
};

function SearchExample({ list, filters }: SearchExampleProps) {
  // Search is mounted only while this is true, so it starts anew at each opening. The outcome is
  // held here and outlives it.
  const [isOpen, setIsOpen] = useState(false);
  const [outcome, setOutcome] = useState('Nothing searched yet');
  const title = `Search ${list}`;
  // Settlements get a placeholder, 'Search settlements', and the new look, but no recent searches;
  // payments get recent searches and no placeholder. A search alone doesn't close the view: that
  // waits for handleSearchVisibility.
  return (
    <Example title={`Search of the ${list} list`} direction="column">
      {isOpen ? (
        <Search
          type={list}
          selectedTab={list}
          filters={filters}
          placeholder={list === 'settlements' ? title : undefined}
          showRecentSearches={list === 'payments'}
          renderNewQuarl={list === 'settlements'}
          onSearch={({ text, filter, searchTriggerSource }) =>
            setOutcome(`${text} by ${filter}, from ${searchTriggerSource}`)
          }
          handleSearchVisibility={() => setIsOpen(false)}
        />
      ) : (
        <View flexDirection="row">
          <Button variant="secondary" onClick={() => setIsOpen(true)}>
            {title}
          </Button>
        </View>
      )}
      <Text size="xsmall">{outcome}</Text>
    </Example>
  );
}

/**
 * The filter remembers a position in this list, not a value, so the order matters to whatever is
 * selected.
 */
const statuses = [
  { label: 'Issued', value: 'issued' },
  { label: 'Paid', value: 'paid' },
  { label: 'Expired', value: 'expired' },
];

function StatusFilter() {
  const [isOpen, setIsOpen] = useState(false);
  const [index, setIndex] = useState<number>();
  // Compared with undefined because 0 is a real choice: index 0 gives 'Issued', while a cleared
  // filter gives 'any'.
  const status = index === undefined ? 'any' : statuses[index]?.label;
  // Choosing only stores the index; the sheet is given the setter of its visibility and has to
  // close itself.
  return (
    <Example title="Status filter of a list">
      <Button variant="secondary" onClick={() => setIsOpen(true)}>
        {`Status: ${status}`}
      </Button>
      <BottomSheet
        visible={isOpen}
        setBottomSheetVisible={setIsOpen}
        options={statuses}
        selectedFilterIndex={index}
        onChange={setIndex}
        title="Select Status"
        filterAction={{ title: 'Clear Status', onClick: () => setIndex(undefined) }}
      />
    </Example>
  );
}

/**
 * Each search offers filters for its own kind of record, and the status filter stands apart with
 * its own state.
 */
export default function ListSearch() {
  return (
    <>
      <SearchExample
        list="payments"
        filters={[
          { label: 'Email', value: 'email' },
          { label: 'Payment ID', value: 'paymentID' },
          { label: 'Notes', value: 'notes' },
        ]}
      />
      <SearchExample
        list="settlements"
        filters={[
          { label: 'Settlement ID', value: 'settlementID' },
          { label: 'UTR', value: 'utr' },
        ]}
      />
      <StatusFilter />
    </>
  );
}
