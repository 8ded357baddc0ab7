import { getCurrencySign } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { addPaymentHandleSlugPrefix } from '#/features/products/handle/paymentHandle';
import { buildConfig } from '#/platform/buildConfig';

/** What a typed amount asks for, in as few digits as it takes. Less than 1 asks for nothing. */
export function readRequestedAmount(text: string) {
  const amount = Number(text);
  return amount >= 1 ? String(amount) : '';
}

/** Where customers pay: as much as they like, or the amount that the server has locked up. */
function getPaymentHandleLink(slug: string, encryptedAmount?: string) {
  const site = buildConfig.PAYMENT_HANDLE_URL || `https://${buildConfig.PAYMENT_HANDLE_DOMAIN}`;
  const page = `${site}/${addPaymentHandleSlugPrefix(slug)}`;
  return encryptedAmount ? `${page}?amount=${encryptedAmount}` : page;
}

export type RequestedAmount = {
  /** In the currency's main unit, as the merchant typed it; empty when customers choose. */
  amount: string;
  encryptedAmount?: string;
};

/** `translate` looks the sentences up in the catalogue. */
export function getShareMessage(
  { amount, encryptedAmount }: RequestedAmount,
  { slug, businessLabel, currency }: { slug: string; businessLabel: string; currency: string },
  translate: (key: 'paymentHandle.optionalShareMessage' | 'paymentHandle.shareMessage') => string,
) {
  const link = getPaymentHandleLink(slug, encryptedAmount);
  // The shop's name may be missing, or not have loaded.
  const sender = businessLabel || addPaymentHandleSlugPrefix(slug);
  return encryptedAmount
    ? constructTranslatedSentence(translate('paymentHandle.optionalShareMessage'), [
        `${getCurrencySign(currency)}${amount}`,
        sender,
        link,
      ])
    : constructTranslatedSentence(translate('paymentHandle.shareMessage'), [sender, link]);
}
