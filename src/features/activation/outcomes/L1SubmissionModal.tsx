/*
 * Maps the outcome of the first half of the form to one of four dialogs, and turns each answer
 * into an event and a move. At most one dialog is visible, since each compares the same outcome
 * with a different value, and null hides them all. The outcome belongs to the caller, so every
 * answer calls onClose to clear it. From there the merchant goes to the top of the stack, to the
 * bank and company tab, or to support in a web view.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { SUPPORT_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { trackOnForm } from '#/features/activation/formEvents';
import { useTranslation } from '#/i18n/i18n';
import { popToTop } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { BusinessNotSupportedModal } from './BusinessNotSupportedModal';
import { KycUnderReviewModal } from './KycUnderReviewModal';
import type { L1Outcome } from './l1Outcome';
import { PaymentsEnabledModal } from './PaymentsEnabledModal';
import { SubmitKycDetailsModal } from './SubmitKycDetailsModal';

/**
 * Spread into the click event and passed as it is to the close event, so that both carry the same
 * label and tab.
 */
const UNSUPPORTED = { popUpLabel: 'Business Not Supported Pop Up', tab: 'Contact Details' };
const UNDER_REVIEW = 'Reviewing your KYC Details Pop Up';
const MORE_DETAILS = 'Few More Details Required Pop Up';
const CONGRATULATION = 'Congrats! You can start accepting payments Pop Up';

type L1SubmissionModalProps = {
  outcome: L1Outcome | null;
  onClose: () => void;
  showBankAndCompanyDetailTab: () => void;
};

/** Says what has come of the first half of the form, and leads on from there. */
export function L1SubmissionModal(props: L1SubmissionModalProps) {
  const { outcome, onClose, showBankAndCompanyDetailTab } = props;
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const dashboardUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.MERCHANT_DASHBOARD);
  const { trackModalClicked, trackModalClosed } = useModalEvents(AppScreenNames.ACTIVATION_FORM);

  // Leaving the screen does not reset the caller's outcome, so it is cleared first; otherwise the
  // dialog would still count as visible.
  const goHome = () => {
    onClose();
    popToTop();
  };

  // Keeps the merchant on the form, unlike goHome, and reports the L2 form as begun. The location
  // names the dialog that led here, MORE_DETAILS or CONGRATULATION, so the two ways in can be told
  // apart.
  const completeKyc = (ctaLocation: string, ctaLabel: string) => {
    onClose();
    showBankAndCompanyDetailTab();
    trackOnForm('L2 Form', 'Initiated', { ctaLocation, ctaLabel });
  };

  return (
    <>
      <BusinessNotSupportedModal
        visible={outcome === 'businessNotSupported'}
        handleContactSupport={() => {
          trackModalClicked({ ...UNSUPPORTED, ctaLabel: 'Contact Support' });
          onClose();
          // The base URL and SUPPORT_URL are joined as they are, with no separator put between
          // them.
          navigate(RouteNames.WEBVIEW, {
            url: `${dashboardUrl}${SUPPORT_URL}`,
            title: t('common.kestraneDashboard'),
            from: AppScreenNames.ACTIVATION_FORM,
          });
        }}
        onClose={() => {
          trackModalClosed(UNSUPPORTED);
          goHome();
        }}
      />
      <KycUnderReviewModal
        visible={outcome === 'kycUnderReview'}
        handleClose={() => {
          trackOnForm(UNDER_REVIEW, 'Closed', { popUpLabel: UNDER_REVIEW });
          goHome();
        }}
      />
      <SubmitKycDetailsModal
        visible={outcome === 'submitKycDetails'}
        handleCompleteKyc={() => {
          trackModalClicked({ popUpLabel: MORE_DETAILS, ctaLabel: 'Complete KYC' });
          completeKyc(MORE_DETAILS, 'Complete Account Activation');
        }}
        onClose={() => {
          trackOnForm(MORE_DETAILS, 'Closed', { popUpLabel: MORE_DETAILS });
          goHome();
        }}
      />
      <PaymentsEnabledModal
        visible={outcome === 'paymentsEnabled'}
        handleAcceptPayments={() => {
          trackModalClicked({ ctaLocation: CONGRATULATION, ctaLabel: 'Start Accepting Payments' });
          goHome();
        }}
        handleCompleteKyc={() => {
          trackModalClicked({ ctaLocation: CONGRATULATION, ctaLabel: 'Complete KYC' });
          completeKyc(CONGRATULATION, 'Complete KYC');
        }}
      />
    </>
  );
}
