/*
 * Explains the test in two steps and leads into it; the page keeps no state and asks for no data.
 * The way forward opens the amount screen in test mode, and the close button reports a click and
 * goes back without a question. Only the middle part scrolls, so header and button stay in view on
 * a small phone.
 */
import type { ReactNode } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { Close } from '#/quarl/icons/Close';
import { Refund } from '#/quarl/icons/Refund';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { Header } from '#/shared/components/headers/Header';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { NfcReaderIcon } from './NfcReaderIcon';
import { TapOnGlassSetupIllustration } from './TapOnGlassSetupIllustration';

/** Prepares the merchant for finding out where the phone reads cards. */
export function TapOnGlassSetup() {
  const { t } = useTranslation();
  const { goBack, navigate } = useAppNavigation();

  // Wired to the close button alone; leaving by the system's own back gesture doesn't pass through
  // here and sends no such event. The event goes out before the page is left.
  const handleClose = () => {
    AnalyticsTracker.track({
      objectName: 'Back',
      actionName: 'Clicked',
      screen: AppScreenNames.TAP_ON_GLASS_SETUP,
    });
    goBack();
  };

  // The waves are drawn at twice their usual height here: 20 high and, at a ratio of 0.8, 16 wide.
  // The button names the test mode outright, though the next screen would also fall back to it, so
  // this entry doesn't hang on that default.
  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <Header
        title={t('tapOnGlass.setupScreenHeaderText')}
        right={
          <View padding={[0, 1]}>
            <TouchableIcon
              name={Close}
              size="medium"
              fill="shade.900"
              accessibilityLabel="Close"
              onClick={handleClose}
            />
          </View>
        }
      />
      <PageScrollView>
        <View gap={3} padding={3}>
          <View alignItems="center" padding={[2, 0]}>
            <TapOnGlassSetupIllustration />
          </View>
          <Text size="xlarge" weight="bold">
            {t('tapOnGlass.setupScreenTitle')}
          </Text>
          <Step icon={<NfcReaderIcon height={20} />}>
            <Text weight="bold">{t('tapOnGlass.setupScreenDescription1')}</Text>
            <Text size="small" color="shade.960">
              {t('tapOnGlass.setupScreenDescription2')}
            </Text>
          </Step>
          <Step icon={<Refund fill="shade.970" />}>
            <Text weight="bold">{t('tapOnGlass.setupScreenDescription3')}</Text>
          </Step>
        </View>
      </PageScrollView>
      <ScreenFooter>
        <Button
          size="large"
          block
          onClick={() => navigate(RouteNames.TAP_ON_GLASS_PAYMENT_CREATE, { isTestPayment: true })}
        >
          {t('tapOnGlass.setupScreenButtonText')}
        </Button>
      </ScreenFooter>
    </SafeAreaView>
  );
}

/**
 * The icon's column has a fixed width, so the texts of all steps start at the same line however
 * wide their icons are. The text takes the remaining width and wraps there instead of running off
 * the screen.
 */
function Step({ icon, children }: { icon: ReactNode; children: ReactNode }) {
  return (
    <View flexDirection="row" gap={2}>
      <View width={3} alignItems="center">
        {icon}
      </View>
      <View flex={1} gap={0.5}>
        {children}
      </View>
    </View>
  );
}
