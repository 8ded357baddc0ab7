import { skipToken, useQuery } from '@apollo/client/react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useStorageString } from '#/core/store/storageHooks';
import type { SettingsScreen } from '#/features/settings/settingsEvents';
import type { ResultOf } from '#/graphql/graphql';
import { MERCHANT_DETAILS_QUERY } from '#/graphql/merchantDocuments';
import { useTranslation } from '#/i18n/i18n';
import { useCopyWithNotice } from '#/shared/components/useCopyWithNotice';

export type MerchantDetails = Partial<
  NonNullable<ResultOf<typeof MERCHANT_DETAILS_QUERY>['merchantById']>
>;

/** What is known of a merchant whose record didn't load. */
const NOTHING: MerchantDetails = {};

/** What the settings' first card tells of the merchant, in either version. */
export function useMerchantDetails(screen: SettingsScreen) {
  const { t } = useTranslation();
  const copy = useCopyWithNotice();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data, loading } = useQuery(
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

  const isOnItsWay = !merchantId || loading;
  const merchant: MerchantDetails | undefined =
    data?.merchantById ?? (isOnItsWay ? undefined : NOTHING);
  return { merchantId, merchant, copyMerchantId };
}
