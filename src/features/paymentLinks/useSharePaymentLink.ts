import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStorageString } from '#/core/store/storageHooks';
import { useTranslation } from '#/i18n/i18n';
import { shareText } from '#/platform/otherApps/share';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { MERCHANT_NAME_QUERY } from './documents';
import { getShareMessage, type PaymentLinkShareRequest } from './shareMessage';

/** Hands a payment link to another app, in a text that says who asks for how much. */
export function useSharePaymentLink() {
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data, error } = useQuery(
    MERCHANT_NAME_QUERY,
    merchantId ? { variables: { id: merchantId }, errorPolicy: 'all' } : skipToken,
  );
  // It waits for the merchant's name.
  const [request, setRequest] = useState<PaymentLinkShareRequest>();
  const hasNoName = !merchantId || Boolean(error);

  const handleRequest = useEffectEvent(({ onSuccess, ...link }: PaymentLinkShareRequest) => {
    setRequest(undefined);
    if (!data) {
      showFailure(t('paymentLinks.paymentlinkShareError'));
      return;
    }
    const merchantName = data.merchantById?.name?.registered;
    const message = getShareMessage(t('paymentLinks.shareMessage'), link, merchantName);
    shareText(message).then(onSuccess, () => {});
  });

  useEffect(() => {
    if (request && (data || hasNoName)) handleRequest(request);
  }, [request, data, hasNoName]);

  return {
    isSharing: request !== undefined,
    share: (link: PaymentLinkShareRequest) => setRequest(request ?? link),
  };
}
