/*
 * Requests a code for the e-mail address and moves on to the screen that takes it, but only once
 * the request has succeeded. The caller gets a function that starts this and a flag that is true
 * while it runs.
 */
import { useApolloClient } from '@apollo/client/react';
import type { Country } from '#/core/country/countries';
import { RESEND_EMAIL_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useNextStep } from '#/routes/useNextStep';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { pickSuccess, sendRequest } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';

/** Has whoever signs in by an e-mail address prove it before the app opens. */
export function useEmailVerification(email: string, countrySelected: Country) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const goOn = useNextStep();
  const showFailure = useFailureSnackbar();

  const sendCode = () =>
    sendRequest(client, RESEND_EMAIL_OTP_MUTATION, { token: '' }, { pick: pickSuccess });
  const { start, isUnderWay } = useWork(sendCode, {
    subject: null,
    onSuccess: ({ token }) =>
      goOn(RouteNames.LOGIN_EMAIL_VERIFY, { email, token: token ?? '', countrySelected }),
    // If the server answered, the general text replaces its message; if no answer came, the
    // failure's own message is shown. Either way the user stays on the current screen.
    onFailure: ({ answer, message }) =>
      showFailure(answer ? t('login.loginErrorMessage') : message),
  });

  return { verifyEmail: start, isSendingEmailOtp: isUnderWay };
}
