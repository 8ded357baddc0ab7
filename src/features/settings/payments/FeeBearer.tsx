/*
 * Presents the two choices of who pays the fee, without reading or showing which one is in force.
 * The card's button and both rows share one handler, so a press on any of the three opens the same
 * dashboard page and reports the same event.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FEE_BEARER_URL } from '#/core/urls/urls';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/icons/Link';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';

/** Explains who can pay the company's fee, which merchants set on the web dashboard. */
export function FeeBearer() {
  const { t } = useTranslation();
  const title = t('paymentsAndRefundSettings.feeBearer');
  // The object name is shared with the capture and refund card, so pageRedirectedFrom says which
  // card was pressed. Rows and button can't be told apart in the events: the screen test expects
  // the same entry for both.
  const handleGoToDashboard = useDashboardButton(AppScreenNames.PAYMENTS_AND_REFUNDS, {
    objectName: 'Go To Dashboard Button',
    properties: { pageRedirectedFrom: 'fee bearer' },
    path: FEE_BEARER_URL,
    title,
  });

  return (
    <LinkedCard
      testID={SettingCardsEnum.FEE_BEARER}
      title={title}
      subTitle={t('paymentsAndRefundSettings.feeBearerDesc')}
      button={{
        title: t('websiteAndAppDetails.goToDashBoard'),
        onClick: handleGoToDashboard,
        testID: 'fee-bearer-button',
      }}
    >
      <SettingsItemCard.ListItemWithIcon
        title={t('paymentsAndRefundSettings.payFee')}
        description={t('paymentsAndRefundSettings.payFeeDesc')}
        icon={Link}
        onPress={handleGoToDashboard}
      />
      <SettingsItemCard.ListItemWithIcon
        title={t('paymentsAndRefundSettings.chargeTheCustomer')}
        description={t('paymentsAndRefundSettings.chargeTheCustomerDesc')}
        icon={Link}
        onPress={handleGoToDashboard}
        showDivider={false}
      />
    </LinkedCard>
  );
}
