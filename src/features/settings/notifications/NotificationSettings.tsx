import { useTranslation } from 'react-i18next';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FeatureGate } from '#/core/gates/FeatureGate';
import { Message } from '#/quarl/icons/Message';
import { View } from '#/quarl/old/View';
import { WhatsAppIcon } from '#/shared/components/WhatsAppIcon';
import { SwitchCard } from './channels/SwitchCard';
import { useSmsNotification } from './channels/useSmsNotification';
import { useWhatsAppNotification } from './channels/useWhatsAppNotification';
import { EmailNotification } from './email/EmailNotification';
import { NotificationsPage } from './NotificationsPage';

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
  return (
    <NotificationsPage title={t('notificationSettings.headerTitle')} backIconColor="shade.960">
      <View padding={2} gap={2}>
        <FeatureGate feature="emailNotification">
          <EmailNotification />
        </FeatureGate>
        <SmsNotification />
        <FeatureGate feature="whatsAppNotification">
          <WhatsAppNotification />
        </FeatureGate>
      </View>
    </NotificationsPage>
  );
}
