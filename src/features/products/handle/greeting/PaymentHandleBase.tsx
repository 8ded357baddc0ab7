/*
 * Lays out a full page around a handle: animation and titles above, the handle with its edit
 * button in the middle, an optional banner and two buttons below. The calling screen supplies
 * titles, icon and the effect of the two lower buttons, whereas editing and previewing are handled
 * here, each with a navigation and a click event. One slug from the props feeds the input, the
 * routes and the events, so that these agree.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useUserRole } from '#/core/gates/useUserRole';
import { PaymentHandleTextInput } from '#/features/products/handle/PaymentHandleTextInput';
import { useTranslation } from '#/i18n/i18n';
import { VectorAnimation } from '#/platform/motion/VectorAnimation';
import { ArrowRight } from '#/quarl/icons/ArrowRight';
import { NightBackground } from '#/quarl/NightBackground';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { ScreenFloor } from '#/shared/components/snackbar/ScreenFloor';
import { testId } from '#/shared/theme/testIds';
import { RollingBanner } from './RollingBanner';

/**
 * In px, the least space under the two buttons: a bottom inset of 34 gives 34, an inset of 0 gives
 * 24.
 */
const LEAST_BOTTOM_ROOM = 24;

interface PaymentHandleBaseProps {
  /** Without "@". */
  paymentHandleSlug: string;
  /**
   * Goes to the handle's input alone; the page's other buttons aren't disabled by it.
   */
  isLoading?: boolean;
  /** Plays on and on above the title. */
  icon: ComponentProps<typeof VectorAnimation>['animation'];
  /**
   * Expected in the merchant's language already, since it is shown as given, like the other texts
   * in these props.
   */
  header: string;
  subHeader: string;
  /**
   * Concerns the preview button alone; the edit button is there either way.
   */
  showPreviewButton: boolean;
  /** Whether to tell what payments cost. */
  showBanner: boolean;
  /**
   * The primary button comes second in the row, after the secondary one.
   */
  primaryButtonText: string;
  onPrimaryButtonPress: () => void;
  secondaryButtonText: string;
  onSecondaryButtonPress: () => void;
}

/** A page about the merchant's handle, with two ways to go on. */
export function PaymentHandleBase(props: PaymentHandleBaseProps) {
  const { paymentHandleSlug } = props;
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // The top inset goes into the padding of the scrolled content, not around the ScrollView, so
  // that content can scroll up under the status bar. An inset of 44 gives a padding of 60.
  const { top, bottom } = useSafeAreaInsets();
  const { merchantActivationStatus: activationStatus } = useUserRole();

  // The extra properties are spread first, so none of them can replace paymentHandle, which is the
  // slug on show.
  const trackPress = (objectName: string, properties?: object) =>
    AnalyticsTracker.track({
      objectName,
      actionName: 'Clicked',
      screen: AppScreenNames.PAYMENT_HANDLE_ONBOARDING,
      properties: { ...properties, paymentHandle: paymentHandleSlug },
    });

  const handleEdit = () => {
    // With an empty slug there is nothing to edit, so the page stays, but the press is tracked all
    // the same.
    if (paymentHandleSlug) navigate(RouteNames.PAYMENT_HANDLE_EDIT, { paymentHandleSlug });
    trackPress('PH Edit', { activationStatus });
  };

  const handlePreview = () => {
    // Sent along as a route param too, which lets the preview know where it was opened from.
    const screen = AppScreenNames.PAYMENT_HANDLE_ONBOARDING;
    navigate(RouteNames.PAYMENT_HANDLE_PREVIEW, { paymentHandleSlug, screen });
    trackPress('PH Preview');
  };

  return (
    <View flex={1} testID={testId('ph-base')}>
      <StatusBar barStyle="light-content" />
      <NightBackground leafWidth={480} />
      <ScrollView contentContainerStyle={[styles.page, { paddingTop: top + 16 }]}>
        <View style={styles.upper} gap={1}>
          <View width={6} height={6}>
            <VectorAnimation animation={props.icon} loops />
          </View>
          <Text size="xxlarge" weight="bold" color="light.900" accessibilityRole="header">
            {props.header}
          </Text>
          <Text size="large" color="light.900">
            {props.subHeader}
          </Text>
        </View>
        <View style={styles.middle} gap={2}>
          <PaymentHandleTextInput
            value={paymentHandleSlug}
            isLoading={props.isLoading}
            buttonText={t('paymentHandle.edit')}
            onClickButton={handleEdit}
          />
          {props.showPreviewButton && (
            <View alignItems="center" margin={[0, -1]}>
              <Button
                variant="tertiary"
                variantColor="light"
                size="small"
                icon={ArrowRight}
                iconAlign="right"
                onClick={handlePreview}
                testID={testId('ph-base-preview-button')}
              >
                {t('paymentHandle.previewHandle')}
              </Button>
            </View>
          )}
        </View>
        <View style={styles.lower} gap={2}>
          {props.showBanner && <RollingBanner />}
          <View
            flexDirection="row"
            gap={2}
            padding={[0, 0, `${Math.max(bottom, LEAST_BOTTOM_ROOM)}px`]}
          >
            <ScreenFloor />
            <View style={styles.choice}>
              <Button
                variant="secondary"
                variantColor="light"
                size="large"
                block
                onClick={props.onSecondaryButtonPress}
                testID={testId('ph-secondary-button')}
              >
                {props.secondaryButtonText}
              </Button>
            </View>
            <View style={styles.choice}>
              <Button
                size="large"
                block
                onClick={props.onPrimaryButtonPress}
                testID={testId('ph-primary-button')}
              >
                {props.primaryButtonText}
              </Button>
            </View>
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The page fills at least the window, and its three parts share the spare height as 3 : 2.5 : 2.5.
 * With 160 px to spare they grow by 60, 50 and 50. If the content is taller than the window,
 * nothing is left to share and the page scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 24, paddingHorizontal: 16 },
  upper: { flexGrow: 3, justifyContent: 'flex-end' },
  middle: { flexGrow: 2.5, justifyContent: 'center' },
  lower: { flexGrow: 2.5, justifyContent: 'flex-end' },
  // On narrow screens, halves would be too small for the longer label.
  choice: { flexGrow: 1, flexShrink: 1 },
});
