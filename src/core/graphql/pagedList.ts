import type { FieldPolicy } from '@apollo/client/cache';

type Page = Readonly<Record<string, unknown>> & { readonly offset?: number };

/**
 * Keeps the pages of a list as one growing answer. The first page replaces them
 * all; one that repeats or precedes the last page is dropped. `keyArgs` are the
 * arguments that make another list.
 */
export function pagedList(listField: string, keyArgs: string[]): FieldPolicy<Page | null> {
  const readRows = (page: Page) => (page[listField] as unknown[] | undefined) ?? [];

  return {
    keyArgs,
    merge(existing, incoming) {
      if (!existing || incoming?.offset === 0) return incoming;
      if (!incoming || Number(existing.offset) >= Number(incoming.offset)) return existing;
      return {
        ...existing,
        ...incoming,
        [listField]: [...readRows(existing), ...readRows(incoming)],
      };
    },
  };
}
