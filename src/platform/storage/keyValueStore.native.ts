import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from './keyValueStore';

export function openStore(id: string, encryptionKey?: string): KeyValueStore {
  const store = createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });
  return {
    getString: (key) => store.getString(key),
    getBoolean: (key) => store.getBoolean(key),
    set: (key, value) => store.set(key, value),
    remove: (key) => {
      store.remove(key);
    },
    subscribe: (listener) => {
      const subscription = store.addOnValueChangedListener(listener);
      return () => subscription.remove();
    },
  };
}
