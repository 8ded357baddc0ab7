import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useBackPress } from '#/platform/useBackPress';
import { Close } from '#/quarl/icons/Close';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/Header';
import { StatusBar } from '#/shared/components/StatusBar';
import { TouchableIcon } from '#/shared/components/TouchableIcon';
import { testId } from '#/shared/theme/testIds';
import type { SettingsScreen } from './settingsEvents';

export function SettingsHeader({ screen }: { screen: SettingsScreen }) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();

  const handleBack = () => {
    AnalyticsTracker.track({ objectName: 'Back', actionName: 'Clicked', screen });
    goBack();
  };
  useBackPress(() => {
    handleBack();
    return true;
  }, useIsFocused());

  return (
    <>
      <StatusBar barStyle="dark-content" />
      <Header
        title={t('settings.header')}
        right={
          <TouchableIcon
            name={Close}
            fill="shade.980"
            accessibilityLabel="Close"
            onClick={handleBack}
            testID={testId('close-icon')}
          />
        }
      />
    </>
  );
}
