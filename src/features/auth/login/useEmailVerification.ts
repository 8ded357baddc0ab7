import { useMutation } from '@apollo/client/react';
import type { Country } from '#/core/country/countries';
import { formatApolloError } from '#/core/formats/text';
import { RESEND_EMAIL_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useNextStep } from '#/routes/useNextStep';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

/** Has somebody who has signed in prove their e-mail address before the app opens. */
export function useEmailVerification(countrySelected: Country) {
  const { t } = useTranslation();
  const goOn = useNextStep();
  const showFailure = useFailureSnackbar();
  const [resendEmailOtp, { loading }] = useMutation(RESEND_EMAIL_OTP_MUTATION);

  function verifyEmail(email: string) {
    resendEmailOtp({
      variables: { token: '' },
      onCompleted: ({ resendEmailOtp: { success, token } }) => {
        if (success) {
          goOn(RouteNames.LOGIN_EMAIL_VERIFY, { email, token: token ?? '', countrySelected });
        } else {
          showFailure(t('login.loginErrorMessage'));
        }
      },
      onError: ({ message }) => showFailure(formatApolloError(message)),
    });
  }

  return { verifyEmail, isSendingEmailOtp: loading };
}
