/*
 * Asks the server for the merchant's API keys, hands the newest one to the screen as plain texts
 * and reports the outcome to analytics. The query's answer feeds both: the returned id and date
 * come from it directly, while an effect waits for data or an error before it tracks success or
 * failure.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { formatApolloError } from '#/core/formats/text';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';
import { AppScreenNames } from '#/navigation/names/screenNames';
import { findNewestApiKey } from './findNewestApiKey';

/** The merchant's newest API key; empty texts while there is none. */
export function useApiKeyDetails() {
  const [merchantId] = useStorageString('MERCHANT_ID');
  const mayFetchKeys = useFeatureGate('paymentGateway.fetchApiKeys');
  // Without a merchant id or the gate's consent nothing is sent, so neither data nor error arrives
  // and no result is tracked.
  const { data, error, loading } = useQuery(
    MERCHANT_GET_API_KEY_QUERY,
    merchantId && mayFetchKeys
      ? { variables: { id: merchantId }, fetchPolicy: 'network-only' as const }
      : skipToken,
  );
  const newestKey = findNewestApiKey(data?.merchantById);
  const isAnswered = Boolean(data || error);

  // Reads the key and error of the latest render. An answer without a key counts as a failure too,
  // even when there was no error.
  const trackResult = useEffectEvent(() => {
    const failureReason = error ? formatApolloError(error.message) : 'API key not available';
    AnalyticsTracker.track({
      objectName: 'API Keys',
      actionName: 'Result',
      screen: AppScreenNames.API_KEYS,
      properties: newestKey ? { status: 'success' } : { status: 'failure', failureReason },
    });
  });
  // Depends on isAnswered alone, so data that changes while it stays true sends no second event.
  useEffect(() => {
    if (isAnswered) trackResult();
  }, [isAnswered]);

  return {
    updatedApiKey: newestKey?.id ?? '',
    createdAt: newestKey?.createdAt ?? '',
    apiKeysLoading: loading,
  };
}
