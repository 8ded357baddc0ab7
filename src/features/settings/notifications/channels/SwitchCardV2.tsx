/*
 * Draws the same notification switch for the second version of the settings screen, on
 * SettingsItemCard. The state still comes from the notification object; what is added here is a
 * second analytics event for a press and a FailedCard in place of the retry notice.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { constructTranslatedSentence } from '#/core/formats/text';
import { useTrackButton } from '#/features/settings/groups/useTrackButton';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { testId } from '#/shared/theme/testIds';
import { FailedCard } from '../FailedCard';
import type { NotificationSwitch } from './useNotificationSwitch';

type SwitchCardV2Props = {
  notification: NotificationSwitch;
  title: string;
  /** What analytics calls the switch in this version. */
  objectName: string;
  /** Such as "sms-notification". */
  testID: string;
};

export function SwitchCardV2({ notification, title, objectName, testID }: SwitchCardV2Props) {
  const { t } = useTranslation();
  const trackButton = useTrackButton(AppScreenNames.NOTIFICATION_SETTINGS_V2);
  const { callingCode, number, isOn, isLoading, failure, reload, isSaving, handleChange } =
    notification;

  // isOn is the value from before the press, even after handleChange has asked for the opposite,
  // since the state change shows only in the next render. With the switch on, a press sends false
  // and reports "disabled".
  const toggle = () => {
    handleChange();
    trackButton(objectName, 'Toggled', { toggleStatus: isOn ? 'disabled' : 'enabled' });
  };

  if (!number) return null;
  if (isLoading) {
    return (
      <View padding={[1, 2]}>
        <CardShimmer height={100} style={{ width: '100%' }} />
      </View>
    );
  }

  if (failure) return <FailedCard title={title} message={failure} onRetry={reload} />;

  // The translated text has India's calling code written into it, so its first occurrence is
  // swapped for the current one: with +60 the line reads "On +60-1123450005".
  return (
    <SettingsItemCard testID={testId(`${testID}-card`)}>
      <SettingsItemCard.Title>{title}</SettingsItemCard.Title>
      <SettingsItemCard.SubTitle>
        {constructTranslatedSentence(
          t('notificationSettingsV2.contactPrefixText').replace(India.callingCode, callingCode),
          [number],
        )}
      </SettingsItemCard.SubTitle>
      <SettingsItemCard.Switch
        switchStatus={isOn}
        switchOnChange={toggle}
        switchDisabled={isSaving}
        accessibilityLabel={title}
        testID={testID}
      />
    </SettingsItemCard>
  );
}
