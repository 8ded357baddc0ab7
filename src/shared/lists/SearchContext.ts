import { createContext, useContext } from 'react';

/** Whether the lists of a screen show their search, and how one of them opens or closes it. */
export type SearchContextValue = {
  isSearching: boolean;
  /** "show" opens the search, anything else closes it. */
  handleSearchVisibility: (action: string, tab?: string) => void;
};

export const SearchContext = createContext<SearchContextValue>({
  isSearching: false,
  handleSearchVisibility: () => {},
});

export function useSearchContext() {
  return useContext(SearchContext);
}
