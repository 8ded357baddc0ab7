/*
 * Sends a new slug to the server and spreads the outcome: to the cache, to the user as a snackbar,
 * and to the caller's callbacks. The cache is dealt with in onEnd, which also covers a user who
 * has left the screen in the meantime. The caller's callbacks are optional and add to what happens
 * here, without replacing it.
 */
import { useApolloClient } from '@apollo/client/react';
import { constructTranslatedSentence } from '#/core/formats/text';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { reloadQueries } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import type { OutcomeCallbacks } from '#/shared/requests/useWork';
import { MERCHANT_PAYMENT_HANDLE_UPDATE_MUTATION } from './documents';
import { addPaymentHandleSlugPrefix, PAYMENT_HANDLE_DOMAIN_FOR_COPY } from './paymentHandle';
import { type PaymentHandle, rememberPaymentHandle } from './rememberPaymentHandle';

/**
 * The first type is the mutation's whole answer, the second the handle that `pick` takes out of it
 * and onSuccess receives.
 */
type Callbacks = OutcomeCallbacks<
  ResultOf<typeof MERCHANT_PAYMENT_HANDLE_UPDATE_MUTATION>,
  PaymentHandle
>;

/** Gives the merchant's link another name wherever it shows, and tells how that went. */
export function useSlugSave({ onEnd, onSuccess, onFailure }: Callbacks) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { show } = useSnackbar();

  const { send, isSending } = useRequest(MERCHANT_PAYMENT_HANDLE_UPDATE_MUTATION, {
    pick: ({ paymentHandle }) => paymentHandle,
    // The caller hears of the end first, whatever the outcome, and before the cache is touched.
    onEnd(outcome, hasGone) {
      onEnd?.(outcome, hasGone);
      // Just a finished save has a result to remember; otherwise the cache keeps the former
      // handle.
      if (outcome.end !== 'DONE') return;
      // Whoever has gone may be looking at another merchant by now.
      if (hasGone) reloadQueries(client, ['merchantPaymentHandle', 'paymentsWidgets']);
      else rememberPaymentHandle(client.cache, outcome.result);
    },
    // The notice names the domain for copying, not the new slug, and is shown before the caller's
    // own reaction.
    onSuccess(handle) {
      show({
        variant: 'positive',
        icon: Success,
        title: constructTranslatedSentence(t('paymentHandle.paymentUrlUpdated'), [
          PAYMENT_HANDLE_DOMAIN_FOR_COPY,
        ]),
      });
      onSuccess?.(handle);
    },
    // Shows the failure's own message, and then lets the caller react, for example at its field.
    onFailure(failure) {
      show({ variant: 'negative', title: failure.message });
      onFailure?.(failure);
    },
  });

  return {
    saveSlug: (slug: string) => send({ paymentHandleSlug: addPaymentHandleSlugPrefix(slug) }),
    isSaving: isSending,
  };
}
