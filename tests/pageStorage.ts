// Logic tests run without a page. This is what the store and the requests need of one.

const entries = new Map<string, string>();

globalThis.localStorage = {
  get length() {
    return entries.size;
  },
  key: (index) => [...entries.keys()][index] ?? null,
  getItem: (name) => entries.get(name) ?? null,
  setItem: (name, value) => {
    entries.set(name, value);
  },
  removeItem: (name) => {
    entries.delete(name);
  },
  clear: () => entries.clear(),
};

Object.defineProperty(globalThis, 'navigator', {
  value: { onLine: true },
  writable: true,
  configurable: true,
});
