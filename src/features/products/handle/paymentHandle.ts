import { constructTranslatedSentence } from '#/core/formats/text';

/** What people call the links, after the host of their pages. */
const BRAND = 'Tirrel';

/** Names the links in a text of the catalogue, which leaves a gap for that. */
export const fillInBrand = (text: string) => constructTranslatedSentence(text, [BRAND]);

export const PAYMENT_HANDLE_PREFIX = '@';
export const PAYMENT_HANDLE_REGEX = /^[A-Za-z0-9-]+$/;
export const PAYMENT_HANDLE_MIN_LENGTH = 4;
export const PAYMENT_HANDLE_MAX_LENGTH = 30;

/** So long after the last key, in ms, a new slug is looked up. */
export const PAYMENT_HANDLE_SUGGESTIONS_DEBOUNCE_TIME = 500;

type Slug = string | null | undefined;

/** Adds the "@" with which the server and links write a handle. */
export function addPaymentHandleSlugPrefix(slug: Slug) {
  if (slug?.startsWith(PAYMENT_HANDLE_PREFIX)) return slug;
  return `${PAYMENT_HANDLE_PREFIX}${slug ?? ''}`;
}

/** Removes the "@", which screens and typed texts leave out. */
export function removePaymentHandleSlugPrefix(slug: Slug) {
  if (!slug) return '';
  return slug.startsWith(PAYMENT_HANDLE_PREFIX) ? slug.slice(PAYMENT_HANDLE_PREFIX.length) : slug;
}

export type SlugFault = 'missing' | 'short' | 'characters';

/** What keeps a slug from being asked for; whether it is still free, the server knows. */
export function findSlugFault(slug: string): SlugFault | undefined {
  if (slug === '') return 'missing';
  if (slug.length < PAYMENT_HANDLE_MIN_LENGTH) return 'short';
  return PAYMENT_HANDLE_REGEX.test(slug) ? undefined : 'characters';
}

export function getPaymentHandleSuggestionsAnalyticsProperties(suggestions: readonly string[]) {
  return {
    suggestionCount: suggestions.length,
    ...Object.fromEntries(
      suggestions.map((suggestion, index) => [`nameSuggestion${index + 1}`, suggestion]),
    ),
  };
}
