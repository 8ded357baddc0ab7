/*
 * Sends a link for resetting the password to the address the user enters. The address passes
 * isValidEmail in EntryStep and goes to the mutation. The reply then ends in handleLinkSent, which
 * shows a snackbar, or in handleLinkNotSent, which puts the message on the entry. Neither leaves
 * the screen: the user goes back with the link at the bottom.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { formatApolloError, isValidEmail } from '#/core/formats/text';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { Logo } from '#/features/auth/components/Logo';
import { RESET_PASSWORD_EMAIL_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/old/Link';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { EntryStep } from '#/shared/components/inputs/EntryStep';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';

const track = createTracker(AppScreenNames.FORGOT_PASSWORD);

export function ForgotPassword() {
  const { t } = useTranslation();
  const { params } = useAppRoute<'ForgotPassword'>();
  const { goBack } = useAppNavigation();
  const { show, close } = useSnackbar();
  // Starts with the address from the route if there is one, so the user needn't type it again. The
  // params may be absent.
  const email = useJudgedEntry(params?.email);
  const { send, isSending } = useRequest(RESET_PASSWORD_EMAIL_MUTATION, {
    subject: null,
    // A request that succeeds can still report that no email was sent, so emailSent decides. In
    // that case a null message is formatted as an empty string.
    onSuccess: ({ emailSent, message }) =>
      emailSent ? handleLinkSent() : handleLinkNotSent(formatApolloError(message ?? '')),
    // A failed request joins the same path as an unsent email, but its message is used as it is,
    // without formatApolloError.
    onFailure: ({ message }) => handleLinkNotSent(message),
  });

  // The message stays until the user closes it, because autoHide is off. That makes onClose
  // necessary: it is wired to the snackbar's own close.
  function handleLinkSent() {
    track('Send Reset Link', 'Result', { status: 'success' });
    show({
      title: t('snackbars.resetPasswordSuccessText'),
      variant: 'positive',
      autoHide: false,
      onClose: close,
    });
  }

  // Both kinds of failure meet here, so each is reported once and shown at the address field,
  // where the user can correct it and submit again.
  function handleLinkNotSent(message: string) {
    track('Send Reset Link', 'Result', { status: 'failure', failureMessage: message });
    email.refuse({ message });
  }

  // One press is reported as two events, and both are tracked before the navigation leaves the
  // screen.
  function handleBackClick() {
    track('Back To Login', 'Clicked');
    track('Back', 'Clicked');
    goBack();
  }

  // The field doesn't take the focus on opening. The button's text follows isSending, as does the
  // busy state of the step.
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
        <EntryStep
          entry={email}
          isValid={isValidEmail}
          invalidText={t('forgotPassword.invalidEmail')}
          isBusy={isSending}
          onPress={() => track('Send Reset Link', 'Clicked')}
          onSubmit={(address) => send({ email: address })}
          field={{
            label: t('forgotPassword.emailIDLabel'),
            type: 'email',
            autoComplete: 'email',
            autoFocus: false,
            testID: testId('email-input'),
          }}
          button={{
            children: isSending
              ? t('forgotPassword.sendingResetLinkButton')
              : t('forgotPassword.resetLinkButton'),
          }}
        >
          <View height={3} />
        </EntryStep>
        <View alignItems="center" margin={[2, 0, 0]}>
          <Link size="small" onClick={handleBackClick}>
            {t('forgotPassword.backToLoginButton')}
          </Link>
        </View>
      </AuthBase.Body>
    </AuthBase>
  );
}
