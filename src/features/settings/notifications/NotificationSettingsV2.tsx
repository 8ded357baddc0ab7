import { useTranslation } from 'react-i18next';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSettingsAllowed } from '#/features/settings/groups/useSettingsAllowed';
import { View } from '#/quarl/old/View';
import { HelpWidget } from '#/shared/components/HelpWidget';
import { SwitchCardV2 } from './channels/SwitchCardV2';
import { useSmsNotification } from './channels/useSmsNotification';
import { useWhatsAppNotification } from './channels/useWhatsAppNotification';
import { EmailNotificationV2 } from './email/EmailNotificationV2';
import { NotificationsPage } from './NotificationsPage';

const screen = AppScreenNames.NOTIFICATION_SETTINGS_V2;

/** What the help button takes at the foot of the page. */
const HELP_ROOM = 10;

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

  return (
    <NotificationsPage
      title={t('notificationSettingsV2.headerTitle')}
      backIconColor="shade.800"
      helpButton={<HelpWidget screen={screen} />}
    >
      <View padding={[1, 0, HELP_ROOM]} gap={1}>
        {isAllowed('email') && <EmailNotificationV2 />}
        {isAllowed('phone') && <SmsNotificationV2 />}
        {isAllowed('whatsApp') && <WhatsAppNotificationV2 />}
      </View>
    </NotificationsPage>
  );
}
