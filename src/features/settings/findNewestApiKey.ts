/*
 * Picks the merchant's API key with the latest creation date, or undefined when there are no keys.
 */
import type { ResultOf } from '#/graphql/graphql';
import type { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';

type Merchant = NonNullable<ResultOf<typeof MERCHANT_GET_API_KEY_QUERY>['merchantById']>;

export function findNewestApiKey(merchant: Pick<Merchant, 'apiKeys'> | null | undefined) {
  // Sorts a copy, because sort would otherwise reorder the caller's own array.
  const newestFirst = [...(merchant?.apiKeys ?? [])].sort(
    (one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt),
  );
  return newestFirst[0];
}
