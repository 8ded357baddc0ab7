/*
 * Draws a card that explains webhooks and opens their page on the dashboard; nothing is fetched or
 * kept here. Unlike the payment cards, it takes a general page opener for its screen and hands
 * over the URL and title at the moment of the press.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { WEBHOOKS_URL } from '#/core/urls/urls';
import { DashboardGuide } from '#/features/settings/groups/DashboardGuide';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useCompanyPage } from '#/features/settings/groups/useCompanyPage';
import { useTranslation } from '#/i18n/i18n';
import { Illustration } from '#/quarl/Illustration';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';

/** Leads to where a merchant's own server is told of payments. */
export function WebHooks() {
  const { t } = useTranslation();
  const openPage = useCompanyPage(AppScreenNames.WEBSITE_AND_APP_SETTINGS);
  const title = t('websiteAndAppDetails.webhooks');

  return (
    <LinkedCard
      title={title}
      testID="web-hooks-card"
      cardId={SettingCardsEnum.WEBHOOKS}
      button={{
        title: t('websiteAndAppDetails.goToDashBoard'),
        // The arrow function puts the call off until the press; calling openPage directly here
        // would run it on each render.
        onClick: () => openPage(WEBHOOKS_URL, title),
        testID: 'add-website-button',
      }}
    >
      <DashboardGuide
        picture={<Illustration name="website" />}
        section={t('websiteAndAppDetails.websiteAndAppSettings')}
        description={t('websiteAndAppDetails.webhooksDescription')}
      />
    </LinkedCard>
  );
}
