import AuthStorage from './AuthStorage';
import { appStore } from './appStore';
import type { StorageKey } from './storageKeys';

/** A list that the device keeps under one name. */
export function openStoredList<Item>(key: StorageKey) {
  let lastText: string | undefined;
  let lastItems: readonly Item[] = [];

  function parse(text = '[]'): readonly Item[] {
    try {
      const items: unknown = JSON.parse(text);
      return Array.isArray(items) ? items : [];
    } catch {
      return [];
    }
  }

  return {
    /** The same array until the list changes. */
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
      // What the store can't keep it has reported.
      AuthStorage.setItem(key, lastText).catch(() => {});
    },
  };
}
