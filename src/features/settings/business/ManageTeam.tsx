/*
 * Points to the dashboard page for the team, as the app has no screen of its own for it here. The
 * card needs no merchant data: it joins a fixed guide text with a button, and useDashboardButton
 * supplies the handler from the event name, the path and the page title.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { MANAGE_TEAM_URL } from '#/core/urls/urls';
import { DashboardGuide } from '#/features/settings/groups/DashboardGuide';
import { IconTile } from '#/features/settings/groups/IconTile';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import { useTranslation } from '#/i18n/i18n';
import { Users } from '#/quarl/icons/Users';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';

/** Leads to where people get a role at the business, and lose it. */
export function ManageTeam() {
  const { t } = useTranslation();
  // This title goes to the opened page and is translated apart from the card's heading: "Manage
  // Team" against "MANAGE TEAM" in the screen tests.
  const openTeam = useDashboardButton(AppScreenNames.BUSINESS_DETAILS_AND_GST_SETTINGS, {
    objectName: 'Go To Dashboard Button',
    path: MANAGE_TEAM_URL,
    title: t('settingsV2.manageTeam'),
  });

  return (
    <LinkedCard
      title={t('businessDetailsAndGstSettings.manageTeam')}
      testID={SettingCardsEnum.MANAGE_TEAM}
      button={{
        title: t('websiteAndAppDetails.goToDashBoard'),
        onClick: openTeam,
        testID: 'open-manage-team-link-button',
      }}
    >
      <DashboardGuide
        picture={<IconTile icon={Users} />}
        section={t('businessDetailsAndGstSettings.businessSettings')}
        description={t('businessDetailsAndGstSettings.manageTeamDescription')}
      />
    </LinkedCard>
  );
}
