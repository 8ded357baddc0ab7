/*
 * Shows the notification channels as one group page in the settings' second version.
 * useSettingsAllowed decides which of the three cards appear, and the SMS and WhatsApp cards take
 * their state from the same hooks as the first version, so the two differ in looks and event names
 * but not in how a channel is switched.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { GroupPage } from '#/features/settings/groups/GroupPage';
import { useSettingsAllowed } from '#/features/settings/groups/useSettingsAllowed';
import { useTranslation } from '#/i18n/i18n';
import { SwitchCardV2 } from './channels/SwitchCardV2';
import { useSmsNotification } from './channels/useSmsNotification';
import { useWhatsAppNotification } from './channels/useWhatsAppNotification';
import { EmailNotificationV2 } from './email/EmailNotificationV2';
import { useNotificationsView } from './trackNotifications';

const screen = AppScreenNames.NOTIFICATION_SETTINGS_V2;

function SmsNotificationV2() {
  const { t } = useTranslation();
  return (
    <SwitchCardV2
      notification={useSmsNotification(screen)}
      title={t('notificationSettingsV2.smsCardTitle')}
      objectName="SMS Notification Button"
      testID="sms-notification"
    />
  );
}

/**
 * The hook is called in here and not in the page, so it doesn't run when the channel isn't
 * allowed.
 */
function WhatsAppNotificationV2() {
  const { t } = useTranslation();
  return (
    <SwitchCardV2
      notification={useWhatsAppNotification()}
      title={t('notificationSettingsV2.whatsAppCardTitle')}
      objectName="Whatsapp Notification Button"
      testID="whatsapp-notification"
    />
  );
}

/** How the merchant hears from the company, as one group of the settings. */
export function NotificationSettingsV2() {
  const { t } = useTranslation();
  const { isAllowed } = useSettingsAllowed();
  useNotificationsView();

  // The two names differ on purpose: screen is this version's own, while backScreen is the name
  // that the first version passes too.
  return (
    <GroupPage
      title={t('notificationSettingsV2.headerTitle')}
      screen={screen}
      backScreen={AppScreenNames.NOTIFICATION_SETTINGS}
      testID="notification-settings"
    >
      {isAllowed('email') && <EmailNotificationV2 />}
      {isAllowed('phone') && <SmsNotificationV2 />}
      {isAllowed('whatsApp') && <WhatsAppNotificationV2 />}
    </GroupPage>
  );
}
