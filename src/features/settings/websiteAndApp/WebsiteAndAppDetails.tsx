/*
 * Shows a card with the merchant's website, Android app and iOS app, and a button that leads to a
 * web page for entering them. The stored merchant id feeds the query, and its answer decides both
 * the rows and what the button says and opens. Until a merchant has come back without a website,
 * the button stands at updating.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import {
  ADD_WEBSITE_AND_APP_DETAILS_URL,
  UPDATE_WEBSITE_AND_APP_DETAILS_URL,
} from '#/core/urls/urls';
import { WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { ABSENT } from '#/features/settings/groups/absent';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useCompanyPage } from '#/features/settings/groups/useCompanyPage';
import { useTrackButton } from '#/features/settings/groups/useTrackButton';
import { useTranslation } from '#/i18n/i18n';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { MERCHANT_WEBSITE_AND_APP_DETAILS_QUERY } from './documents';

const screen = AppScreenNames.WEBSITE_AND_APP_SETTINGS;
/** The addresses at which the merchant takes payments, the first of each kind. */
export function WebsiteAndAppDetails() {
  const { t } = useTranslation();
  const [merchantId] = useStorageString('MERCHANT_ID');
  // Without a stored merchant id nothing is asked, as the query can't run without its variable.
  // With one, cached details show at once and are then refreshed from the server.
  const { data, loading } = useQuery(
    MERCHANT_WEBSITE_AND_APP_DETAILS_QUERY,
    merchantId
      ? { variables: { id: merchantId }, fetchPolicy: 'cache-and-network' as const }
      : skipToken,
  );
  const trackButton = useTrackButton(screen);
  const openDashboard = useCompanyPage(screen);
  const openOnboardingSite = useCompanyPage(screen, WebviewBaseUrlEnum.EASY_DASHBOARD_URL);

  const merchant = data?.merchantById;
  const channels = merchant?.business?.paymentAcceptanceChannels;
  // An empty list of addresses gives undefined here, the same as missing channels, so both count
  // as having no website once the merchant is known.
  const website = channels?.websites.urls[0]?.value;
  // False while the record is loading, or merchants would be asked to add a website that they have.
  const hasNoWebsite = Boolean(merchant) && !website;
  const title = t('websiteAndAppDetails.heading');

  // Adding and updating open different sites: this one uses the base address that useCompanyPage
  // takes by default, updateDetails the one of EASY_DASHBOARD_URL.
  const addDetails = () => {
    trackButton('Add Website And App Details');
    openDashboard(ADD_WEBSITE_AND_APP_DETAILS_URL, title);
  };
  const updateDetails = () => {
    trackButton('Update Website And App Details');
    openOnboardingSite(UPDATE_WEBSITE_AND_APP_DETAILS_URL, title);
  };

  // A refresh of cached details keeps loading true, so the card shows as loading just while there
  // is no data.
  return (
    <LinkedCard
      title={t('websiteAndAppDetails.websiteAndAppDetails')}
      isLoading={loading && !data}
      testID="website-and-app-details-card"
      button={{
        title: hasNoWebsite
          ? t('websiteAndAppDetails.addWebsiteDetailsButtonTitle')
          : t('websiteAndAppDetails.updateWebsiteDetailsButtonTitle'),
        onClick: hasNoWebsite ? addDetails : updateDetails,
        testID: 'add-website-button',
      }}
    >
      <SettingsItemCard.ListItem
        title={t('websiteAndAppDetails.website')}
        value={website || ABSENT}
      />
      <SettingsItemCard.ListItem
        title={t('websiteAndAppDetails.androidApp')}
        value={channels?.android.urls[0]?.value || ABSENT}
      />
      <SettingsItemCard.ListItem
        title={t('websiteAndAppDetails.iosApp')}
        value={channels?.ios.urls[0]?.value || ABSENT}
        showDivider={false}
      />
    </LinkedCard>
  );
}
