import type { FieldPolicy } from '@apollo/client/cache';

type Page = Readonly<Record<string, unknown>> & { readonly offset?: number };

/** Each filter makes another list; only a page's place within the list doesn't. */
export const keyByFilters: FieldPolicy['keyArgs'] = (args) =>
  Object.keys(args ?? {})
    .filter((name) => name !== 'offset')
    .sort();

/**
 * Keeps the pages of a list as one growing answer, whose rows stand under the list's own
 * name. The first page replaces them all; one that repeats or precedes the last is dropped.
 */
const pagedList: FieldPolicy<Page | null> = {
  keyArgs: keyByFilters,
  merge(existing, incoming, { fieldName }) {
    if (!existing || incoming?.offset === 0) return incoming;
    if (!incoming || Number(existing.offset) >= Number(incoming.offset)) return existing;
    const readRows = (page: Page) => (page[fieldName] as unknown[] | undefined) ?? [];
    return {
      ...existing,
      ...incoming,
      [fieldName]: [...readRows(existing), ...readRows(incoming)],
    };
  },
};

export const pagedLists = {
  payments: pagedList,
  refunds: pagedList,
  paymentLinks: pagedList,
  settlements: pagedList,
};

export type PagedListName = keyof typeof pagedLists;
