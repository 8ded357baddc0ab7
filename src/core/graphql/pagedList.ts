import { type Cache, type FieldPolicy, InMemoryCache } from '@apollo/client/cache';

type Page = Readonly<Record<string, unknown>> & { readonly offset?: number };

/** Each filter makes another list; only a page's place within the list doesn't. */
export const keyByFilters: FieldPolicy['keyArgs'] = (args) =>
  Object.keys(args ?? {})
    .filter((name) => name !== 'offset')
    .sort();

/**
 * Keeps the pages of a list as one growing answer, whose rows stand under the list's own
 * name. The first page replaces them all; one that repeats or precedes the last is dropped.
 *
 * Each page's rows stay an array of their own. The cache remembers every array that it has read,
 * with a link to each entry, and so would remember all rows anew with every page.
 */
const pagedList: FieldPolicy<Page | null> = {
  keyArgs: keyByFilters,
  merge(existing, incoming, { fieldName }) {
    const rows = incoming?.[fieldName];
    const page = rows ? { ...incoming, [fieldName]: [rows] } : incoming;
    if (!existing || page?.offset === 0) return page;
    if (!page || Number(existing.offset) >= Number(page.offset)) return existing;
    const readPages = (answer: Page) => (answer[fieldName] as unknown[] | undefined) ?? [];
    return {
      ...existing,
      ...page,
      [fieldName]: [...readPages(existing), ...readPages(page)],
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

type Content = Record<string, unknown>;

const isRecord = (value: unknown): value is Content => typeof value === 'object' && value !== null;

const isInPages = (value: unknown): value is unknown[][] =>
  Array.isArray(value) && Array.isArray(value[0]);

const holdsPages = (value: unknown): value is Content =>
  isRecord(value) && Object.values(value).some(isInPages);

function mapValues(record: Content, change: (value: unknown) => unknown) {
  return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value)]));
}

const joinPages = (value: unknown) => (isInPages(value) ? value.flat() : value);

/** Keeps lists page by page, and gives them whole to all who read them. */
export class PagedListCache extends InMemoryCache {
  /** Who reads twice what hasn't changed gets the same, and so has nothing to draw anew. */
  private readonly joined = new WeakMap<object, Content>();

  private join<Answer>(answer: Answer): Answer {
    if (!isRecord(answer) || !Object.values(answer).some(holdsPages)) return answer;
    const joined =
      this.joined.get(answer) ??
      mapValues(answer, (value) => (holdsPages(value) ? mapValues(value, joinPages) : value));
    this.joined.set(answer, joined);
    return joined as Answer;
  }

  override read<Answer>(options: Cache.ReadOptions<Answer>): Answer | null {
    return this.join(super.read(options));
  }

  override diff<Answer>(options: Cache.DiffOptions<Answer>) {
    const diff = super.diff(options);
    diff.result = this.join(diff.result);
    // The client asks for more than others, and gets it: this type has both.
    return diff as Cache.InternalDiffResultWithDataState<Answer>;
  }
}
