/*
 * Shows the merchant's GSTIN beside the company's own, with a banner about the latest request and
 * a button to change the number. The status of that request drives the card: it picks the banner,
 * hides the button during a review, and decides whether the button starts a change or answers a
 * reviewer's question. Either way leads through two-factor authentication first.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useGstinUpdate } from '#/features/accountUpdates/gstin/useGstinUpdate';
import { TwoFactorSetupBottomSheet } from '#/features/auth/stepUp/TwoFactorSetupBottomSheet';
import { useTwoFactorAuth } from '#/features/auth/stepUp/useTwoFactorAuth';
import { ABSENT } from '#/features/settings/groups/absent';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useTrackButton } from '#/features/settings/groups/useTrackButton';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { GstBanner } from './GstBanner';

/** The tax numbers on the company's invoices to the merchant, and the way to change the merchant's. */
export function Gst() {
  const { t } = useTranslation();
  const { replace } = useAppNavigation();
  const { gstin, gstinStatus, gstinStatusLoading, rejectionMessage } = useGstinUpdate();
  const mayChange = useFeatureGate('gstinUpdate');
  const { startTwoFactorAuth, twoFactorSetupBottomsheetProps } = useTwoFactorAuth();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.SETTINGS_V2);
  const trackButton = useTrackButton(AppScreenNames.BUSINESS_DETAILS_AND_GST_SETTINGS);

  // An open question changes three things together: the button's title, the route behind it and
  // the name of the tracked event.
  const isQuestionOpen = gstinStatus === 'NEEDS_CLARIFICATION';
  // A rejected or verified request leaves the button in place, and so does an unknown status; the
  // disabled flag below covers the time while the status loads.
  const canChange = mayChange && gstinStatus !== 'UNDER_REVIEW';

  const handlePress = () => {
    trackInitiatedEvent('GST Update');
    // The route opens in the callback, once the second factor has been passed. It follows the
    // status from the render in which the button was pressed, so a status that changes meanwhile
    // doesn't redirect the user.
    startTwoFactorAuth('GSTIN_UPDATE', () =>
      replace(
        isQuestionOpen ? RouteNames.GSTIN_UPDATE_NEEDS_CLARIFICATION : RouteNames.GSTIN_UPDATE,
      ),
    );
    // Runs without waiting for the callback above, so these events count presses, not finished
    // updates.
    trackInitiatedEvent('GST Updated');
    trackButton(isQuestionOpen ? 'Complete Verification GST Button' : 'Change Details GST Button');
  };

  // The setup sheet stands beside the card rather than in it, so it stays mounted whether or not
  // the card has a button.
  return (
    <>
      <LinkedCard
        title={t('businessDetailsAndGstSettings.gst')}
        testID="gst-settings-card"
        button={
          canChange
            ? {
                title: isQuestionOpen
                  ? t('account.completeVerification')
                  : t('businessDetailsAndGstSettings.gstButtonText'),
                onClick: handlePress,
                // A request may turn out to be under review, or to wait for an answer.
                disabled: gstinStatusLoading,
                testID: 'change-gst-details-button',
              }
            : undefined
        }
      >
        <GstBanner status={gstinStatus} rejectionMessage={rejectionMessage} />
        <SettingsItemCard.ListItem
          title={t('businessDetailsAndGstSettings.yourGstNumber')}
          value={gstin || ABSENT}
        />
        <SettingsItemCard.ListItem
          title={t('businessDetailsAndGstSettings.kestraneGstNumber')}
          value={buildConfig.KESTRANE_GST_NUMBER}
          showDivider={false}
        />
      </LinkedCard>
      <TwoFactorSetupBottomSheet {...twoFactorSetupBottomsheetProps} />
    </>
  );
}
