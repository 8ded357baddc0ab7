import { useMutation } from '@apollo/client/react';
import { useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { formatApolloError, isValidEmail } from '#/core/formats/text';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { Logo } from '#/features/auth/components/Logo';
import { RESET_PASSWORD_EMAIL_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { testId } from '#/shared/theme/testIds';

const track = createTracker(AppScreenNames.FORGOT_PASSWORD);

export function ForgotPassword() {
  const { t } = useTranslation();
  const { params } = useAppRoute<'ForgotPassword'>();
  const { goBack } = useAppNavigation();
  const { show, close } = useSnackbar();
  const [email, setEmail] = useState(params?.email ?? '');
  const [errorText, setErrorText] = useState('');
  const [resetPasswordEmail, { loading }] = useMutation(RESET_PASSWORD_EMAIL_MUTATION, {
    onCompleted: ({ resetPasswordEmail: { emailSent, message } }) =>
      emailSent ? handleLinkSent() : handleLinkNotSent(message),
    onError: ({ message }) => handleLinkNotSent(message),
  });

  function handleSendResetLink() {
    track('Send Reset Link', 'Clicked');
    dismissKeyboard();
    if (!isValidEmail(email)) {
      setErrorText('Please enter a valid email');
      return;
    }
    setErrorText('');
    resetPasswordEmail({ variables: { email } });
  }

  function handleLinkSent() {
    track('Send Reset Link', 'Result', { status: 'success' });
    show({
      title: t('snackbars.resetPasswordSuccessText'),
      variant: 'positive',
      autoHide: false,
      onClose: close,
    });
  }

  function handleLinkNotSent(message: string | null) {
    track('Send Reset Link', 'Result', { status: 'failure', failureMessage: message });
    show({ title: formatApolloError(message ?? ''), variant: 'negative' });
  }

  function handleBackClick() {
    track('Back To Login', 'Clicked');
    track('Back', 'Clicked');
    goBack();
  }

  return (
    <AuthBase>
      <AuthBase.TitleContainer>
        <Logo />
        <Text size="xlarge" weight="bold" accessibilityRole="header">
          {t('forgotPassword.heading')}
        </Text>
      </AuthBase.TitleContainer>
      <AuthBase.SubTitleContainer>
        <Text>{t('forgotPassword.subHeading')}</Text>
      </AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <View margin={[0, 0, 3]}>
          <TextInput
            label={t('forgotPassword.emailIDLabel')}
            value={email}
            onChange={setEmail}
            errorText={errorText}
            onSubmit={handleSendResetLink}
            type="email"
            autoComplete="email"
            testID={testId('email-input')}
          />
        </View>
        <View gap={2} alignItems="center">
          <Button size="large" block disabled={loading || !email} onClick={handleSendResetLink}>
            {loading
              ? t('forgotPassword.sendingResetLinkButton')
              : t('forgotPassword.resetLinkButton')}
          </Button>
          <Link size="small" onClick={handleBackClick}>
            {t('forgotPassword.backToLoginButton')}
          </Link>
        </View>
      </AuthBase.Body>
    </AuthBase>
  );
}
