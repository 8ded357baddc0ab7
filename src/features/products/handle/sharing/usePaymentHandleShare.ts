/*
 * Turns an amount into a shared link in two stages. The preparation confirms the slug with the
 * server and, if there is an amount, has the server encrypt it; its result then goes to
 * openShareSheet, which writes the message and hands it to the platform. Callers see both stages
 * as one busy state. The opener's success callback runs just when the second stage succeeds.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { useCountry } from '#/core/country/CountryProvider';
import { toLowestAmountDenomination } from '#/core/formats/money';
import { MERCHANT_PAYMENT_HANDLE_ENCRYPTED_AMOUNT_MUTATION } from '#/features/products/handle/documents';
import { useTranslation } from '#/i18n/i18n';
import { shareText } from '#/platform/otherApps/share';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { sendRequest, unknownEnd } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';
import { getShareMessage, type RequestedAmount } from './shareMessage';
import { useConfirmedSlug } from './useConfirmedSlug';

export interface PaymentHandleShare {
  paymentHandleSlug: string;
  /** The shop's name on bills. */
  businessLabel: string;
  /** What analytics calls the opener. */
  screenName: AnalyticsEvent['screen'];
  /** Runs once the link has gone to another app; who leaves the share sheet has shared nothing. */
  onPaymentHandleShareSuccess: () => void;
}

/**
 * What the preparation passes on to the share sheet. The slug is the confirmed one, not the one
 * the sheet displays.
 */
type Share = RequestedAmount & { slug: string };

/** Hands the link to another app, in a text that may ask for an amount. */
export function usePaymentHandleShare({
  businessLabel,
  screenName,
  onPaymentHandleShareSuccess,
}: Omit<PaymentHandleShare, 'paymentHandleSlug'>) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const showFailure = useFailureSnackbar();
  const { activeCurrency } = useCountry();
  const confirmSlug = useConfirmedSlug();
  const [isShareSheetOpen, setIsShareSheetOpen] = useState(false);

  // An empty amount is reported as 0; the outcome is added for results alone.
  const trackShare = (actionName: string, amount: string, outcome?: Record<string, unknown>) =>
    AnalyticsTracker.track({
      objectName: 'Optional Amount Share',
      actionName,
      screen: screenName,
      properties: { optionalAmount: amount || 0, ...outcome },
    });

  // Runs after a successful preparation. The slug goes to the sender's part and the rest of the
  // share, its amounts, to the message.
  const openShareSheet = async ({ slug, ...request }: Share) => {
    setIsShareSheetOpen(true);
    const sender = { slug, businessLabel, currency: activeCurrency };
    // Turns a rejection into a value, so the lines below run either way: the busy state ends and
    // the result is reported. A reason without a message is written out as a string.
    const failure = await shareText(getShareMessage(request, sender, t)).then(
      () => undefined,
      (reason) => ({ failureMessage: String(reason?.message ?? reason) }),
    );
    setIsShareSheetOpen(false);
    trackShare('Result', request.amount, { result: failure ? 'failure' : 'success', ...failure });
    // Cancelling the share sheet ends up as a failure too, so the form stays open with its amount.
    if (!failure) onPaymentHandleShareSuccess();
  };

  const preparation = useWork(
    async (amount: string) => {
      // A slug that can't be confirmed becomes undefined, and the work ends without a link instead
      // of sharing a name that may be out of date.
      const slug = await confirmSlug().catch(() => undefined);
      if (!slug) return unknownEnd();
      const share: Share = { slug, amount };
      // Without an amount there is nothing to encrypt, so the work is done with the plain link and
      // no mutation is sent.
      if (!amount) return { end: 'DONE' as const, result: share };
      // The link carries the amount in a form that customers can't change.
      const value = toLowestAmountDenomination(Number(amount));
      // For "19.99" the value sent is 1999, together with the code of the active currency.
      return sendRequest(
        client,
        MERCHANT_PAYMENT_HANDLE_ENCRYPTED_AMOUNT_MUTATION,
        { amount: { value, currency: { code: activeCurrency } } },
        {
          // An answer without an encrypted amount gives null and not a share, because
          // getShareMessage would otherwise write the text for customers who choose the amount
          // themselves.
          pick: ({ encryptedAmount }): Share | null =>
            encryptedAmount ? { ...share, encryptedAmount } : null,
        },
      );
    },
    {
      subject: null,
      onSuccess: openShareSheet,
      // The general message is kept for failures that carry no answer.
      onFailure({ answer }) {
        if (!answer) showFailure(t('snackbars.generalNegativeText'));
      },
    },
  );

  // Expects an amount cleaned by readRequestedAmount: the empty string stands for no amount. The
  // click is reported before the work starts, so attempts that fail later are counted too.
  const sharePaymentHandle = (amount: string) => {
    trackShare('Clicked', amount);
    preparation.start(amount);
  };

  return {
    sharePaymentHandle,
    isSharingPaymentHandle: isShareSheetOpen || preparation.isUnderWay,
  };
}
