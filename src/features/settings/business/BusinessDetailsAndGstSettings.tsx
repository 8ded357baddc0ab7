/*
 * Puts together the page of business cards, leaving out those that the user's settings don't
 * allow. The activation record is read once here and handed to the two cards that show it, while
 * the tax and support cards fetch their own data.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useActivation } from '#/features/activation/record/useActivation';
import { GroupPage } from '#/features/settings/groups/GroupPage';
import { useSettingsAllowed } from '#/features/settings/groups/useSettingsAllowed';
import { useTranslation } from '#/i18n/i18n';
import { useAppRoute } from '#/routes/useAppNavigation';
import { AccountDetails } from './AccountDetails';
import { BusinessDetails } from './BusinessDetails';
import { CustomerSupport } from './CustomerSupport';
import { Gst } from './Gst';
import { ManageTeam } from './ManageTeam';

/** The settings group with the merchant's business details, tax numbers and customer support. */
export function BusinessDetailsAndGstSettings() {
  const { t } = useTranslation();
  // Params may be missing; when they name a card, GroupPage is asked to scroll to it.
  const { params } = useAppRoute<'BusinessDetailsAndGstSettings'>();
  const { isAllowed } = useSettingsAllowed();
  const { activationData } = useActivation();

  // A card that isn't allowed is not mounted, so its hooks and queries don't run either. The order
  // here is the order on screen, which the screen tests check.
  return (
    <GroupPage
      title={t('businessDetailsAndGstSettings.heading')}
      screen={AppScreenNames.BUSINESS_DETAILS_AND_GST_SETTINGS}
      testID="business-details-and-gst"
      scrollToCard={params?.scrollToCard}
    >
      {isAllowed('gst') && <Gst />}
      {isAllowed('businessDetails') && <BusinessDetails merchant={activationData} />}
      {isAllowed('customerSupport') && <CustomerSupport />}
      {isAllowed('accountDetails') && <AccountDetails merchant={activationData} />}
      {isAllowed('manageTeam') && <ManageTeam />}
    </GroupPage>
  );
}
