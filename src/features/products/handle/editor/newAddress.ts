/*
 * Defines the change of a payment link as an order that can be sent, looked up when its answer was
 * lost, and concluded. Both send and find yield the server's handle, and onEnd hands it on
 * together with the cache once the end is "DONE". The slug in the variables carries its "@" all
 * the way.
 */
import { constructTranslatedSentence } from '#/core/formats/text';
import { isSameMerchant } from '#/core/store/asker';
import { ADDRESS_ORDER, loadHandle } from '#/features/products/handle/currentAddress';
import { MERCHANT_PAYMENT_HANDLE_UPDATE_MUTATION } from '#/features/products/handle/documents';
import { addPaymentHandleSlugPrefix } from '#/features/products/handle/paymentHandle';
import {
  type PaymentHandle,
  rememberPaymentHandle,
} from '#/features/products/handle/rememberPaymentHandle';
import type { VariablesOf } from '#/graphql/graphql';
import i18n from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import type { OrderKind } from '#/shared/orders/OrderKind';
import { sendRequest } from '#/shared/requests/sendRequest';

type Variables = VariablesOf<typeof MERCHANT_PAYMENT_HANDLE_UPDATE_MUTATION>;

/**
 * Another name for the page on which customers pay. Somebody else may take the former one, and
 * would then be paid by whoever follows it.
 */
export const newAddress: OrderKind<Variables, PaymentHandle> = {
  name: ADDRESS_ORDER,
  describe: ({ paymentHandleSlug }) =>
    constructTranslatedSentence(i18n.t('paymentHandle.news'), [
      `${buildConfig.PAYMENT_HANDLE_DOMAIN}/${paymentHandleSlug}`,
    ]),
  listPresent: async () => [],
  send: (client, variables) =>
    sendRequest(client, MERCHANT_PAYMENT_HANDLE_UPDATE_MUTATION, variables, {
      pick: ({ paymentHandle }) => paymentHandle,
    }),
  // Undefined means that the change isn't confirmed, not that it failed. A lookup that brings no
  // handle throws in loadHandle instead, so it isn't mistaken for a different address.
  async find(client, { variables }) {
    const handle = await loadHandle(client);
    // The server may leave out the "@".
    return addPaymentHandleSlugPrefix(handle.paymentHandleSlug) === variables.paymentHandleSlug
      ? { end: 'DONE', result: handle }
      : undefined;
  },
  onEnd(client, { asker }, outcome) {
    // Another merchant may be signed in when the order ends, and their cache must not receive this
    // address.
    if (outcome.end === 'DONE' && isSameMerchant(asker))
      rememberPaymentHandle(client.cache, outcome.result);
  },
};
