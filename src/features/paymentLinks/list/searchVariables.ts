/*
 * Turns a search request into the part of the query's variables that narrows the links by customer
 * or by notes.
 */
import type { VariablesOf } from '#/graphql/graphql';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { readPhoneNumber } from '#/shared/forms/readPhoneNumber';
import type { PAYMENT_LINKS_BY_NOTES_QUERY } from '../documents';

type LinkFilters = Pick<VariablesOf<typeof PAYMENT_LINKS_BY_NOTES_QUERY>, 'customer' | 'notes'>;

/** Narrows the list of links to what the merchant looks for. */
export function makeQueryVariables(
  { filter, text }: Pick<SearchRequest, 'filter' | 'text'>,
  callingCode: string,
): LinkFilters {
  // Only this branch needs the calling code, to read the typed text as a phone number.
  if (filter === 'phone') {
    return { customer: { phone: { number: readPhoneNumber(text, callingCode) } } };
  }
  if (filter === 'email') return { customer: { email: text } };
  // An unknown filter yields no variables, which leaves the list unnarrowed.
  return filter === 'notes' ? { notes: text } : {};
}
