import { useQuery } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteSwitch } from '#/core/remoteConfig/useRemoteSwitch';
import { MERCHANT_REFERRAL_QUERY } from '#/features/home/referral/documents';
import { useGatewayParams } from '#/features/products/gateway/useGatewayParams';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { IconButton } from '#/quarl/IconButton';
import { MoreVerticalIcon } from '#/quarl/icons/MoreVertical';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { DarkBackgroundContainer } from '#/shared/components/DarkBackgroundContainer';
import type { ActivationData, MerchantEscalations } from '#/shared/homeWidgets/HomeWidgetProps';
import { testId } from '#/shared/theme/testIds';
import { SearchButton } from './SearchButton';
import { ShopLogo } from './ShopLogo';
import { ShopSummary } from './ShopSummary';

export type HeaderProps = {
  /** Missing until it has loaded. */
  activationData?: ActivationData;
  /** Only for merchants whose activation sets a limit. */
  merchantEscalationData?: MerchantEscalations;
  userRole: UserRolePaymentsEnum;
};

/** The settings and the offer itself find the answer in the cache. */
function useReferralAhead() {
  const isOn = useRemoteSwitch(RemoteConfigKeys.FEATURE_ENABLE_M2M_REFERRAL);
  const isAllowed = useFeatureGate('m2mReferral');
  useQuery(MERCHANT_REFERRAL_QUERY, {
    skip: !isOn || !isAllowed,
    fetchPolicy: 'cache-and-network',
  });
}

/** Whose shop this is, what it has earned, and the ways to all that Home doesn't show. */
export function Header({ activationData, merchantEscalationData, userRole }: HeaderProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const assistNavigationParams = useGatewayParams();
  const isSeller = userRole === 'SELLER_APP';
  useReferralAhead();

  const handleMoreMenuClick = () => {
    AnalyticsTracker.track({
      objectName: 'More Menu',
      actionName: 'Clicked',
      screen: AppScreenNames.HOME,
    });
    if (RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_SETTINGS_V2)) {
      navigate(RouteNames.SETTINGS_V2);
    } else {
      navigate(RouteNames.SETTINGS, { assistNavigationParams });
    }
  };

  return (
    <DarkBackgroundContainer
      flexDirection="row"
      alignItems="center"
      minHeight={10.5}
      padding={[1.5, 0.5, 1.5, 2]}
      testID={testId('home-screen-header')}
    >
      {!isSeller && <ShopLogo activationData={activationData} />}
      <View flex={1} margin={isSeller ? 0 : [0, 0, 0, 1.5]}>
        {isSeller ? (
          <Text size="large" weight="bold" color="white.900" accessibilityRole="header">
            {t('home.yourPaymentLinks')}
          </Text>
        ) : (
          <ShopSummary
            activationData={activationData}
            merchantEscalationData={merchantEscalationData}
          />
        )}
      </View>
      {!isSeller && <SearchButton />}
      <IconButton
        icon={MoreVerticalIcon}
        size="large"
        contrast="high"
        accessibilityLabel="Settings"
        onClick={handleMoreMenuClick}
        testID={testId('open-settings-button')}
      />
    </DarkBackgroundContainer>
  );
}
