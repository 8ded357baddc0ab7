import type { ReactNode } from 'react';
import { useCountry } from '#/core/country/CountryProvider';
import { getCountryFromCode } from '#/core/country/countries';
import { useTranslation } from '#/i18n/i18n';
import { Card } from '#/quarl/old/Card';
import { Switch } from '#/quarl/old/Switch';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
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
  const { callingCode } = getCountryFromCode(useCountry().activeCountry);
  const { number, isOn, isLoading, hasFailed, isSaving, handleChange } = notification;

  if (hasFailed || !number) return null;
  if (isLoading) return <CardShimmer height={100} style={{ width: '100%' }} />;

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
          {`${callingCode} - ${number}`}
        </Text>
      </Text>
    </Card>
  );
}
