/*
 * Gives the steps of the e-mail proof their analytics events. Field and sending events go straight
 * to the tracker under the document upload screen, while the verification steps go through the
 * form's own tracking function.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { trackOnForm } from '#/features/activation/formEvents';

const trackOnTab = (objectName: string, actionName: string, properties: object) =>
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.DOCUMENT_UPLOAD,
    properties: { ...properties },
  });

const EMAIL_FIELD = {
  fieldType: 'Text',
  elementType: 'Form',
  location: 'Activation Form',
  mandatory: 'Yes',
};

export const trackEmailEntered = () =>
  trackOnTab('Form Field', 'Focus', { fieldName: 'email', ...EMAIL_FIELD });

/**
 * Sent each time the field loses focus, whether or not the text has changed.
 */
export const trackEmailLeft = () =>
  trackOnTab('Form Details', 'Filled', { fieldName: 'Email', ...EMAIL_FIELD });

export const trackSendFailure = (errorMessage: string) =>
  trackOnTab('Send Contact Email OTP', 'Result', { status: 'failure', errorMessage });

/** With an error message, the step has failed. */
export function trackVerification(
  actionName: 'Clicked' | 'Request' | 'Result',
  errorMessage?: string,
) {
  // Only a left-out message counts as success; even an empty one gives "failure". Clicks and
  // requests pass none and so carry "success" before the outcome is known.
  const status = errorMessage === undefined ? 'success' : 'failure';
  trackOnForm('Verify Email', actionName, { status, tab: 'Document Upload', errorMessage });
}
