import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useUserRole } from '#/core/gates/useUserRole';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';
import { FloatingPlace } from './FloatingPlace';
import { NewPaymentLinkButton } from './NewPaymentLinkButton';
import { trackPaymentLinks } from './trackPaymentLinks';

/** Starts a new link from the list, for those who may; the seller app's home has its own button. */
export function FloatingNewLinkButton({ isVisible }: { isVisible: boolean }) {
  const { navigate } = useAppNavigation();
  const { role } = useUserRole();
  const mayCreate = useFeatureGate('paymentLink.create');
  const { areLinksDisabled } = usePaymentLinkFlags();

  if (areLinksDisabled || !mayCreate || role === 'SELLER_APP') return null;

  const handlePress = () => {
    trackPaymentLinks('New Payment Link', 'Initiated');
    navigate(RouteNames.PAYMENT_LINK_CREATE);
  };

  return (
    <FloatingPlace isVisible={isVisible} testID={testId('create-pl-button-container-logs')}>
      <NewPaymentLinkButton onPress={handlePress} testID={testId('create-pl-button-logs')} />
    </FloatingPlace>
  );
}
