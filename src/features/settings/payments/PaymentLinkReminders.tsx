/*
 * Draws a settings card that points to the payment link reminders page on the dashboard. Its body
 * is a fixed guide, so it has no loading or empty state. One translated title serves as the
 * heading and goes with the URL to the button's handler.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { PL_REMINDERS_URL } from '#/core/urls/urls';
import { DashboardGuide } from '#/features/settings/groups/DashboardGuide';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import { useTranslation } from '#/i18n/i18n';
import { Illustration } from '#/quarl/Illustration';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';

export function PaymentLinkReminders() {
  const { t } = useTranslation();
  const title = t('paymentsAndRefundSettings.paymentLinkReminders');
  // This object name differs from the one that the fee bearer and capture and refund cards share,
  // so no pageRedirectedFrom is sent to tell it from them.
  const handleGoToDashboard = useDashboardButton(AppScreenNames.PAYMENTS_AND_REFUNDS, {
    objectName: 'Payment Link Reminder Button',
    path: PL_REMINDERS_URL,
    title,
  });

  return (
    <LinkedCard
      testID={SettingCardsEnum.PL_REMINDERS}
      title={title}
      button={{
        title: t('websiteAndAppDetails.goToDashBoard'),
        onClick: handleGoToDashboard,
        testID: 'go-to-dashboard-btn',
      }}
    >
      <DashboardGuide
        picture={<Illustration name="refund" width={80} />}
        section={t('paymentsAndRefundSettings.plRemindersText')}
        description={t('paymentsAndRefundSettings.paymentsAndRefundsDesc')}
      />
    </LinkedCard>
  );
}
