/*
 * Draws a settings card whose button leads to the capture and refund page on the web dashboard.
 * The translated title is used twice, as the card's heading and in the options of the button's
 * handler, so the two can't differ. Nothing is fetched or changed here; the body is a fixed guide
 * with a picture.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { CAPTURE_AND_REFUND_URL } from '#/core/urls/urls';
import { DashboardGuide } from '#/features/settings/groups/DashboardGuide';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import { useTranslation } from '#/i18n/i18n';
import { Illustration } from '#/quarl/Illustration';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';

export function CaptureAndRefund() {
  const { t } = useTranslation();
  const title = t('paymentsAndRefundSettings.captureAndRefund');
  // The fee bearer card uses the same object name, so pageRedirectedFrom is what tells the presses
  // of the two cards apart.
  const handleGoToDashboard = useDashboardButton(AppScreenNames.PAYMENTS_AND_REFUNDS, {
    objectName: 'Go To Dashboard Button',
    properties: { pageRedirectedFrom: 'capture and refund' },
    path: CAPTURE_AND_REFUND_URL,
    title,
  });

  return (
    <LinkedCard
      testID={SettingCardsEnum.CAPTURE_AND_REFUND}
      title={title}
      button={{
        title: t('websiteAndAppDetails.goToDashBoard'),
        onClick: handleGoToDashboard,
        testID: 'go-to-payments-and-refunds-btn',
      }}
    >
      <DashboardGuide
        picture={<Illustration name="refund" width={80} />}
        section={t('paymentsAndRefundSettings.paymentsAndRefunds')}
        description={t('paymentsAndRefundSettings.paymentsAndRefundsDesc')}
      />
    </LinkedCard>
  );
}
