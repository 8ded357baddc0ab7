/*
 * Layers the preview's drawings into one page with a button that goes back, and reports that the
 * page was displayed. The route's params feed only the report, and the drawings receive none of
 * them. Background and header are hidden from screen readers, while the card is announced as one
 * labelled picture.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';
import { PreviewBackground } from './PreviewBackground';
import { PreviewCard, PreviewHeader } from './PreviewPictures';

/** Shows what customers see who follow the link; the picture is the same for every shop. */
export function PaymentHandlePreview() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { params } = useAppRoute<'PaymentHandlePreview'>();
  const { paymentHandleSlug, screen } = params ?? {};

  // Here screen is the place that the preview was opened from, such as Home or the introduction's
  // sheet, and not the preview itself.
  useEffect(() => {
    AnalyticsTracker.track({
      objectName: 'PH Preview',
      actionName: 'Displayed',
      screen,
      properties: { paymentHandle: paymentHandleSlug },
    });
  }, [paymentHandleSlug, screen]);

  return (
    <SafeAreaView color="background.200">
      <StatusBar barStyle="dark-content" />
      <View style={styles.page}>
        <View style={styles.background} aria-hidden>
          <PreviewBackground />
        </View>
        <View style={styles.header} aria-hidden>
          <PreviewHeader />
        </View>
        <View style={styles.card} role="img" accessibilityLabel={t('paymentHandle.preview')}>
          <PreviewCard />
        </View>
        <View style={styles.button}>
          <Button
            variant="tertiary"
            variantColor="light"
            size="large"
            onClick={goBack}
            testID={testId('ph-preview-back')}
          >
            {t('paymentHandle.goBack')}
          </Button>
        </View>
      </View>
    </SafeAreaView>
  );
}

/**
 * The background is out of the flow and rendered first, so it lies behind the rest. Its ratio is
 * that of the drawing, 1440 / 3200 = 0.45: on a page 390 wide it is about 867 high, and the page
 * cuts off what reaches further.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  background: { position: 'absolute', top: 0, left: 0, width: '100%', aspectRatio: 0.45 },
  header: { width: '100%', height: 60 },
  card: { flex: 1, width: '90%', marginTop: 24 },
  button: { marginVertical: 32 },
});
