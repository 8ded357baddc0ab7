/*
 * Shows one card for each way of notifying the merchant: e-mail, SMS and WhatsApp. Each switch
 * card gets its state from its channel's hook and hands it on whole as notification, so the page
 * itself knows nothing of loading or saving. E-mail and WhatsApp stand behind feature gates, while
 * SMS is there for everyone who opens the page.
 */
import { StyleSheet } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FeatureGate } from '#/core/gates/FeatureGate';
import { SettingsPage } from '#/features/settings/SettingsPage';
import { useTranslation } from '#/i18n/i18n';
import { Message } from '#/quarl/icons/Message';
import { WhatsAppIcon } from '#/shared/components/inputs/WhatsAppIcon';
import { SwitchCard } from './channels/SwitchCard';
import { useSmsNotification } from './channels/useSmsNotification';
import { useWhatsAppNotification } from './channels/useWhatsAppNotification';
import { EmailNotification } from './email/EmailNotification';
import { useNotificationsView } from './trackNotifications';

/**
 * Takes the screen's name, unlike the WhatsApp hook, because the second version of this page uses
 * the same hook under another name.
 */
function SmsNotification() {
  const { t } = useTranslation();
  return (
    <SwitchCard
      notification={useSmsNotification(AppScreenNames.NOTIFICATION_SETTINGS)}
      icon={<Message size="small" fill="shade.970" />}
      title={t('notificationSettings.smsCardTitle')}
      description={t('notificationSettings.smsReceiveNotificationText')}
      testID="sms-notification-switch"
    />
  );
}

/**
 * A component of its own, so that its hook runs only where the gate renders it. Called in the
 * page, the hook would run with the feature off as well.
 */
function WhatsAppNotification() {
  const { t } = useTranslation();
  return (
    <SwitchCard
      notification={useWhatsAppNotification()}
      icon={<WhatsAppIcon />}
      title={t('notificationSettings.whatsAppCardTitle')}
      description={t('notificationSettings.whatsAppReceiveNotificationText')}
      testID="whatsapp-notification-switch"
    />
  );
}

/** How the merchant hears from the company, opened from the flat list of settings. */
export function NotificationSettings() {
  const { t } = useTranslation();
  useNotificationsView();

  return (
    <SettingsPage
      title={t('notificationSettings.headerTitle')}
      backScreen={AppScreenNames.NOTIFICATION_SETTINGS}
      testID="notification-settings"
      contentContainerStyle={styles.cards}
    >
      <FeatureGate feature="emailNotification">
        <EmailNotification />
      </FeatureGate>
      <SmsNotification />
      <FeatureGate feature="whatsAppNotification">
        <WhatsAppNotification />
      </FeatureGate>
    </SettingsPage>
  );
}

/**
 * The padding surrounds the cards and the gap parts them, so a card that is gated off leaves no
 * double space.
 */
const styles = StyleSheet.create({ cards: { padding: 16, gap: 16 } });
