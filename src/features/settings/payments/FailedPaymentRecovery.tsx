/*
 * Draws a card that describes the recovery of failed payments and sends the merchant to its
 * dashboard page to get started. The card has no children: the subtitle, the button and the note
 * on charges are all passed as props. The title is shared between the heading and the button's
 * handler.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FAILED_PAYMENT_RECOVERY_URL } from '#/core/urls/urls';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import { useTranslation } from '#/i18n/i18n';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';

export function FailedPaymentRecovery() {
  const { t } = useTranslation();
  const title = t('paymentsAndRefundSettings.failedPaymentRecovery');
  const handleGoToDashboard = useDashboardButton(AppScreenNames.PAYMENTS_AND_REFUNDS, {
    objectName: 'Get Started Button',
    path: FAILED_PAYMENT_RECOVERY_URL,
    title,
  });

  return (
    <LinkedCard
      testID={SettingCardsEnum.FAILED_PAYMENT}
      title={title}
      subTitle={t('paymentsAndRefundSettings.failedPaymentDesc')}
      button={{
        title: t('paymentsAndRefundSettings.getStartedButton'),
        onClick: handleGoToDashboard,
        testID: 'get-started-btn',
      }}
      note={t('paymentsAndRefundSettings.chargesApply')}
    />
  );
}
