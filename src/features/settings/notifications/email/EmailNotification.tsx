/*
 * Draws the e-mail recipients as one text input with a save button, for the first version of the
 * settings screen. useEmailNotification holds the text, the check and the request; the component
 * shows its state and passes typing and presses back. Loading and failure each replace the whole
 * card.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { Mail } from '#/quarl/icons/Mail';
import { Button } from '#/quarl/old/Button';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
import { RetryNotice } from '#/shared/components/placeholders/RetryNotice';
import { testId } from '#/shared/theme/testIds';
import { useEmailNotification } from './useEmailNotification';

export function EmailNotification() {
  const { t } = useTranslation();
  const { emails, errorText, isLoading, hasFailed, reload, isSaving, ...handlers } =
    useEmailNotification(AppScreenNames.NOTIFICATION_SETTINGS);

  // The typed text lives in the hook, so it outlasts the time that the placeholder stands in for
  // the input.
  if (isLoading) return <CardShimmer height={200} style={{ width: '100%' }} />;
  // No input is offered here: it would stand empty, and saving an address would overwrite a list
  // that nobody could see.
  if (hasFailed) {
    return (
      <Card>
        <RetryNotice
          message={t('notificationSettings.currentEmailFailureStatusText')}
          onRetry={reload}
        />
      </Card>
    );
  }

  // The button stays enabled for a wrong text; the press brings up errorText. Input and button are
  // locked while a save is on its way, so a second press can't start another.
  return (
    <Card gap={2}>
      <View flexDirection="row" alignItems="center" gap={1}>
        <Mail size="small" fill="shade.970" />
        <Text weight="bold" accessibilityRole="header">
          {t('notificationSettings.emailCardTitle')}
        </Text>
      </View>
      <TextInput
        label={t('notificationSettings.emailInputLabel')}
        value={emails}
        onChange={handlers.handleEmailChange}
        errorText={errorText}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        disabled={isSaving}
        testID={testId('email-input')}
      />
      <View padding={1} backgroundColor="background.600" style={{ borderRadius: 2 }}>
        <Text size="xsmall" color="shade.960">
          {t('notificationSettings.emailInputInfoText')}
        </Text>
      </View>
      <Button
        size="large"
        block
        disabled={isSaving}
        onClick={handlers.handleSaveChanges}
        testID={testId('proceed-button')}
      >
        {t(
          isSaving
            ? 'notificationSettings.emailSavingButtonText'
            : 'notificationSettings.emailSaveButtonText',
        )}
      </Button>
    </Card>
  );
}
