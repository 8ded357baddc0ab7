import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { useCountry } from '#/core/country/CountryProvider';
import { toLowestAmountDenomination } from '#/core/formats/money';
import { MERCHANT_PAYMENT_HANDLE_ENCRYPTED_AMOUNT_MUTATION } from '#/features/products/handle/documents';
import { useTranslation } from '#/i18n/i18n';
import { shareText } from '#/platform/otherApps/share';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { sendRequest } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';
import { getShareMessage, type RequestedAmount } from './shareMessage';

export interface PaymentHandleShare {
  paymentHandleSlug: string;
  /** The shop's name on bills. */
  businessLabel: string;
  /** What analytics calls the opener. */
  screenName: AnalyticsEvent['screen'];
  /** Runs once the link has gone to another app; who leaves the share sheet has shared nothing. */
  onPaymentHandleShareSuccess: () => void;
}

/** Hands the link to another app, in a text that may ask for an amount. */
export function usePaymentHandleShare({
  paymentHandleSlug: slug,
  businessLabel,
  screenName,
  onPaymentHandleShareSuccess,
}: PaymentHandleShare) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const showFailure = useFailureSnackbar();
  const { activeCurrency } = useCountry();
  const [isShareSheetOpen, setIsShareSheetOpen] = useState(false);

  const trackShare = (actionName: string, amount: string, outcome?: Record<string, unknown>) =>
    AnalyticsTracker.track({
      objectName: 'Optional Amount Share',
      actionName,
      screen: screenName,
      properties: { optionalAmount: amount || 0, ...outcome },
    });

  const openShareSheet = async (request: RequestedAmount) => {
    setIsShareSheetOpen(true);
    const sender = { slug, businessLabel, currency: activeCurrency };
    const failure = await shareText(getShareMessage(request, sender, t)).then(
      () => undefined,
      (reason) => ({ failureMessage: String(reason?.message ?? reason) }),
    );
    setIsShareSheetOpen(false);
    trackShare('Result', request.amount, { result: failure ? 'failure' : 'success', ...failure });
    if (!failure) onPaymentHandleShareSuccess();
  };

  // The link carries the amount in a form that customers can't change.
  const encryption = useWork(
    (amount: string) => {
      const value = toLowestAmountDenomination(Number(amount));
      return sendRequest(
        client,
        MERCHANT_PAYMENT_HANDLE_ENCRYPTED_AMOUNT_MUTATION,
        { amount: { value, currency: { code: activeCurrency } } },
        { pick: ({ encryptedAmount }) => (encryptedAmount ? { amount, encryptedAmount } : null) },
      );
    },
    {
      subject: null,
      onSuccess: openShareSheet,
      onFailure({ answer }) {
        if (!answer) showFailure(t('snackbars.generalNegativeText'));
      },
    },
  );

  const sharePaymentHandle = (amount: string) => {
    trackShare('Clicked', amount);
    if (amount) encryption.start(amount);
    else openShareSheet({ amount });
  };

  return {
    sharePaymentHandle,
    isSharingPaymentHandle: isShareSheetOpen || encryption.isUnderWay,
  };
}
