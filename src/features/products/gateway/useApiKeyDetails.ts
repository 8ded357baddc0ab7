/*
 * Fetches a merchant's API keys, picks the newest and reports the outcome once an answer is there.
 * The key and its date come from the same list entry, so without a key both are empty.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';
import { listApiKeys } from './listApiKeys';
import { trackApiKeyLookup } from './trackApiKeyLookup';

/** The merchant's newest API key; empty texts while there is none. */
export function useApiKeyDetails() {
  const [merchantId] = useStorageString('MERCHANT_ID');
  const mayFetchKeys = useFeatureGate('paymentGateway.fetchApiKeys');
  // Without the gate or a stored merchant id there is no id, and the query is skipped: nothing
  // loads, and nothing is reported.
  const id = mayFetchKeys ? merchantId : undefined;
  const { data, error, loading, refetch } = useQuery(
    MERCHANT_GET_API_KEY_QUERY,
    id ? { variables: { id }, fetchPolicy: 'network-only' as const } : skipToken,
  );
  const [newestKey] = listApiKeys(id ? data?.merchantById : undefined);
  const isAnswered = Boolean(data || error);

  // An effect event sees the latest key and error while the effect depends on isAnswered alone, so
  // replacing one answer by another doesn't report again.
  const trackResult = useEffectEvent(() =>
    trackApiKeyLookup(
      { objectName: 'API Keys', screen: AppScreenNames.API_KEYS },
      { apiKey: newestKey?.id, error },
    ),
  );
  useEffect(() => {
    if (isAnswered) trackResult();
  }, [isAnswered]);

  return {
    updatedApiKey: newestKey?.id ?? '',
    createdAt: newestKey?.createdAt ?? '',
    apiKeysLoading: Boolean(id) && loading,
    /** Whether there are keys isn't known then. */
    hasFailed: Boolean(error),
    reload: () => {
      // The rejection is swallowed because the failure already shows as error, and so as
      // hasFailed; otherwise it would go unhandled.
      refetch().catch(() => {});
    },
  };
}
