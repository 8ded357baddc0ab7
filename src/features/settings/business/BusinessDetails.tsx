import { useTranslation } from 'react-i18next';
import { getFullDisplayDateFormat } from '#/core/formats/dates';
import { BUSINESS_DETAILS_URL } from '#/core/urls/urls';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import type { ActivationData } from '#/shared/homeWidgets/HomeWidgetProps';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { useDashboardButton } from './useDashboardButton';

const ABSENT = '--';

export function BusinessDetails({ merchant }: { merchant: ActivationData | undefined }) {
  const { t } = useTranslation();
  const { name, type } = merchant?.business ?? {};
  const openDetails = useDashboardButton(
    'Update Business Details Button',
    BUSINESS_DETAILS_URL,
    t('settingsV2.businessDetails'),
  );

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
      />
    </LinkedCard>
  );
}
