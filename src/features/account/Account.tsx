/*
 * Shows the signed-in user's and the merchant's facts and starts the changes of e-mail, bank
 * account and GSTIN. The name, e-mail and merchant id come from `useUserDetails`; the id then
 * unlocks the merchant query, whose answer feeds the role, the merchant's facts and the bank
 * account. Each change goes through the second factor first, and its form opens from the callback
 * handed over there. Role, country, a feature gate and a remote switch decide which sections and
 * buttons appear.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useCountry } from '#/core/country/CountryProvider';
import { India, Malaysia } from '#/core/country/countries';
import { capitalize } from '#/core/formats/text';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useUserDetails } from '#/core/user/useUserDetails';
import { TwoFactorSetupBottomSheet } from '#/features/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/features/auth/stepUp/useTwoFactorAuth';
import { AddFunds } from '#/features/funds/AddFunds';
import { MERCHANT_DETAILS_QUERY } from '#/graphql/merchantDocuments';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Section } from '#/shared/components/detailsView/Section';
import { Header } from '#/shared/components/headers/Header';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';
import { AccountFact } from './AccountFact';
import { BankAccountDetailsV1 } from './bankAccount/BankAccountDetailsV1';
import { BankAccountDetailsV2 } from './bankAccount/BankAccountDetailsV2';
import { GstinDetails } from './GstinDetails';
import { MerchantFacts } from './MerchantFacts';
import { SettlementSchedule } from './SettlementSchedule';

const screen = AppScreenNames.MY_ACCOUNT;

const track = createTracker(screen);

/** What the company knows of the merchant, and where the owner has it changed. */
export function Account() {
  const { t } = useTranslation();
  const { goBack, replace } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { activeCountry } = useCountry();
  const { userName, userEmail, merchantId } = useUserDetails();
  // Skipped until the merchant's id is known. With the policy 'all', an answer that has errors in
  // some fields still delivers the others, so one failing field doesn't empty the whole page.
  const { data, loading } = useQuery(
    MERCHANT_DETAILS_QUERY,
    merchantId ? { variables: { id: merchantId }, errorPolicy: 'all' as const } : skipToken,
  );
  const maySeeBalance = useFeatureGate('settings.settlementBalance');
  // Read once for both the section shown and the form opened, so that the two always belong to the
  // same version.
  const hasPennyTest = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_BANK_ACCOUNT_UPDATE_V2);
  const { startTwoFactorAuth, twoFactorSetupBottomsheetProps } = useTwoFactorAuth();
  const { trackInitiatedEvent } = useSelfServeEvents(screen);

  const BankAccountDetails = hasPennyTest ? BankAccountDetailsV2 : BankAccountDetailsV1;
  const merchant = data?.merchantById ?? undefined;
  // '...' means not known yet and '-' means that no value came. A skipped query isn't loading, so
  // without the check of the id the page would show '-' before it had asked. An id with a failed
  // query gives '-'.
  const placeholder = !merchantId || loading ? '...' : '-';
  // '-' is what `useUserDetails` returns for an absent e-mail, and the two strings have to stay
  // the same. An e-mail still shown as '...' passes, so the button depends on the role alone until
  // the address is known. While the merchant is loading, or if it failed, there is no role and no
  // button.
  const mayChangeEmail = merchant?.role === 'OWNER' && userEmail !== '-';

  const handleBack = () => {
    track('Back', 'Clicked');
    goBack();
  };

  // The events after the call record the press itself; they don't wait for the second factor, so
  // they also count users who give up there.
  const changeEmail = () => {
    startTwoFactorAuth('EMAIL_UPDATE', () => replace(RouteNames.EMAIL_UPDATE));
    track('Change Login Email', 'Clicked');
    trackInitiatedEvent('Login Details Updated');
  };

  const changeBankAccount = () => {
    track('Bank Account Update Edit', 'Clicked');
    trackInitiatedEvent('Bank Account Updated');
    // The same key names the purpose of the second factor and the route, so a new version needs an
    // entry under both. With the switch on, 'BANK_ACCOUNT_UPDATE_V2' is confirmed and
    // `RouteNames.BANK_ACCOUNT_UPDATE_V2` opened.
    const change = hasPennyTest ? 'BANK_ACCOUNT_UPDATE_V2' : 'BANK_ACCOUNT_UPDATE';
    startTwoFactorAuth(change, () => replace(RouteNames[change]));
  };

  // Reaches the page only through `GstinDetails`, which is rendered for India alone.
  const changeGstin = () => {
    startTwoFactorAuth('GSTIN_UPDATE', () => replace(RouteNames.GSTIN_UPDATE));
    trackInitiatedEvent('GST Updated');
  };

  // `AddFunds` is rendered for everyone and told whether the balance may be seen, while the
  // settlement schedule is left out altogether without that right. The bottom inset is added to
  // the list's padding, so an inset of 34 gives 42 and the last row can scroll clear of the
  // screen's edge. The sheet for setting up a second factor stands outside the scroll view, since
  // it belongs to all three changes.
  return (
    <SafeAreaView color="background.200">
      <StatusBar />
      <Header
        title={t('account.headerTitle')}
        testID={testId('account-header')}
        onBack={handleBack}
        backTestID={testId('header-back')}
      />
      <View flex={1} backgroundColor="background.400">
        <PageScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 8 + bottom }}
          testID={testId('account-content')}
        >
          <AddFunds settlementBalanceVisible={maySeeBalance} />
          {maySeeBalance && <SettlementSchedule />}
          <Section.Header>{t('account.userDetailsHeader')}</Section.Header>
          <Section.List>
            <AccountFact title={t('account.userName')}>{userName}</AccountFact>
            <AccountFact
              title={t('account.loginEmail')}
              action={
                mayChangeEmail && (
                  <Button
                    variant="tertiary"
                    size="xsmall"
                    onClick={changeEmail}
                    testID={testId('change-email-cta')}
                  >
                    {t('account.changeCTALabel')}
                  </Button>
                )
              }
            >
              {userEmail}
            </AccountFact>
            <AccountFact title={t('account.role')}>
              {merchant?.role ? capitalize(merchant.role) : placeholder}
            </AccountFact>
          </Section.List>
          <MerchantFacts merchant={merchant} placeholder={placeholder} />
          <BankAccountDetails
            bank={merchant?.bank}
            // The form asks for an IFSC, which only Indian banks have.
            onChange={activeCountry === Malaysia.code ? undefined : changeBankAccount}
          />
          {activeCountry === India.code && <GstinDetails onChange={changeGstin} />}
        </PageScrollView>
      </View>
      <TwoFactorSetupBottomSheet {...twoFactorSetupBottomsheetProps} />
    </SafeAreaView>
  );
}
