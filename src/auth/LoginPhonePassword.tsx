/*
 * Collects the account password for a phone number handed over by the route, and asks the server
 * to send a verification code to that number. The button and the input's submit both enter
 * handleGetOtpClick, which checks the password locally and then runs the mutation. Its outcome
 * goes to handleAnswer when the server replied, or straight to handleFailure when the request
 * itself failed. Success replaces the screen with the code entry, which receives phone, password,
 * token and country as params.
 */
import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SEND_ACCOUNT_VERIFICATION_MUTATION } from '#/auth/signInDocuments';
import { India } from '#/core/country/countries';
import { formatApolloError } from '#/core/formats/text';
import type { ResultOf } from '#/graphql/graphql';
import RouteNames from '#/navigation/names/RouteNames';
import { AppScreenNames } from '#/navigation/names/screenNames';
import { useAppNavigation, useAppRoute } from '#/navigation/useAppNavigation';
import { dismissKeyboard } from '#/platform/keyboard';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { AuthBase } from './AuthBase';
import { ChangeableText } from './ChangeableText';
import { ForgotPasswordLink } from './ForgotPasswordLink';
import { createTracker } from './loginEvents';
import { PasswordInput } from './PasswordInput';
import { useFailureSnackbar } from './useFailureSnackbar';
import { isValidPassword } from './validators';
import { TOO_MANY_CODES } from './verificationErrors';

const track = createTracker(AppScreenNames.LOGIN_PHONE_PASSWORD);

/** Asks for the account's password before a code goes to a number that nobody has verified yet. */
export function LoginPhonePassword() {
  const { t } = useTranslation();
  // The default applies only when the route leaves the country undefined.
  const { phone, countrySelected = India } = useAppRoute<'LoginPhonePassword'>().params;
  const { goBack, replace } = useAppNavigation();
  const showFailure = useFailureSnackbar();
  const [password, setPassword] = useState('');
  const [errorText, setErrorText] = useState('');
  const [sendOtp, { loading }] = useMutation(SEND_ACCOUNT_VERIFICATION_MUTATION);

  function handleGetOtpClick() {
    track('Login Password', 'Entered');
    // The input's onSubmit gets here without passing the button's disabled state, so the password
    // has to be checked again before a request leaves.
    if (!isValidPassword(password)) {
      setErrorText(t('login.passwordInvalidError'));
      return;
    }
    dismissKeyboard();
    setErrorText('');
    sendOtp({
      variables: { phone: { number: phone }, password },
      // A refusal by the server arrives here too, as an answer without success; onError covers
      // requests that failed outright.
      onCompleted: (data) => handleAnswer(data.accountVerificationOtp),
      onError: ({ message }) => handleFailure(message, formatApolloError(message)),
    });
  }

  // Derived from the mutation, so a field dropped from its selection becomes a type error in
  // handleAnswer.
  type Answer = ResultOf<typeof SEND_ACCOUNT_VERIFICATION_MUTATION>['accountVerificationOtp'];

  function handleAnswer({ success, token, errorCode, message }: Answer) {
    if (success) {
      track('Login Password', 'Result', { status: 'Success' });
      const params = { phone, password, token: token ?? '', countrySelected };
      // Replacing instead of pushing takes the password form off the stack, so going back from the
      // code entry doesn't return to it.
      replace(RouteNames.LOGIN_PHONE_VERIFY, params);
    } else if (errorCode === TOO_MANY_CODES) {
      // This case has its own translated text, used for both the tracker and the snackbar in place
      // of the server's message.
      const maximumReached = t('login.accountVerificationMaxAttempts');
      handleFailure(maximumReached, maximumReached);
    } else if (errorCode) {
      // A null or empty message falls back to the general login error, while the tracker still
      // gets the raw value.
      handleFailure(message, message ? formatApolloError(message) : t('login.loginErrorMessage'));
    }
  }

  // The first text goes to analytics and the second to the user, so the raw message can be tracked
  // while a readable one is shown.
  function handleFailure(errorMessage: string | null, title: string) {
    track('Login Password', 'Result', { status: 'failure', errorMessage });
    showFailure(title);
  }

  return (
    <AuthBase>
      <AuthBase.TitleContainer>
        <Text size="xxlarge" weight="bold" accessibilityRole="header">
          {t('login.verifyYourNumber')}
        </Text>
      </AuthBase.TitleContainer>
      <AuthBase.SubTitleContainer>
        <ChangeableText text={t('login.verifyYourNumberSubHeading')} onChange={goBack} />
      </AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <PasswordInput
          value={password}
          onChange={setPassword}
          errorText={errorText}
          onFocus={() => setErrorText('')}
          onSubmit={handleGetOtpClick}
        />
        <View margin={[0, 0, 3]}>
          <ForgotPasswordLink track={track} />
        </View>
        <Button
          size="large"
          block
          disabled={!password || loading}
          onClick={handleGetOtpClick}
          testID={testId('login-button')}
        >
          {t('login.getOtp')}
        </Button>
      </AuthBase.Body>
    </AuthBase>
  );
}
