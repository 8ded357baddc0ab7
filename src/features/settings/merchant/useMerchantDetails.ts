import { skipToken, useQuery } from '@apollo/client/react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useStorageString } from '#/core/store/storageHooks';
import type { SettingsScreen } from '#/features/settings/settingsEvents';
import { MERCHANT_DETAILS_QUERY } from '#/graphql/merchantDocuments';
import { useTranslation } from '#/i18n/i18n';
import { useCopyWithNotice } from '#/shared/components/useCopyWithNotice';

/** What the settings' first card tells of the merchant, in either version. */
export function useMerchantDetails(screen: SettingsScreen) {
  const { t } = useTranslation();
  const copy = useCopyWithNotice();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data } = useQuery(
    MERCHANT_DETAILS_QUERY,
    merchantId
      ? {
          variables: { id: merchantId },
          errorPolicy: 'all' as const,
          // Much of it changes on the company's web pages, or by a link in an e-mail.
          fetchPolicy: 'cache-and-network' as const,
        }
      : skipToken,
  );

  const copyMerchantId = () => {
    AnalyticsTracker.track({ objectName: 'Copy Merchant ID', actionName: 'Clicked', screen });
    copy(merchantId ?? '', t('settings.merchantIdCopiedTitle'));
  };

  /** The merchant is missing until it is known. */
  return { merchantId, merchant: data?.merchantById ?? undefined, copyMerchantId };
}

export type MerchantDetails = NonNullable<ReturnType<typeof useMerchantDetails>['merchant']>;
