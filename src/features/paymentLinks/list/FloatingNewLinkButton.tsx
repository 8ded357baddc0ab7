import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useUserRole } from '#/core/gates/useUserRole';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { DURATIONS, travel } from '#/quarl/motion';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';
import { NewPaymentLinkButton } from './NewPaymentLinkButton';
import { trackPaymentLinks } from './trackPaymentLinks';

const BEYOND_THE_EDGE = 200;

/** Starts a new link from the list, for those who may; the seller app's home has its own button. */
export function FloatingNewLinkButton({ isVisible }: { isVisible: boolean }) {
  const { navigate } = useAppNavigation();
  const { role } = useUserRole();
  const mayCreate = useFeatureGate('paymentLink.create');
  const { areLinksDisabled } = usePaymentLinkFlags();
  const [shift] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const to = isVisible ? 0 : BEYOND_THE_EDGE;
    travel(shift, { to, duration: DURATIONS.page, isLeaving: !isVisible }).start();
  }, [isVisible, shift]);

  if (areLinksDisabled || !mayCreate || role === 'SELLER_APP') return null;

  const handlePress = () => {
    trackPaymentLinks('New Payment Link', 'Initiated');
    navigate(RouteNames.PAYMENT_LINK_CREATE);
  };

  return (
    <Animated.View
      style={[styles.container, { transform: [{ translateY: shift }] }]}
      testID={testId('create-pl-button-container-logs')}
    >
      <NewPaymentLinkButton onPress={handlePress} testID={testId('create-pl-button-logs')} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', bottom: 40, alignSelf: 'center' },
});
