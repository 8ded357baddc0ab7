/** Logic tests run without a page; all that the store needs of one is its storage. */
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
