import { useEffect, useState } from 'react';
import AuthStorage from '#/core/store/AuthStorage';
import type { RecentSearchKey } from '#/core/store/recentSearchKeys';
import type { SearchFilterType } from './searchFilters';

const MOST_KEPT = 5;

export interface RecentSearch {
  text: string;
  filterType?: SearchFilterType;
}

/** Oldest first. */
async function loadRecentSearches(key: RecentSearchKey): Promise<RecentSearch[]> {
  return JSON.parse((await AuthStorage.getItem(key)) ?? '[]');
}

// The store reports its own failures, and a search runs just as well without its list.
function carryOn() {}

export function useRecentSearches(key: RecentSearchKey, areShown: boolean) {
  const [searches, setSearches] = useState<RecentSearch[]>([]);

  useEffect(() => {
    if (areShown) loadRecentSearches(key).then(setSearches, carryOn);
  }, [key, areShown]);

  const save = async (search: RecentSearch) => {
    const kept = [...(await loadRecentSearches(key)), search].slice(-MOST_KEPT);
    setSearches(kept);
    await AuthStorage.setItem(key, JSON.stringify(kept));
  };

  return { searches, saveSearch: (search: RecentSearch) => void save(search).catch(carryOn) };
}
