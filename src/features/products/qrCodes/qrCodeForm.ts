import { object, string } from 'yup';
import { constructTranslatedSentence } from '#/core/formats/text';
import type { QrCodeUsageEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';

const LONGEST_AMOUNT = 13;

/** In rupees. */
const MIN_PAYMENT_AMOUNT_FOR_QR_CODE = 0.01;

export type QrCodeForm = {
  usage: QrCodeUsageEnum;
  /** What was answered when asked whether customers all pay the same, as analytics names it. */
  fixedAmount: 'Yes' | 'No';
  /** In rupees, as typed. */
  amount: string;
  description: string;
};

export const emptyQrCodeForm: QrCodeForm = {
  usage: 'MULTIPLE_USE',
  fixedAmount: 'No',
  amount: '',
  description: '',
};

/** A code for one payment is always about a certain amount, and doesn't ask. */
export function hasFixedAmount({ usage, fixedAmount }: Pick<QrCodeForm, 'usage' | 'fixedAmount'>) {
  return usage === 'SINGLE_USE' || fixedAmount === 'Yes';
}

export function createQrCodeRules(t: Translate) {
  return object({
    amount: string().when(['usage', 'fixedAmount'], ([usage, fixedAmount], amount) =>
      hasFixedAmount({ usage, fixedAmount })
        ? amount
            .required(
              t(
                usage === 'SINGLE_USE'
                  ? 'createQRCode.amountRequiredErrorTextSingle'
                  : 'createQRCode.amountRequiredErrorTextMultiple',
              ),
            )
            .test(
              'least amount',
              constructTranslatedSentence(t('createQRCode.minAmountErrorText'), [
                MIN_PAYMENT_AMOUNT_FOR_QR_CODE,
              ]),
              (text) => Number(text) >= MIN_PAYMENT_AMOUNT_FOR_QR_CODE,
            )
            .max(LONGEST_AMOUNT, t('createQRCode.maxAmountLenghtErrorText'))
        : amount,
    ),
  });
}
