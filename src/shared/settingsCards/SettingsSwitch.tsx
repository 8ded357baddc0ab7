import { useTranslation } from '#/i18n/i18n';
import { Switch } from '#/quarl/old/Switch';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';

type SettingsSwitchProps = {
  /** The owner alone moves the switch, and can so take back what the server refused. */
  switchStatus: boolean;
  switchOnChange: (isOn: boolean) => void;
  switchDisabled?: boolean;
  /** What is turned on and off. */
  accessibilityLabel: string;
  /** Without the prefix, such as "sms-notification". */
  testID: string;
};

/** Turns the subject of its card on and off, at the card's top right. */
export function SettingsSwitch({
  switchStatus,
  switchOnChange,
  switchDisabled,
  accessibilityLabel,
  testID,
}: SettingsSwitchProps) {
  const { t } = useTranslation();
  const status = t(
    switchStatus
      ? 'notificationSettings.toggleEnabledLabel'
      : 'notificationSettings.toggleDisabledLabel',
  );
  return (
    <View
      position="absolute"
      top={2}
      right={0}
      zIndex={1}
      flexDirection="row"
      alignItems="center"
      gap={1}
      padding={[0, 0, 0, 2]}
    >
      <Switch
        on={switchStatus}
        onChange={switchOnChange}
        disabled={switchDisabled}
        accessibilityLabel={accessibilityLabel}
        testID={testId(`${testID}-switch`)}
      />
      <Text size="small" weight="bold" color="shade.980" testID={testId('switch-status-text')}>
        {status}
      </Text>
    </View>
  );
}
