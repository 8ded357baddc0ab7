/*
 * Draws the e-mail recipients for the second version of the settings screen, on SettingsItemCard.
 * Text, check and request come from the same useEmailNotification as in the first version, told
 * here that the screen is the second; a press on save is also reported through trackButton.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTrackButton } from '#/features/settings/groups/useTrackButton';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { TextInput } from '#/quarl/old/TextInput';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { testId } from '#/shared/theme/testIds';
import { FailedCard } from '../FailedCard';
import { useEmailNotification } from './useEmailNotification';

export function EmailNotificationV2() {
  const { t } = useTranslation();
  const trackButton = useTrackButton(AppScreenNames.NOTIFICATION_SETTINGS_V2);
  const { emails, errorText, isLoading, hasFailed, reload, isSaving, ...handlers } =
    useEmailNotification(AppScreenNames.NOTIFICATION_SETTINGS_V2);

  // Both calls report the press, even if the text is wrong and nothing is sent: the hook its
  // 'Clicked' event, trackButton one more under its own name.
  const handleSave = () => {
    handlers.handleSaveChanges();
    trackButton('Email Save Changes Button');
  };

  const title = t('notificationSettingsV2.emailCardTitle');

  // Only failure needs a card of its own; loading is handed to SettingsItemCard below as
  // isLoading.
  if (hasFailed) {
    const message = t('notificationSettings.currentEmailFailureStatusText');
    return <FailedCard title={title} message={message} onRetry={reload} />;
  }

  // As long as isSaving holds, input and button are both disabled, so the text can't drift from
  // the list being sent.
  return (
    <SettingsItemCard isLoading={isLoading} testID={testId('email-notification-card')}>
      <SettingsItemCard.Title>{title}</SettingsItemCard.Title>
      <SettingsItemCard.SubTitle>
        {t('notificationSettingsV2.emailCardDescription')}
      </SettingsItemCard.SubTitle>
      <SettingsItemCard.Content>
        <TextInput
          label={t('notificationSettingsV2.emailInputLabel')}
          value={emails}
          onChange={handlers.handleEmailChange}
          errorText={errorText}
          helpText={t('notificationSettingsV2.emailInputInfoText')}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="next"
          disabled={isSaving}
          testID={testId('email-input')}
        />
      </SettingsItemCard.Content>
      <SettingsItemCard.Footer>
        <Button
          variant="secondary"
          size="large"
          block
          disabled={isSaving}
          onClick={handleSave}
          testID={testId('proceed-button')}
        >
          {t(
            isSaving
              ? 'notificationSettingsV2.emailSavingButtonText'
              : 'notificationSettingsV2.emailSaveButtonText',
          )}
        </Button>
      </SettingsItemCard.Footer>
    </SettingsItemCard>
  );
}
