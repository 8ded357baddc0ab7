/*
 * Builds and sends the analytics events of link creation. Two functions send, each with its own
 * fixed screen name, one for the page and one for the bottom sheet. The other two turn a form into
 * event properties that callers spread into one object. The merchant's description, reference and
 * contact data go in as yes or no, so their texts stay out of the events.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames, AppScreenNames } from '#/core/analytics/screenNames';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import { getNotifyBy } from './paymentLinkForm';

type Properties = Record<string, unknown>;

export function trackOnPage(objectName: string, actionName: string, properties?: Properties) {
  const screen = AppScreenNames.CREATE_PAYMENT_LINK;
  AnalyticsTracker.track({ objectName, actionName, screen, properties });
}

export function trackOnSheet(objectName: string, properties: Properties) {
  const screen = AppBottomSheetNames.CREATE_PAYMENT_LINK_BOTTOMSHEET;
  AnalyticsTracker.track({ objectName, actionName: 'Clicked', screen, properties });
}

/**
 * The amount goes out as the text that was typed, not in the lowest unit. An expiry of null
 * becomes undefined.
 */
export function describeForm(form: PaymentLinkForm, duplicateLink: boolean) {
  return {
    paymentAmount: form.amount.value,
    currency: form.amount.currency,
    paymentDescription: Boolean(form.description),
    partialPayments: form.isPartiallyPayable,
    referenceId: Boolean(form.referenceId),
    expiryDate: form.expireBy ?? undefined,
    internalNotesCount: form.notes.length,
    duplicateLink,
  };
}

export function describeContacts(form: PaymentLinkForm) {
  const { sms, email } = getNotifyBy(form);
  return { emailFilled: email, phoneNumberFilled: sms };
}
