import { constructTranslatedSentence } from '#/core/formats/text';

export interface PaymentLinkShareRequest {
  url: string;
  description?: string | null;
  /** In the currency's main unit. */
  amount: string;
  currencySymbol?: string;
  /** Called when the text has been shared; who leaves the share sheet has shared nothing. */
  onSuccess?: () => void;
}

/** `text` is the sentence of the catalogue. */
export function getShareMessage(
  text: string,
  { url, description, amount, currencySymbol = '' }: PaymentLinkShareRequest,
  merchantName?: string | null,
) {
  return constructTranslatedSentence(text, [
    `${currencySymbol}${amount}`,
    merchantName ? ` by ${merchantName}` : '',
    description ? ` for ${description}` : '',
    url,
  ]);
}
