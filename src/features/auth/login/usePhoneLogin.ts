import { useMutation } from '@apollo/client/react';
import type { Tracker } from '#/core/analytics/createTracker';
import type { Country } from '#/core/country/countries';
import { formatApolloError } from '#/core/formats/text';
import { LOGIN_OTP_MUTATION } from '#/features/auth/landingDocuments';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

type PhoneLoginOptions = {
  track: Tracker;
  countrySelected: Country;
  /** Something is wrong with the number itself. */
  onInputError: (errorText: string) => void;
};

type OtpError = Extract<ResultOf<typeof LOGIN_OTP_MUTATION>['loginOtp'], { errorCode: unknown }>;

/** Has a code sent to a mobile number, and goes on to where the user enters it. */
export function usePhoneLogin({ track, countrySelected, onInputError }: PhoneLoginOptions) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const showFailure = useFailureSnackbar();
  const [sendOtp, { loading }] = useMutation(LOGIN_OTP_MUTATION);

  function loginWithPhone(phone: string) {
    sendOtp({
      variables: { phone: { number: phone } },
      onCompleted: ({ loginOtp: answer }) => {
        if (!('errorCode' in answer)) {
          trackInitiated();
          navigate(RouteNames.LOGIN_PHONE, { phone, token: answer.token ?? '', countrySelected });
        } else if (!answer.success) {
          handleRefusal(answer, phone);
        }
      },
      onError: ({ message }) => {
        trackInitiated(formatApolloError(message));
        showFailure(formatApolloError(message));
      },
    });
  }

  function handleRefusal({ errorCode, message }: OtpError, phone: string) {
    dismissKeyboard();
    const errorMessage = formatApolloError(message ?? '');
    if (errorCode === 'BAD_REQUEST_MULTIPLE_ACCOUNTS_ASSOCIATED') {
      trackInitiated(t('login.errorMultipleAccountsAssociated'));
      onInputError(t('login.errorMultipleAccountsAssociated'));
    } else if (errorCode === 'BAD_REQUEST_CONTACT_MOBILE_NOT_VERIFIED') {
      trackInitiated();
      navigate(RouteNames.LOGIN_PHONE_PASSWORD, { phone, countrySelected });
    } else if (errorCode === 'BAD_REQUEST_MOBILE_OTP_LOGIN_NOT_ALLOWED' && message) {
      trackInitiated(errorMessage);
      showFailure(errorMessage);
    } else if (errorCode === 'BAD_REQUEST_MAXIMUM_SMS_LIMIT_REACHED' && message) {
      trackInitiated(errorMessage);
      showFailure(t('lock.maximumOtpLimitError'));
    } else {
      trackInitiated(errorMessage);
      showFailure(t('login.somethingWentWrong'));
    }
  }

  function trackInitiated(errorMessage?: string) {
    track('Login', 'Initiated', { type: 'Mobile Number', ...(errorMessage && { errorMessage }) });
  }

  return { loginWithPhone, isSendingOtp: loading };
}
