/*
 * Shows an info icon beside a text about adding funds from the dashboard; Balance puts it where
 * the button would be when the switch is off or no key was found.
 */
import { useTranslation } from '#/i18n/i18n';
import { Info } from '#/quarl/icons/Info';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/** For merchants who can't add funds in the app. */
export function DashboardHint() {
  const { t } = useTranslation();
  return (
    <View flexDirection="row" alignItems="center" gap={1}>
      <Info size="small" fill="shade.960" />
      <Text size="xsmall" weight="bold" style={{ flex: 1 }}>
        {t('account.addFundsFromDashboardHelpText')}
      </Text>
    </View>
  );
}
