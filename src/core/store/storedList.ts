import { onChangeByOtherTab } from '#/platform/storage/otherTabs';
import AuthStorage from './AuthStorage';
import { appStore } from './appStore';
import type { StorageKey } from './storageKeys';

/**
 * A list that the device keeps under one name. Items that lack one of the needed fields, as
 * another version or a damaged store may have left them, don't count.
 */
export function openStoredList<Item extends object>(key: StorageKey, needed: (keyof Item)[]) {
  let lastText: string | undefined;
  let lastItems: readonly Item[] = [];

  const isWhole = (item: Partial<Item> | null) => needed.every((field) => item?.[field] != null);

  function parse(text = '[]'): readonly Item[] {
    try {
      const items: unknown = JSON.parse(text);
      return Array.isArray(items) ? items.filter(isWhole) : [];
    } catch {
      return [];
    }
  }

  return {
    /** Also tells what other tabs of the browser change, which have the same lists. */
    subscribe(listener: () => void) {
      const stops = [appStore.subscribe(listener), onChangeByOtherTab(listener)];
      return () => {
        for (const stop of stops) stop();
      };
    },
    /** Returns the same array until the list changes, as `useSyncExternalStore` requires. */
    read() {
      const text = appStore.getString(key);
      if (text !== lastText) {
        lastText = text;
        lastItems = parse(text);
      }
      return lastItems;
    },
    change(edit: (items: readonly Item[]) => readonly Item[]) {
      lastItems = edit(this.read());
      lastText = JSON.stringify(lastItems);
      // The store reports its own failures, and the list stays in memory.
      AuthStorage.setItem(key, lastText).catch(() => {});
    },
  };
}
