/*
 * Ties a stored list of searches to React: what is saved goes into the list, and components that
 * subscribe to it render again.
 */
import { useState, useSyncExternalStore } from 'react';
import type { RecentSearchKey } from '#/core/store/recentSearchKeys';
import { openStoredList } from '#/core/store/storedList';
import type { SearchFilterType } from './searchFilters';

const MOST_KEPT = 5;

export interface RecentSearch {
  text: string;
  filterType?: SearchFilterType;
}

/** The last searches of one kind of list, oldest first. */
export function useRecentSearches(key: RecentSearchKey) {
  // Opened at mount and then kept, so another `key` needs a new mount.
  const [list] = useState(() => openStoredList<RecentSearch>(key, ['text']));
  const searches = useSyncExternalStore(list.subscribe, list.read);
  // With a, b, c, d and e kept, saving f leaves b to f. Repeated searches aren't merged.
  const saveSearch = (search: RecentSearch) =>
    list.change((kept) => [...kept, search].slice(-MOST_KEPT));
  return { searches, saveSearch };
}
