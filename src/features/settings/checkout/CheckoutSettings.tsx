/*
 * Shows the settings page for checkout, which holds a single card. The app changes nothing itself:
 * the card says where on the dashboard the settings are, and its button reports the press and
 * opens that place. Both the reporting and the opening are bound to the same screen name.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { CHECKOUT_SETTINGS_URL } from '#/core/urls/urls';
import { DashboardGuide } from '#/features/settings/groups/DashboardGuide';
import { GroupPage } from '#/features/settings/groups/GroupPage';
import { IconTile } from '#/features/settings/groups/IconTile';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useCompanyPage } from '#/features/settings/groups/useCompanyPage';
import { useTrackButton } from '#/features/settings/groups/useTrackButton';
import { useTranslation } from '#/i18n/i18n';
import { Users } from '#/quarl/icons/Users';

/**
 * Shared by the page and both hooks, so that views and presses are counted under one screen.
 */
const screen = AppScreenNames.CHECKOUT_SETTINGS;

/** How customers pay, which merchants set up on the web dashboard. */
export function CheckoutSettings() {
  const { t } = useTranslation();
  const trackButton = useTrackButton(screen);
  const openPage = useCompanyPage(screen);

  // The press is reported before the page opens, with the action "Toggled" given explicitly. The
  // page gets the same title as the card, which the screen tests look for.
  const handleGoToDashboard = () => {
    trackButton('Go To Dashboard Button', 'Toggled');
    openPage(CHECKOUT_SETTINGS_URL, t('checkoutSettings.cardHeading'));
  };

  return (
    <GroupPage title={t('checkoutSettings.heading')} screen={screen} testID="checkout-card">
      <LinkedCard
        title={t('checkoutSettings.cardHeading')}
        testID="checkout-settings-card"
        button={{
          title: t('websiteAndAppDetails.goToDashBoard'),
          onClick: handleGoToDashboard,
          testID: 'open-manage-team-link-button',
        }}
      >
        <DashboardGuide
          picture={<IconTile icon={Users} />}
          section={t('checkoutSettings.title')}
          description={t('checkoutSettings.description')}
          subjects={t('checkoutSettings.extendedDescription')}
        />
      </LinkedCard>
    </GroupPage>
  );
}
