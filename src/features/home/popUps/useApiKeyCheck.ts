/*
 * Works out from the activation data and a feature gate whether a merchant may have API keys, and
 * asks the server for them only then. A failed request goes to useLoadFailure. The result keeps a
 * check that has ended apart from one that brought an answer, and useApiKeyLink needs both to
 * follow a link or drop it.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useStorageString } from '#/core/store/storageHooks';
import { listApiKeys } from '#/features/products/gateway/listApiKeys';
import type { ActivationData } from '#/graphql/ActivationData';
import { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';
import { useTranslation } from '#/i18n/i18n';
import { useLoadFailure } from '#/shared/components/snackbar/useLoadFailure';

const EARLY_STATUSES = ['INSTANTLY_ACTIVATED', 'ACTIVATED_MCC_PENDING'];

/** Asks for the keys of a merchant that may have some. */
export function useApiKeyCheck(activationData: ActivationData | undefined) {
  const { t } = useTranslation();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const mayCreateKeys = useFeatureGate('paymentGateway.generateApiKeys');

  const status = activationData?.activation?.status ?? '';
  const isEarly = EARLY_STATUSES.includes(status);
  // Looks at the first website alone, so an empty list counts as none.
  const hasWebsite = Boolean(activationData?.business?.websites?.[0]?.value);
  const mayHaveKeys =
    mayCreateKeys &&
    (isEarly || status === 'ACTIVATED') &&
    hasWebsite &&
    Boolean(activationData?.hasApiKeyAccess);

  // A stored merchant ID is needed too: without it the query is skipped, and isOver stays false
  // for a merchant who may have keys.
  const { data, error } = useQuery(
    MERCHANT_GET_API_KEY_QUERY,
    merchantId && mayHaveKeys
      ? { variables: { id: merchantId }, fetchPolicy: 'network-only' as const }
      : skipToken,
  );
  useLoadFailure(error, { title: t('paymentGateway.generateApiKeyFailure') });

  return {
    isOver: Boolean(activationData && (!mayHaveKeys || data || error)),
    hasAnswer: data !== undefined,
    /** Whether the merchant could use a first key by now, and has none. */
    isKeyMissing: isEarly && data !== undefined && listApiKeys(data.merchantById).length === 0,
  };
}
