/*
 * Combines the key check and the link that waits for it in one hook. The activation data and a
 * feature gate decide whether the query runs; once nothing is left to wait for, a link to one of
 * the two key routes is forgotten, and followed if data came. The returned value is true only for
 * an early status whose answer lists no keys.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useStorageString } from '#/core/store/storageHooks';
import { useHomeRoute } from '#/features/home/useHomeRoute';
import { listApiKeys } from '#/features/products/gateway/listApiKeys';
import type { ActivationData } from '#/graphql/ActivationData';
import { MERCHANT_GET_API_KEY_QUERY } from '#/graphql/merchantDocuments';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useLoadFailure } from '#/shared/components/snackbar/useLoadFailure';

const EARLY_STATUSES = ['INSTANTLY_ACTIVATED', 'ACTIVATED_MCC_PENDING'];

/**
 * Asks for the keys of a merchant that may have some, and then follows the link that brought
 * the user here for them. Returns whether a merchant who could use a first key has none.
 */
export function useIsApiKeyMissing(activationData: ActivationData | undefined) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { linkedRoute, forgetLinkedRoute } = useHomeRoute();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const mayCreateKeys = useFeatureGate('paymentGateway.generateApiKeys');

  const status = activationData?.activation?.status ?? '';
  const isEarly = EARLY_STATUSES.includes(status);
  const hasWebsite = Boolean(activationData?.business?.websites?.[0]?.value);
  const mayHaveKeys =
    mayCreateKeys &&
    (isEarly || status === 'ACTIVATED') &&
    hasWebsite &&
    Boolean(activationData?.hasApiKeyAccess);

  // Goes to the network each time it starts, as a cached answer could lack a key made since.
  const { data, error } = useQuery(
    MERCHANT_GET_API_KEY_QUERY,
    merchantId && mayHaveKeys
      ? { variables: { id: merchantId }, fetchPolicy: 'network-only' as const }
      : skipToken,
  );

  useLoadFailure(error, { title: t('paymentGateway.generateApiKeyFailure') });

  const isKeyLink =
    linkedRoute === RouteNames.KESTRANE_ASSIST ||
    linkedRoute === RouteNames.WEBSITE_AND_APP_VERIFICATION;
  // Over when no keys are possible, or when an answer or an error is there. Before the activation
  // data arrives, nothing is decided and the link waits.
  const isChecked = activationData && (!mayHaveKeys || data || error);

  const followLink = useEffectEvent(() => {
    forgetLinkedRoute();
    // Without data the link is dropped: the user stays on Home.
    if (!data) return;
    navigate(
      linkedRoute === RouteNames.KESTRANE_ASSIST
        ? RouteNames.KESTRANE_ASSIST
        : RouteNames.WEBSITE_AND_APP_VERIFICATION,
    );
  });
  // Made a plain boolean because isChecked can be the data object itself, and a new object in the
  // dependencies would run the effect again.
  const isLinkDue = Boolean(isKeyLink && isChecked);
  useEffect(() => {
    if (isLinkDue) followLink();
  }, [isLinkDue]);

  return isEarly && data !== undefined && listApiKeys(data.merchantById).length === 0;
}
