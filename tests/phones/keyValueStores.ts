/** What the app keeps on the phone, by the store's name. */
export type StoredValues = Map<string, Map<string, unknown>>;

const LONGEST_KEY = 32;

/** The native half of the key-value store. */
export function createKeyValueStores(stored: StoredValues) {
  function createMMKV({ id, encryptionKey = '' }: { id: string; encryptionKey?: string }) {
    // The limit counts UTF-8 bytes, not characters: 32 ASCII letters pass, while 17 letters of two
    // bytes each make 34 and throw.
    if (Buffer.byteLength(encryptionKey) > LONGEST_KEY) throw new Error('The key is too long.');
    const values = stored.get(id) ?? new Map<string, unknown>();
    // A new map has to go back into `stored`, or a later instance with the same id would start
    // empty. Listeners aren't shared this way: an instance tells only those added to itself, after
    // the value has changed.
    stored.set(id, values);
    const listeners = new Set<(key: string) => void>();
    const tell = (key: string) => {
      for (const listener of listeners) listener(key);
    };
    const get = (key: string) => values.get(key);
    return {
      getString: get,
      getBoolean: get,
      set(key: string, value: unknown) {
        values.set(key, value);
        tell(key);
      },
      remove(key: string) {
        values.delete(key);
        tell(key);
      },
      addOnValueChangedListener(listener: (key: string) => void) {
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      },
    };
  }
  return {
    MMKVFactory: { createMMKV, initializeMMKV() {} },
    MMKVPlatformContext: { getBaseDirectory: () => '/', getAppGroupDirectory() {} },
  };
}
