/*
 * Loads the contact details that the merchant gives to customers and shows them with a button to
 * the page where they are changed. The answer passes through readSupportDetails, which settles
 * what stands in for missing values. The button doesn't depend on the answer, so details can be
 * set even when loading them failed.
 */
import { useQuery } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { CUSTOMER_SUPPORT_URL } from '#/core/urls/urls';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import { useTranslation } from '#/i18n/i18n';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { MERCHANT_SUPPORT_DETAILS } from './documents';
import { readSupportDetails } from './readSupportDetails';

/** Where the merchant's own customers find help. */
export function CustomerSupport() {
  const { t } = useTranslation();
  // Cached details show at once, while a request still goes out to refresh them.
  const { data, loading } = useQuery(MERCHANT_SUPPORT_DETAILS, {
    fetchPolicy: 'cache-and-network',
  });
  // Before an answer, and after a failure, these are empty strings rather than dashes.
  const { phone, email, website } = readSupportDetails(data?.merchantSupportDetails);
  const openSupportDetails = useDashboardButton(AppScreenNames.BUSINESS_DETAILS_AND_GST_SETTINGS, {
    objectName: 'Add or Update Support Details Button',
    path: CUSTOMER_SUPPORT_URL,
    title: t('settingsV2.support'),
  });

  // The loading state is for the first load alone: during a refresh with data at hand, the old
  // details stay visible.
  return (
    <LinkedCard
      title={t('businessDetailsAndGstSettings.customerSupport')}
      isLoading={loading && !data}
      testID={SettingCardsEnum.CUSTOMER_SUPPORT}
      button={{
        title: t('businessDetailsAndGstSettings.customerSupportButtonText'),
        onClick: openSupportDetails,
        testID: 'update-customer-support-button',
      }}
    >
      <SettingsItemCard.ListItem
        title={t('businessDetailsAndGstSettings.phoneNumber')}
        value={phone}
      />
      <SettingsItemCard.ListItem title={t('businessDetailsAndGstSettings.email')} value={email} />
      <SettingsItemCard.ListItem
        title={t('businessDetailsAndGstSettings.contactUsLink')}
        value={website}
        showDivider={false}
      />
    </LinkedCard>
  );
}
