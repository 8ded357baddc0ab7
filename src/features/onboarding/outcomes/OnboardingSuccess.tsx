/*
 * Closes the onboarding in two steps: first the tick is drawn under a neutral title, then the tick
 * shrinks and the news appears with its buttons. The activation status picks the news and whether
 * payments can start right away. A single timer drives the change, and both buttons leave by
 * switching to the app's stack, one of them going on to the rest of the KYC.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isL1Completed } from '#/features/activation/record/activationRecord';
import { useActivation } from '#/features/activation/record/useActivation';
import { isNewlyActivated } from '#/features/onboarding/isNewlyActivated';
import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { VectorAnimation } from '#/platform/motion/VectorAnimation';
import { DURATIONS } from '#/quarl/motion';
import { NightBackground } from '#/quarl/NightBackground';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useNavigationContext } from '#/routes/NavigationContext';
import { navigateOncePossible } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import tick from '#/shared/components/tick.json';

/** As long as the tick is drawn. */
const TICK_MS = 2200;

type News = { title: TextKey; subTitle: TextKey };

/**
 * Holds only the statuses with news of their own. Any other status finds nothing here and falls
 * back to OTHER_NEWS.
 */
const NEWS: { [Status in MerchantActivationStatusEnum]?: News } = {
  P2PM_ACTIVATED: {
    title: 'onboardingActivationSuccess.p2pmTitle',
    subTitle: 'onboardingActivationSuccess.p2pmSubTitle',
  },
  INSTANTLY_ACTIVATED: {
    title: 'onboardingActivationSuccess.instantActivatedTitle',
    subTitle: 'onboardingActivationSuccess.instantActivatedSubTitle',
  },
};

const OTHER_NEWS: News = {
  title: 'onboardingActivationSuccess.accountCreated',
  subTitle: 'onboardingActivationSuccess.accountCreatedNextStep',
};

/** Ends the guided onboarding: says what the account can do by now, and opens the app. */
export function OnboardingSuccess() {
  const { t } = useTranslation();
  const { setStack } = useNavigationContext();
  const { bottom } = useSafeAreaInsets();
  const { activationData } = useActivation();
  const status = activationData?.activation?.status;
  // True for the same two statuses that have an entry in NEWS, so the button to start taking
  // payments goes with those texts. A status added to one place needs a look at the other.
  const takesPayments = isNewlyActivated(status);
  const [isTickDrawn, setIsTickDrawn] = useState(false);
  // Undefined until the tick is drawn, which also keeps the subtitle and the buttons away. After
  // that it is always set: a missing status, or one without an entry such as a rejected one, gives
  // OTHER_NEWS.
  const news = isTickDrawn ? ((status && NEWS[status]) ?? OTHER_NEWS) : undefined;

  // Runs once, on mount, so a status that arrives later changes the words but doesn't start the
  // wait again.
  useEffect(() => {
    const timer = setTimeout(() => {
      // Applies to the next layout change only, so it has to come right before the state is set.
      // It fades in the news and eases the tick from 128 to 72 px.
      LayoutAnimation.configureNext(
        LayoutAnimation.create(DURATIONS.page, 'easeInEaseOut', 'opacity'),
      );
      setIsTickDrawn(true);
    }, TICK_MS);
    // Without this, leaving early would let the timer animate the layout of whichever screen comes
    // next.
    return () => clearTimeout(timer);
  }, []);

  // Leads to the first forms still open: bank and company details once the L1 part is complete,
  // the business overview before that or while there is no record.
  const completeKyc = () => {
    const tab = isL1Completed(activationData) ? 'bankAndCompanyDetails' : 'businessOverview';
    // The stack has to change first, since the tabs are opened within the app. The new stack isn't
    // there until React has rendered it, so the navigation waits until it is possible.
    setStack('app');
    navigateOncePossible(RouteNames.ACTIVATION_TABS, { tab });
  };

  // The news region is announced politely, so a screen reader also hears the title change after
  // the tick. With payments on, completing the KYC steps back to the lighter, second button;
  // otherwise it is the only one and the primary.
  return (
    <View flex={1}>
      <StatusBar barStyle="light-content" />
      <NightBackground glow="positive" leafWidth={480} />
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 24 }]}>
        <View style={styles.news} gap={2} aria-live="polite">
          <View style={news ? styles.smallTick : styles.tick}>
            <VectorAnimation animation={tick} />
          </View>
          <Text
            size="xlarge"
            weight="bold"
            color="light.900"
            align="center"
            accessibilityRole="header"
          >
            {t(news?.title ?? 'onboardingActivationSuccess.defaultTitle')}
          </Text>
          {news && (
            <Text size="large" color="light.900" align="center">
              {t(news.subTitle)}
            </Text>
          )}
        </View>
        {news && (
          <View gap={1}>
            {takesPayments && (
              <Button size="large" block onClick={() => setStack('app')}>
                {t('onboardingActivationSuccess.startAcceptPayment')}
              </Button>
            )}
            <Button
              variant={takesPayments ? 'tertiary' : 'primary'}
              variantColor={takesPayments ? 'light' : 'primary'}
              size="large"
              block
              onClick={completeKyc}
            >
              {t('activation.completeKYC')}
            </Button>
          </View>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The news takes the free height, which pushes the buttons to the bottom; on a small screen the
 * page scrolls instead.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 32, paddingHorizontal: 24, paddingTop: 24 },
  news: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: '20%' },
  tick: { width: 128, height: 128 },
  smallTick: { width: 72, height: 72 },
});
