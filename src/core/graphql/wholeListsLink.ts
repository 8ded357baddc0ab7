import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import listPlaces from '#/graphql/generated/listPlaces.json';
import { pagedLists } from './pagedList';

type Content = Record<string, unknown>;

/** By the name of the field that holds their record. */
const lists: Partial<Record<string, string[]>> = listPlaces;

/**
 * Whoever reads a list page by page counts the entries, missing ones too, to find the next page,
 * and leaves those out itself.
 */
const isCounted = (place: string, name: string) =>
  name === 'transactionSources' || (name === place && name in pagedLists);

function mendLists(record: Content, place: string) {
  for (const [name, value] of Object.entries(record)) {
    if (value === null) {
      if (lists[place]?.includes(name)) record[name] = [];
    } else if (Array.isArray(value)) {
      const entries = value.filter((entry) => entry !== null);
      if (!isCounted(place, name)) record[name] = entries;
      for (const entry of entries) if (typeof entry === 'object') mendLists(entry, name);
    } else if (typeof value === 'object') {
      mendLists(value as Content, name);
    }
  }
}

/**
 * Makes each list what the documents' types promise to its readers: servers also send null for
 * one without entries, and for an entry that they don't have. Beside an error null may stand for
 * what didn't load, which mustn't pass for nothing.
 */
export const wholeListsLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data, errors }) => {
      if (data && !errors?.length) mendLists(data, 'data');
    }),
  ),
);
