/*
 * Turns a loaded link into starting values for the form of a new one, filling gaps with the empty
 * values that the form expects.
 */
import { toAmount } from '#/core/formats/money';
import { notesJsonToArray } from '#/features/paymentLinks/notes';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import type { PaymentLinkRecord } from './PaymentLinkRecord';

function copyCustomer(customer: PaymentLinkRecord['customer']): PaymentLinkForm['customer'] {
  const { email, phone } = customer ?? {};
  // A customer with a name alone counts as none. With an email but no phone, `phone` stays
  // undefined and the email is kept.
  if (!email && !phone?.number) return undefined;
  return { phone: phone ? { number: phone.number ?? '' } : undefined, email: email ?? '' };
}

/** What a copy takes over from its link; a reference and an expiry date are each link's own. */
export function duplicateLink(link: PaymentLinkRecord): Partial<PaymentLinkForm> {
  const { value, currency } = link.amount.generated;
  return {
    amount: { value: String(toAmount(value)), currency: { code: currency.code } },
    description: link.description ?? '',
    isPartiallyPayable: link.isPartiallyPayable,
    customer: copyCustomer(link.customer),
    notes: notesJsonToArray(link.notes ?? {}),
  };
}
