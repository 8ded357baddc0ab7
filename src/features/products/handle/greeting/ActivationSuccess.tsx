/*
 * Shows a congratulation for three seconds and then navigates to the payment handle page, passing
 * on the params it was opened with. The countdown follows isInFront, so it runs just while this
 * screen is the one in front.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Illustration } from '#/quarl/Illustration';
import { NightBackground } from '#/quarl/NightBackground';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useIsInFront } from '#/routes/useIsInFront';
import { StatusBar } from '#/shared/components/pages/StatusBar';

const DURATION_MS = 3000;

/** Congratulates a merchant who may take payments from now on, and leads to the new link. */
export function ActivationSuccess() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { params } = useAppRoute<'ActivationSuccess'>();
  const isInFront = useIsInFront();

  // As an effect event it uses the params and navigate of the latest render, and a new params
  // object doesn't restart the countdown.
  const openHandle = useEffectEvent(() => navigate(RouteNames.PAYMENT_HANDLE, params));
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => openHandle(), DURATION_MS);
    // Runs when the screen loses the front or unmounts. Without it the timer would navigate away
    // from whatever the merchant has opened since; on return the full 3000 ms start again.
    return () => clearTimeout(timer);
  }, [isInFront]);

  return (
    <View flex={1}>
      <StatusBar barStyle="light-content" />
      <NightBackground glow="positive" leafWidth={480} />
      <View style={styles.page} gap={2}>
        <Illustration name="success" />
        <Text
          size="xxlarge"
          weight="bold"
          color="light.900"
          align="center"
          accessibilityRole="header"
        >
          {t('paymentHandle.accountActivated')}
        </Text>
        <Text size="xlarge" color="light.900" align="center">
          {t('paymentHandle.readyToShare')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingBottom: '15%',
  },
});
