/*
 * Maps a search by phone, email or notes onto the matching query variable.
 */
import type { VariablesOf } from '#/graphql/graphql';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import type { PAYMENT_LINKS_BY_NOTES_QUERY } from './documents';

type LinkFilters = Pick<VariablesOf<typeof PAYMENT_LINKS_BY_NOTES_QUERY>, 'customer' | 'notes'>;

/** Narrows the list of links to what the merchant looks for. */
export function makeQueryVariables({
  filter,
  text,
}: Pick<SearchRequest, 'filter' | 'text'>): LinkFilters {
  // The phone text is passed on as typed, with no calling code involved. A filter that matches
  // none of the three gives an empty object, so nothing is narrowed.
  if (filter === 'phone') return { customer: { phone: { number: text } } };
  if (filter === 'email') return { customer: { email: text } };
  return filter === 'notes' ? { notes: text } : {};
}
