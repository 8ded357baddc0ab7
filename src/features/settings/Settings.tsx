/*
 * Draws the settings as one scrolling list: the merchant card, rows that lead to other screens, a
 * section of links and the app version at the bottom. The rows built here report a press to
 * analytics first and then navigate to their route. Which of them appear depends on the user's
 * role, the activation record, the referral check and a remote flag, so two users may see
 * different lists.
 */
import { StyleSheet } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useUserRole } from '#/core/gates/useUserRole';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import {
  getShowApiKeyOption,
  getShowAssistOption,
} from '#/features/activation/record/activationRecord';
import { useActivation } from '#/features/activation/record/useActivation';
import { useCanRefer } from '#/features/home/referral/useCanRefer';
import { useTranslation } from '#/i18n/i18n';
import { ActionList } from '#/quarl/ActionList';
import { Bell } from '#/quarl/icons/Bell';
import { Box } from '#/quarl/icons/Box';
import { LifeBuoy } from '#/quarl/icons/LifeBuoy';
import { User } from '#/quarl/icons/User';
import { Users } from '#/quarl/icons/Users';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { testId } from '#/shared/theme/testIds';
import { AppVersion } from './AppVersion';
import { LinksSection } from './LinksSection';
import { MerchantCard } from './merchant/MerchantCard';
import { SettingsHeader } from './SettingsHeader';
import { SettingsRow } from './SettingsRow';
import { trackSettingsAction } from './settingsEvents';

function AccountRows() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { role } = useUserRole();
  const { activationData } = useActivation();
  const canRefer = useCanRefer();

  // The account row is drawn for everyone, while the other three each hang on a check of their
  // own. The checks don't affect one another, so a row can be added or taken away without touching
  // its neighbours.
  return (
    <ActionList>
      <SettingsRow
        icon={User}
        title={t('settings.accountLabel')}
        onClick={() => {
          // Analytics gets a fixed English name and not the translated title, so a press counts
          // under the same name in whichever language the app runs.
          trackSettingsAction('My Account');
          navigate(RouteNames.ACCOUNT);
        }}
      />
      {canRefer && (
        <SettingsRow
          icon={Users}
          title={t('settings.m2mReferralLabel')}
          onClick={() => {
            trackSettingsAction('Refer and Earn');
            navigate(RouteNames.REFER_AND_EARN);
          }}
        />
      )}
      {getShowApiKeyOption(activationData, role) && (
        <SettingsRow
          icon={Box}
          title={t('settings.apiKeyLabel')}
          onClick={() => {
            trackSettingsAction('Api keys');
            navigate(RouteNames.WEBSITE_AND_APP_VERIFICATION);
          }}
        />
      )}
      {getShowAssistOption(activationData, role) && (
        <SettingsRow
          icon={LifeBuoy}
          title={t('settings.kestraneAssistLabel')}
          onClick={() => {
            trackSettingsAction('Kestrane Assist');
            navigate(RouteNames.KESTRANE_ASSIST);
          }}
        />
      )}
    </ActionList>
  );
}

function NotificationsRow() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { role } = useUserRole();
  const isOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_NOTIFICATION_SETTINGS);
  // Lists the roles that are let in. Any other value counts as not allowed, so a role added later
  // stays without this row until it is named here.
  const isAllowed = role === 'OWNER' || role === 'ADMIN' || role === 'MANAGER';

  // Both conditions must hold: with the flag on and a role of 'OPERATIONS', say, nothing is drawn.
  // The return stands after the hooks because React needs the same hooks to run at each render.
  if (!isOn || !isAllowed) return null;
  return (
    <SettingsRow
      icon={Bell}
      title={t('settings.notificationSettings')}
      onClick={() => {
        trackSettingsAction('Notification Settings');
        navigate(RouteNames.NOTIFICATION_SETTINGS);
      }}
      testID={testId('notification-settings-button')}
    />
  );
}

/** The settings as one flat list. */
export function Settings() {
  return (
    <SafeAreaView color="background.200">
      <SettingsHeader screen={AppScreenNames.SETTINGS} />
      <View flex={1} backgroundColor="background.400">
        <PageScrollView contentContainerStyle={styles.content}>
          <MerchantCard />
          <AccountRows />
          <LinksSection
            hasSupport
            onSupport={() => trackSettingsAction('Support', { settlementsExperimentName: 'V1' })}
          >
            <NotificationsRow />
          </LinksSection>
          <View flex={1} justifyContent="flex-end">
            <AppVersion />
          </View>
        </PageScrollView>
      </View>
    </SafeAreaView>
  );
}

/**
 * `flexGrow` stretches short content to the height of the screen, which gives the last `View`
 * spare room to push the version down to the bottom edge. Longer content simply scrolls, with the
 * version after the links.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16, paddingBottom: 0, gap: 16 },
});
