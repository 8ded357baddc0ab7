/*
 * Builds the analytics events of the details screen. Presses and request results share one
 * description of the link, and all pass through trackLinkDetails, which adds the screen name.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import type { PaymentLinkRecord } from './PaymentLinkRecord';

export function trackLinkDetails(
  objectName: string,
  actionName: string,
  properties?: Record<string, unknown>,
) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.PAYMENT_LINKS_DETAILS,
    properties,
  });
}

/** What events tell of a link. */
function describe(link: PaymentLinkRecord) {
  // Of the email, phone number and notes the events tell just whether they exist. Payments that
  // weren't asked for count as 0.
  const { customer, dates, amount, notes, payments } = link;
  const email = Boolean(customer?.email);
  const sms = Boolean(customer?.phone?.number);
  return {
    paymentLinkId: link.id,
    description: link.description,
    notesPresent: Object.keys(notes ?? {}).length > 0,
    customerDetailsPresent: email || sms,
    email,
    sms,
    expiryDate: dates.expireBy || 'Not set',
    partialPayment: link.isPartiallyPayable,
    numberOfPartialPayments: payments?.length ?? 0,
    paymentLinkAmount: amount.generated.value,
    amountPaid: amount.paid?.value,
  };
}

/** Reports a press that concerns the link as it stands. */
export function trackLinkClick(objectName: string, link: PaymentLinkRecord) {
  // Here `status` is the link's own, such as CREATED.
  const { status, referenceId } = link;
  trackLinkDetails(objectName, 'Clicked', { ...describe(link), status, referenceId });
}

/** What the event of a request tells, which may say more. */
export function describeResult(link: PaymentLinkRecord, status: 'success' | 'failure') {
  // Here `status` is the result of the request, so the link's own status is not part of the event.
  return { ...describe(link), referenceIdFilled: Boolean(link.referenceId), status };
}
