import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import type { ActivationData, MerchantEscalations } from '#/graphql/ActivationData';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { IconButton } from '#/quarl/IconButton';
import { MoreVerticalIcon } from '#/quarl/icons/MoreVertical';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { DarkBackgroundContainer } from '#/shared/components/pages/DarkBackgroundContainer';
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

/** Home's header: the shop's name and balance, and the ways to the search and the settings. */
export function Header({ activationData, merchantEscalationData, userRole }: HeaderProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const isSeller = userRole === 'SELLER_APP';

  const handleMoreMenuClick = () => {
    AnalyticsTracker.track({
      objectName: 'More Menu',
      actionName: 'Clicked',
      screen: AppScreenNames.HOME,
    });
    const hasGroups = RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_SETTINGS_V2);
    navigate(hasGroups ? RouteNames.SETTINGS_V2 : RouteNames.SETTINGS);
  };

  return (
    <DarkBackgroundContainer
      flexDirection="row"
      alignItems="center"
      minHeight={10.5}
      padding={[1.5, 0, 1.5, 2]}
      testID={testId('home-screen-header')}
    >
      {!isSeller && <ShopLogo activationData={activationData} />}
      {/* The search button has room to spare on its left, which a long balance needs. */}
      <View flex={1} margin={isSeller ? 0 : [0, -1, 0, 1.5]}>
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
