import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import { formatApolloError } from '#/core/formats/text';
import { forgetMoneyAnswers } from '#/core/graphql/forgetMoneyAnswers';
import { PAYMENT_CAPTURE_MUTATION } from '#/graphql/paymentDocuments';
import { useTranslation } from '#/i18n/i18n';
import type { CheckoutFailure } from '#/platform/otherApps/checkout';
import { useMerchantNotice } from '#/shared/components/snackbar/useMerchantNotice';
import { sendRequest } from '#/shared/requests/sendRequest';
import { PAYMENT_CAPTURE_STATUS_QUERY } from './documents';
import { getCheckoutFailureReason } from './getCheckoutFailureReason';

async function findPayment(client: ApolloClient, id: string) {
  const { data } = await client.query({
    query: PAYMENT_CAPTURE_STATUS_QUERY,
    variables: { id },
    fetchPolicy: 'network-only',
  });
  if (!data?.paymentById) throw new Error('');
  return data.paymentById;
}

type TopUpPayment = Awaited<ReturnType<typeof findPayment>>;

async function capture(client: ApolloClient, { id, isCaptured, amount }: TopUpPayment) {
  if (isCaptured) return;
  const { value, currency } = amount.charged;
  const outcome = await sendRequest(client, PAYMENT_CAPTURE_MUTATION, {
    id,
    amount: { value: Number(value), currency: { code: currency.code } },
  });
  if (outcome.end !== 'DONE') throw new Error(outcome.message);
}

const readMessage = (error: unknown) => formatApolloError((error as Error).message);

/** What follows the checkout of a top-up. It goes on when its screen has been left meanwhile. */
export function useTopUp(screen: AnalyticsEvent['screen']) {
  const client = useApolloClient();
  const { t } = useTranslation();
  const showNotice = useMerchantNotice();

  const trackResult = (objectName: string, failure?: Record<string, string>) =>
    AnalyticsTracker.track({
      objectName,
      actionName: 'Result',
      screen,
      properties: failure ? { status: 'failure', ...failure } : { status: 'success' },
    });

  const showEnd = (variant: 'positive' | 'negative', title: string) => {
    // Also after a failure: the payment is there, and the merchant is asked to capture it.
    forgetMoneyAnswers(client.cache);
    showNotice({ variant, title });
  };

  return {
    /** Sees to it that the paid money reaches the balance, and answers whether it has. */
    async completeTopUp(paymentId: string) {
      trackResult('Add Funds');
      let payment: TopUpPayment;
      try {
        payment = await findPayment(client, paymentId);
      } catch (error) {
        showEnd('negative', t('account.capturepaymentErrorMessage'));
        trackResult('Add Funds Payment By ID', { failureReason: readMessage(error) });
        return false;
      }
      trackResult('Add Funds Payment By ID');
      try {
        await capture(client, payment);
      } catch (error) {
        trackResult('Add Funds Payment Capture', { errorMessage: readMessage(error) });
        showEnd('negative', t('account.capturepaymentErrorMessage'));
        return false;
      }
      showEnd('positive', t('account.fundsSuccessText'));
      trackResult('Add Funds Payment Capture');
      return true;
    },

    handleCheckoutFailure(error: CheckoutFailure) {
      const failureReason = getCheckoutFailureReason(error);
      trackResult('Add Funds', { failureReason });
      showNotice({ variant: 'negative', title: failureReason });
    },
  };
}
