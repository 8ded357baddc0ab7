import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { PasswordInput } from '#/features/auth/components/PasswordInput';
import { LOGIN_TWO_FACTOR_PASSWORD_MUTATION } from '#/features/auth/signInDocuments';
import { isValidPassword } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';
import { TwoFactorPage } from './TwoFactorPage';
import { useFeaturePart } from './useFeaturePart';
import { useStepUpAnswer } from './useStepUpAnswer';

const track = createTracker(AppScreenNames.TWO_FACTOR_AUTH_PASSWORD);

/** Before a sensitive change, whoever signs in by phone proves the password. */
export function TwoFactorAuthPassword() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const featurePart = useFeaturePart();
  const { handleAnswer, handleRefusal } = useStepUpAnswer(track);
  const [password, setPassword] = useState('');
  const [errorText, setErrorText] = useState('');
  const [checkPassword, { loading }] = useMutation(LOGIN_TWO_FACTOR_PASSWORD_MUTATION);

  function handleSubmit() {
    setErrorText('');
    if (!isValidPassword(password)) {
      setErrorText(t('login.passwordInvalidError'));
      return;
    }
    dismissKeyboard();
    track('2FA Login', 'Request');
    checkPassword({
      variables: { password },
      onCompleted: (data) => handleAnswer(data.loginTwoFactorPassword),
      onError: ({ message }) => handleRefusal(message),
    });
  }

  return (
    <TwoFactorPage
      title={t('twoFactorAuth.enterPasswordHeading')}
      subTitle={constructTranslatedSentence(t('twoFactorAuth.enterPasswordSubHeading'), [
        featurePart,
      ])}
      onClickBack={goBack}
      footerCTALabel={t('twoFactorAuth.footerCTALabel')}
      isFooterDisabled={!password || loading}
      onClickFooterCTA={handleSubmit}
    >
      <PasswordInput
        value={password}
        onChange={setPassword}
        errorText={errorText}
        onFocus={() => setErrorText('')}
        onSubmit={handleSubmit}
        testID={testId('two-factor-password-input')}
      />
    </TwoFactorPage>
  );
}
