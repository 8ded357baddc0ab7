/*
 * Explains in a bottom sheet why an account can't use a product, and offers one button. The
 * obstacle selects texts, picture and event names from a fixed table; the activation gate and the
 * signup campaign then settle what the button says and where it leads. A press is tracked and
 * closes the sheet, and it navigates only for an inactive account that this user may activate.
 */
import type { ComponentType } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useSignupDetails } from '#/features/activation/record/useSignupDetails';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { BottomSheet, BottomSheetBody, BottomSheetFooter } from '#/quarl/BottomSheet';
import { Button } from '#/quarl/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';
import { BusinessNotSupportedIcon } from './BusinessNotSupportedIcon';
import type { AccountObstacle } from './findObstacle';
import { InactiveAccountIcon } from './InactiveAccountIcon';

/**
 * What differs between obstacles, while the layout is shared. Texts are held as keys, so they are
 * translated when the sheet renders and not when the module loads.
 */
type Explanation = {
  screen: (typeof AppBottomSheetNames)[keyof typeof AppBottomSheetNames];
  Picture: ComponentType;
  title: TextKey;
  subtitle: TextKey;
  button: TextKey;
  buttonId: string;
  /** What the button is called in an event of its own. */
  buttonEvent?: string;
};

/**
 * The Record type makes the compiler ask for an entry when an obstacle is added. The first two
 * entries share a picture and a button id, so a test has to tell them apart by their texts.
 */
const EXPLANATIONS: Record<AccountObstacle, Explanation> = {
  inactiveAccount: {
    screen: AppBottomSheetNames.ACTIVATE_YOUR_ACCOUNT_BOTTOMSHEET,
    Picture: InactiveAccountIcon,
    title: 'inactiveAccountProductsBottomsheet.headerTitle',
    subtitle: 'inactiveAccountProductsBottomsheet.headerSubtitle',
    button: 'inactiveAccountProductsBottomsheet.addAccountDetailsButtonTitle',
    buttonId: 'open-account-details-button',
    buttonEvent: 'Add Account Details',
  },
  kycQualified: {
    screen: AppBottomSheetNames.KYC_QUALIFIED_ACCOUNT_BOTTOMSHEET,
    Picture: InactiveAccountIcon,
    title: 'kycQualifiedInactiveAccount.headerTitle',
    subtitle: 'kycQualifiedInactiveAccount.headerSubtitle',
    button: 'kycQualifiedInactiveAccount.buttonTitle',
    buttonId: 'open-account-details-button',
  },
  businessNotSupported: {
    screen: AppBottomSheetNames.BUSINESS_NOT_SUPPORTED_BOTTOMSHEET,
    Picture: BusinessNotSupportedIcon,
    title: 'businessNotSupportedBottomSheet.headerTitle',
    subtitle: 'businessNotSupportedBottomSheet.headerSubtitle',
    button: 'businessNotSupportedBottomSheet.buttonTitle',
    buttonId: 'okay-got-it-button',
    buttonEvent: 'Okay Got it Button',
  },
};

type AccountObstacleSheetProps = { obstacle: AccountObstacle; onClose: () => void };

/** Says why a product doesn't open, and leads on where the merchant can do something about it. */
export default function AccountObstacleSheet({ obstacle, onClose }: AccountObstacleSheetProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { signupCampaign } = useSignupDetails();
  const mayActivate = useFeatureGate('activationForm');
  // The rest object keeps title, subtitle and button, the keys that still need translating.
  const { screen, Picture, buttonId, buttonEvent, ...texts } = EXPLANATIONS[obstacle];
  // An inactive account seen by a user without the activation gate. Title and subtitle stay, but
  // the button borrows the kycQualified label, sends no event of its own and merely closes the
  // sheet.
  const isForOthers = obstacle === 'inactiveAccount' && !mayActivate;
  const button = isForOthers ? 'kycQualifiedInactiveAccount.buttonTitle' : texts.button;
  const title = t(texts.title);

  // Constantly visible, because ProductSheets mounts this component only while there is an
  // obstacle.
  useSheetView({ isVisible: true, screen, title });

  const handlePress = () => {
    // For businessNotSupported a press sends two events, "Okay Got it Button" and then "Bottom
    // Sheet CTA". For kycQualified, which has no buttonEvent, it sends just the second.
    if (buttonEvent && !isForOthers) {
      AnalyticsTracker.track({ objectName: buttonEvent, actionName: 'Clicked', screen });
    }
    // The label logged is the text the user saw, so it varies with the language.
    AnalyticsTracker.track({
      objectName: 'Bottom Sheet CTA',
      actionName: 'Clicked',
      screen,
      properties: { ctaLabel: t(button) },
    });
    // Closing comes before the return below, so the button also works for obstacles that lead
    // nowhere, and the sheet isn't left open over the next screen.
    onClose();
    if (obstacle !== 'inactiveAccount' || isForOthers) return;
    // Merchants of this campaign go on in the onboarding web view, while others, also those
    // without a campaign, land on the businessOverview tab.
    if (signupCampaign === 'EASY_ONBOARDING') navigate(RouteNames.ONBOARDING_WEBVIEW);
    else navigate(RouteNames.ACTIVATION_TABS, { tab: 'businessOverview' });
  };

  return (
    <BottomSheet isOpen onDismiss={onClose}>
      <BottomSheetBody>
        <View padding={[0, 3, 2]} gap={3}>
          <View alignItems="center">
            <Picture />
          </View>
          <View gap={0.5}>
            <Text size="xlarge" weight="bold" accessibilityRole="header">
              {title}
            </Text>
            <Text color="shade.960">{t(texts.subtitle)}</Text>
          </View>
        </View>
      </BottomSheetBody>
      <BottomSheetFooter>
        <Button size="large" isFullWidth onClick={handlePress} testID={testId(buttonId)}>
          {t(button)}
        </Button>
      </BottomSheetFooter>
    </BottomSheet>
  );
}
