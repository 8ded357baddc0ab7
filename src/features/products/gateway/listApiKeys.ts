import type { ResultOf } from '#/graphql/graphql';
import type { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';

type Merchant = NonNullable<ResultOf<typeof MERCHANT_GET_API_KEY_QUERY>['merchantById']>;

export type ApiKey = NonNullable<Merchant['apiKeys']>[number];

/** A merchant's API keys; the first is the one in use. */
export function listApiKeys(merchant: Pick<Merchant, 'apiKeys'> | null | undefined): ApiKey[] {
  return [...(merchant?.apiKeys ?? [])].sort(
    (one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt),
  );
}
