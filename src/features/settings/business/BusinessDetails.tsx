/*
 * Shows the name, type and creation date of the merchant's business, with a button to the
 * dashboard page where they are changed. The record comes from the parent, and the card is drawn
 * even without it, so the way to the page stays open.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getFullDisplayDateFormat } from '#/core/formats/dates';
import { BUSINESS_DETAILS_URL } from '#/core/urls/urls';
import { ABSENT } from '#/features/settings/groups/absent';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';

export function BusinessDetails({ merchant }: { merchant: ActivationData | undefined }) {
  const { t } = useTranslation();
  // The empty object lets the destructuring succeed without a merchant or business; name and type
  // are then undefined.
  const { name, type } = merchant?.business ?? {};
  // The opened page has a title of its own, "Update Business Details" in the screen tests, unlike
  // the card's heading.
  const openDetails = useDashboardButton(AppScreenNames.BUSINESS_DETAILS_AND_GST_SETTINGS, {
    objectName: 'Update Business Details Button',
    path: BUSINESS_DETAILS_URL,
    title: t('settingsV2.businessDetails'),
  });

  // The rows use || rather than ??, so an empty string shows as ABSENT just as a missing value
  // does.
  return (
    <LinkedCard
      title={t('businessDetailsAndGstSettings.businessDetails')}
      testID="business-details-card"
      button={{
        title: t('businessDetailsAndGstSettings.businessDetailsButtonText'),
        onClick: openDetails,
        testID: 'update-business-details-button',
      }}
    >
      <SettingsItemCard.ListItem
        title={t('businessDetailsAndGstSettings.businessName')}
        value={name?.value || ABSENT}
      />
      <SettingsItemCard.ListItem
        title={t('businessDetailsAndGstSettings.businessType')}
        value={type?.value || ABSENT}
      />
      <SettingsItemCard.ListItem
        title={t('businessDetailsAndGstSettings.businessDate')}
        value={getFullDisplayDateFormat(merchant?.createdAt ?? '') || ABSENT}
        showDivider={false}
      />
    </LinkedCard>
  );
}
