/*
 * Runs the creation of a payment link for the screen that holds the form. A press checks the
 * contacts and the amount, tracks the attempt and starts a `newLink` order; the end of the order
 * is tracked, and then either the success screen replaces this one or just the sheet closes. The
 * hook keeps only the contact errors, while the form stays with the caller.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { isValidPhone } from '#/core/formats/phoneNumbers';
import { isValidEmail } from '#/core/formats/text';
import { transformPaymentLinkStatusByVersion } from '#/features/paymentLinks/invoiceTerms';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useOrder } from '#/shared/orders/useOrder';
import { describeContacts, describeForm, trackOnPage, trackOnSheet } from './creationEvents';
import { describeCreatedLink, newLink } from './newLink';
import { getCreateVariables, getNotifyBy } from './paymentLinkForm';

type ContactErrors = { phone?: string; email?: string };

type CreationOptions = {
  duplicateLink: boolean;
  closeSheet: () => void;
};

/** Sends the form, and puts the new link in the place of the screen that made it. */
export function usePaymentLinkCreation(
  form: PaymentLinkForm,
  { duplicateLink, closeSheet }: CreationOptions,
) {
  const { t } = useTranslation();
  const { replace } = useAppNavigation();
  const { isPLV2Compat } = usePaymentLinkFlags();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.PAYMENT_LINKS);
  const [errors, setErrors] = useState<ContactErrors>({});
  // An email without a phone number gives [false, true], so one way of reaching the customer is
  // enough for the "create and send" label.
  const isSentToCustomer = Object.values(getNotifyBy(form)).includes(true);

  const { start, isUnderWay: isCreating } = useOrder(newLink, {
    onEnd: (outcome) => {
      if (outcome.end === 'DONE') addSuccessPoints(SuccessPoints.PAYMENT_LINK_CREATE);
      // Spreading false adds nothing, so only a link that is known to be made brings an id. Any
      // other end counts as a failure here, also UNKNOWN, where the link may exist.
      trackOnPage('Create Payment Link', 'Request', {
        ...(outcome.end === 'DONE' && { paymentLinkId: outcome.result.id }),
        ...describeContacts(form),
        ...describeForm(form, duplicateLink),
        ...(outcome.end === 'DONE'
          ? { status: 'success' }
          : { status: 'failure', failureReasons: outcome.message }),
      });
    },
    onSuccess: (link) => {
      closeSheet();
      // Replacing keeps the way back from leading to the filled form, from which the same link
      // could be made again. `status` has to follow the spread, or the untranslated one of the
      // link would win.
      replace(RouteNames.PAYMENT_LINK_CREATE_SUCCESS, {
        ...describeCreatedLink(link),
        status: transformPaymentLinkStatusByVersion({ isPLV2Compat, status: link.status }),
      });
    },
    onFailure: closeSheet,
  });

  const getCreatePaymentLinkButtonText = () => {
    // Comes first, since the label for work under way holds for both kinds of link.
    if (isCreating) return t('createPaymentLink.creatingPaymentLink');
    return isSentToCustomer
      ? t('createPaymentLink.createAndSendPaymentLink')
      : t('createPaymentLink.createPaymentLink');
  };

  const handleCreatePaymentLinkPress = () => {
    const { phone, email } = form.customer ?? {};
    // A missing number is checked as an empty text, so `isValidPhone` decides whether it may be
    // empty. For the email, that is settled here: empty passes.
    const isPhoneValid = isValidPhone(phone?.number ?? '');
    const isEmailValid = !email || isValidEmail(email);
    // Sets both fields at once, so a corrected one loses its old message while the other keeps its
    // own.
    setErrors({
      phone: isPhoneValid ? undefined : t('createPaymentLink.invalidPhoneError'),
      email: isEmailValid ? undefined : t('createPaymentLink.invalidEmailError'),
    });
    // An empty amount stops the press without a message from this hook.
    if (!isPhoneValid || !isEmailValid || !form.amount.value) return;
    dismissKeyboard();
    trackOnSheet('Create Payment Link Button', {
      ...describeContacts(form),
      ...describeForm(form, duplicateLink),
    });
    // The label is the one of the render that was pressed, so it tells what the merchant saw and
    // not the "creating" text that follows.
    trackOnSheet('Bottom Sheet CTA', { ctaLabel: getCreatePaymentLinkButtonText() });
    trackInitiatedEvent('New PL Created');
    // The amount is turned into the lowest unit and the expiry into the end of its day only here,
    // at the last moment.
    start(getCreateVariables(form));
  };

  return {
    isCreating,
    errors,
    clearErrors: () => setErrors({}),
    buttonText: getCreatePaymentLinkButtonText(),
    handleCreatePaymentLinkPress,
  };
}
