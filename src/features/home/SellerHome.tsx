import { View } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FeatureGate } from '#/core/gates/FeatureGate';
import { FloatingPlace } from '#/features/paymentLinks/list/FloatingPlace';
import { NewPaymentLinkButton } from '#/features/paymentLinks/list/NewPaymentLinkButton';
import { EPOSContent } from '#/features/paymentLinks/sellerHome/EPOSContent';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';
import { useWidgets } from './useWidgets';

/** What the home screen shows to people who only sell: no cards, but their shop's payment links. */
export function SellerHome() {
  const { navigate } = useAppNavigation();
  const { areLinksDisabled } = usePaymentLinkFlags('cache-and-network');
  // The seller's home shows no cards, but the measurement of the app's start ends with this answer.
  useWidgets();

  const navigateToCreatePaymentLink = () => {
    AnalyticsTracker.track({
      objectName: 'New Payment Link',
      actionName: 'Initiated',
      screen: AppScreenNames.HOME,
    });
    navigate(RouteNames.PAYMENT_LINK_CREATE);
  };

  return (
    <View style={{ flex: 1 }}>
      <EPOSContent areLinksDisabled={areLinksDisabled} />
      {!areLinksDisabled && (
        <FeatureGate feature="paymentLink.create">
          <FloatingPlace testID={testId('create-pl-button-container')}>
            <NewPaymentLinkButton
              onPress={navigateToCreatePaymentLink}
              testID={testId('create-pl-button')}
            />
          </FloatingPlace>
        </FeatureGate>
      )}
    </View>
  );
}
