import { useMutation } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { formatApolloError } from '#/core/formats/text';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { ForgotPasswordLink } from '#/features/auth/components/ForgotPasswordLink';
import { SEND_ACCOUNT_VERIFICATION_MUTATION } from '#/features/auth/signInDocuments';
import { TOO_MANY_CODES } from '#/features/auth/verificationErrors';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useNextStep } from '#/routes/useNextStep';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { PasswordPage } from './PasswordPage';

const track = createTracker(AppScreenNames.LOGIN_PHONE_PASSWORD);

/** Asks for the account's password before a code goes to a number that nobody has verified yet. */
export function LoginPhonePassword() {
  const { t } = useTranslation();
  const { phone, countrySelected = India } = useAppRoute<'LoginPhonePassword'>().params;
  const { goBack } = useAppNavigation();
  const goOn = useNextStep();
  const showFailure = useFailureSnackbar();
  const [sendOtp, { loading }] = useMutation(SEND_ACCOUNT_VERIFICATION_MUTATION);

  function handleSubmit(password: string) {
    sendOtp({
      variables: { phone: { number: phone }, password },
      onCompleted: (data) => handleAnswer(data.accountVerificationOtp, password),
      onError: ({ message }) => handleFailure(message, formatApolloError(message)),
    });
  }

  type Answer = ResultOf<typeof SEND_ACCOUNT_VERIFICATION_MUTATION>['accountVerificationOtp'];

  function handleAnswer({ success, token, errorCode, message }: Answer, password: string) {
    if (success) {
      track('Login Password', 'Result', { status: 'Success' });
      const params = { phone, password, token: token ?? '', countrySelected };
      goOn(RouteNames.LOGIN_PHONE_VERIFY, params);
    } else if (errorCode === TOO_MANY_CODES) {
      const maximumReached = t('login.accountVerificationMaxAttempts');
      handleFailure(maximumReached, maximumReached);
    } else if (errorCode) {
      handleFailure(message, message ? formatApolloError(message) : t('login.loginErrorMessage'));
    }
  }

  function handleFailure(errorMessage: string | null, title: string) {
    track('Login Password', 'Result', { status: 'failure', errorMessage });
    showFailure(title);
  }

  return (
    <PasswordPage
      heading={t('login.verifyYourNumber')}
      subtitle={<ChangeableText text={t('login.verifyYourNumberSubHeading')} onChange={goBack} />}
      links={
        <View margin={[0, 0, 3]}>
          <ForgotPasswordLink track={track} />
        </View>
      }
      buttonText={t('login.getOtp')}
      isBusy={loading}
      onSubmit={handleSubmit}
      track={track}
    />
  );
}
