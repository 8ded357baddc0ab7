import { xchacha20poly1305 } from '@noble/ciphers/chacha.js';
import {
  bytesToHex,
  bytesToUtf8,
  hexToBytes,
  managedNonce,
  utf8ToBytes,
} from '@noble/ciphers/utils.js';
import { browserStorage } from './browserStorage';

export type KeyValueStore = {
  getString(key: string): string | undefined;
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: string | boolean): void;
  remove(key: string): void;
  /** Calls the listener after every change; returns how to stop that. */
  subscribe(listener: () => void): () => void;
};

const KEY_BYTES = 32;
const createCipher = managedNonce(xchacha20poly1305);

function toKey(text: string) {
  const key = new Uint8Array(KEY_BYTES);
  key.set(utf8ToBytes(text));
  return key;
}

/** Without an encryption key the entries are kept as plain text. */
export function openStore(id: string, encryptionKey?: string): KeyValueStore {
  const listeners = new Set<() => void>();
  const encryption = encryptionKey ? toKey(encryptionKey) : null;
  const nameEntry = (key: string) => `${id}/${key}`;
  /** The values that were read or written last, since most keys are read often. */
  const openEntries = new Map<string, { entry: string; value: unknown }>();

  /**
   * The cipher also covers the entry's name, so that an entry copied under another name can't be
   * read.
   */
  const openCipher = (key: Uint8Array, entryName: string) =>
    createCipher(key, utf8ToBytes(entryName));

  function seal(entryName: string, text: string) {
    if (!encryption) return text;
    return bytesToHex(openCipher(encryption, entryName).encrypt(utf8ToBytes(text)));
  }

  function unseal(entryName: string, entry: string) {
    if (!encryption) return entry;
    return bytesToUtf8(openCipher(encryption, entryName).decrypt(hexToBytes(entry)));
  }

  function openEntry(entryName: string, entry: string): unknown {
    try {
      return JSON.parse(unseal(entryName, entry));
    } catch {
      // An entry that is damaged or encrypted with another key can't be recovered.
      return undefined;
    }
  }

  function read(key: string): unknown {
    const entryName = nameEntry(key);
    const entry = browserStorage.getItem(entryName);
    if (entry === null) return undefined;
    const known = openEntries.get(entryName);
    if (known?.entry === entry) return known.value;
    const value = openEntry(entryName, entry);
    openEntries.set(entryName, { entry, value });
    return value;
  }

  function announceChange() {
    for (const listener of listeners) listener();
  }

  return {
    getString(key) {
      const value = read(key);
      return typeof value === 'string' ? value : undefined;
    },
    getBoolean(key) {
      const value = read(key);
      return typeof value === 'boolean' ? value : undefined;
    },
    set(key, value) {
      if (read(key) === value) return;
      const entryName = nameEntry(key);
      const entry = seal(entryName, JSON.stringify(value));
      openEntries.set(entryName, { entry, value });
      browserStorage.setItem(entryName, entry);
      announceChange();
    },
    remove(key) {
      browserStorage.removeItem(nameEntry(key));
      announceChange();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
