/*
 * Draws one notification switch as a card: icon, title, switch, on/off label and the phone number
 * the messages go to. It keeps no state; whether the switch is on, loading, saving or failed comes
 * in through notification, and a press goes back through its handleChange. The states are tried in
 * a fixed order: no number, loading, failure, then the switch itself.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Card } from '#/quarl/old/Card';
import { Switch } from '#/quarl/old/Switch';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
import { RetryNotice } from '#/shared/components/placeholders/RetryNotice';
import { testId } from '#/shared/theme/testIds';
import type { NotificationSwitch } from './useNotificationSwitch';

type SwitchCardProps = {
  notification: NotificationSwitch;
  icon: ReactNode;
  title: string;
  /** Goes on with the phone number. */
  description: string;
  testID: string;
};

export function SwitchCard({ notification, icon, title, description, testID }: SwitchCardProps) {
  const { t } = useTranslation();
  const { callingCode, number, isOn, isLoading, failure, reload, isSaving, handleChange } =
    notification;

  // Comes first, so that a person without a number sees neither a placeholder nor a retry notice,
  // even when the status query fails.
  if (!number) return null;
  if (isLoading) return <CardShimmer height={100} style={{ width: '100%' }} />;
  if (failure) {
    return (
      <Card>
        <RetryNotice message={failure} onRetry={reload} />
      </Card>
    );
  }

  // No-break spaces keep calling code and number on one line: +60 and 1123450005 read "+60 -
  // 1123450005".
  return (
    <Card gap={1}>
      <View flexDirection="row" alignItems="center" gap={1}>
        {icon}
        <View flex={1}>
          <Text weight="bold" accessibilityRole="header">
            {title}
          </Text>
        </View>
        <Switch
          on={isOn}
          onChange={handleChange}
          disabled={isSaving}
          accessibilityLabel={title}
          testID={testId(testID)}
        />
        <Text
          size="small"
          color={isOn ? 'primary.800' : undefined}
          testID={testId('switch-status-text')}
        >
          {t(
            isOn
              ? 'notificationSettings.toggleEnabledLabel'
              : 'notificationSettings.toggleDisabledLabel',
          )}
        </Text>
      </View>
      <Text size="xsmall" color="shade.960">
        {`${description} `}
        <Text size="xsmall" weight="bold">
          {`${callingCode}\u00a0-\u00a0${number}`}
        </Text>
      </Text>
    </Card>
  );
}
