import { skipToken, useQuery } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useCountry } from '#/core/country/CountryProvider';
import { Malaysia } from '#/core/country/countries';
import { useStorageString } from '#/core/store/storageHooks';
import { TwoFactorSetupBottomSheet } from '#/features/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/features/auth/stepUp/useTwoFactorAuth';
import { useSettingsAllowed } from '#/features/settings/groups/useSettingsAllowed';
import { SettlementsCycle } from '#/features/settlements/cycle/SettlementsCycle';
import { MERCHANT_DETAILS_QUERY } from '#/graphql/merchantDocuments';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/Header';
import { HelpWidget } from '#/shared/components/HelpWidget';
import { SafeAreaView } from '#/shared/components/SafeAreaView';
import { StatusBar } from '#/shared/components/StatusBar';
import { TouchableIcon } from '#/shared/components/TouchableIcon';
import { useHelpScroll } from '#/shared/components/useHelpScroll';
import { testId } from '#/shared/theme/testIds';
import { SettingsBankAccountDetails } from './SettingsBankAccountDetails';

const { BANK_ACCOUNT_AND_SETTLEMENTS, MY_ACCOUNT, SETTINGS_V2 } = AppScreenNames;

/** Where the merchant's money goes and when, as one group of the settings. */
export function BankAccountAndSettlements() {
  const { t } = useTranslation();
  const { goBack, replace } = useAppNavigation();
  const { activeCountry } = useCountry();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data, loading } = useQuery(
    MERCHANT_DETAILS_QUERY,
    merchantId ? { variables: { id: merchantId }, errorPolicy: 'all' as const } : skipToken,
  );
  const { isAllowed } = useSettingsAllowed();
  const { startTwoFactorAuth, twoFactorSetupBottomsheetProps } = useTwoFactorAuth();
  const { trackInitiatedEvent } = useSelfServeEvents(MY_ACCOUNT);
  const { onScroll, buttonExpanded } = useHelpScroll();

  const handleBack = () => {
    AnalyticsTracker.track({ objectName: 'Back', actionName: 'Clicked', screen: SETTINGS_V2 });
    goBack();
  };

  const handleChangeBankAccountPress = () => {
    AnalyticsTracker.track({
      objectName: 'Bank Account Update Edit',
      actionName: 'Clicked',
      screen: MY_ACCOUNT,
    });
    trackInitiatedEvent('Bank Account Updated');
    startTwoFactorAuth('BANK_ACCOUNT_UPDATE_V2', () => replace(RouteNames.BANK_ACCOUNT_UPDATE_V2));
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={t('settingsV2.bankAccountAndSettlementsHeader')}
        testID={testId('bank-account-header')}
        left={
          <TouchableIcon
            name={ChevronLeft}
            size="medium"
            fill="shade.960"
            accessibilityLabel="Back"
            onClick={handleBack}
            testID={testId('bank-header-back')}
          />
        }
      />
      <View flex={1} backgroundColor="background.600">
        <ScrollView
          onScroll={onScroll}
          scrollEventThrottle={200}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {activeCountry !== Malaysia.code && (
            <SettingsBankAccountDetails
              bank={data?.merchantById?.bank}
              isLoading={loading}
              onChange={handleChangeBankAccountPress}
            />
          )}
          {isAllowed('settlement') && <SettlementsCycle />}
        </ScrollView>
      </View>
      <HelpWidget screen={BANK_ACCOUNT_AND_SETTLEMENTS} expand={buttonExpanded} />
      <TwoFactorSetupBottomSheet {...twoFactorSetupBottomsheetProps} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  // The last card ends above the help button.
  cards: { gap: 8, paddingTop: 8, paddingBottom: 80 },
});
