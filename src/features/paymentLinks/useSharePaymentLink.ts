/*
 * Shares a payment link in two steps: it first asks the server for the merchant's registered name,
 * then builds the translated text and hands it to the share sheet. `useWork` runs the request and
 * tells whether it is under way.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { useTranslation } from '#/i18n/i18n';
import { shareText } from '#/platform/otherApps/share';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import type { Outcome } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';
import { MERCHANT_NAME_QUERY } from './documents';
import { getShareMessage, type PaymentLinkShareRequest } from './shareMessage';

type MerchantName = string | null | undefined;

async function loadName(client: ApolloClient, id: string): Promise<Outcome<unknown, MerchantName>> {
  const { data, error } = await client.query({
    query: MERCHANT_NAME_QUERY,
    variables: { id },
    errorPolicy: 'all',
  });
  // With the policy `all`, errors can come beside data, and any data counts as done. If the
  // merchant or name is missing, the message simply leaves out who asks.
  return data
    ? { end: 'DONE', result: data.merchantById?.name?.registered }
    : { end: 'NOT_DONE', message: error?.message ?? '' };
}

/** Hands a payment link to another app, in a text that says who asks for how much. */
export function useSharePaymentLink() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const showFailure = useFailureSnackbar();
  const [merchantId] = useStorageString('MERCHANT_ID', '');

  const { start, isUnderWay } = useWork(
    (_link: PaymentLinkShareRequest) => loadName(client, merchantId),
    {
      subject: null,
      // The inner `onSuccess` belongs to the caller and is set apart from the link's own fields.
      onSuccess(merchantName, { onSuccess, ...link }) {
        const message = getShareMessage(t('paymentLinks.shareMessage'), link, merchantName);
        // A rejected share ends silently; the snackbar below is for a failed name request only.
        shareText(message).then(onSuccess, () => {});
      },
      onFailure: () => showFailure(t('paymentLinks.paymentlinkShareError')),
    },
  );
  return { share: start, isSharing: isUnderWay };
}
