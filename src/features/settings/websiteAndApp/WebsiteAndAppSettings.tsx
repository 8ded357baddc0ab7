/*
 * Puts together the settings page for taking payments on the web, out of up to three cards. Each
 * card has to pass isAllowed, and the API keys also need the activation record and the user's role
 * to agree.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useUserRole } from '#/core/gates/useUserRole';
import {
  getShowApiKeyOption,
  getShowAssistOption,
} from '#/features/activation/record/activationRecord';
import { useActivation } from '#/features/activation/record/useActivation';
import { GroupPage } from '#/features/settings/groups/GroupPage';
import { useSettingsAllowed } from '#/features/settings/groups/useSettingsAllowed';
import { useTranslation } from '#/i18n/i18n';
import { useAppRoute } from '#/routes/useAppNavigation';
import { ApiKeys } from './ApiKeys';
import { WebHooks } from './WebHooks';
import { WebsiteAndAppDetails } from './WebsiteAndAppDetails';

/** How the merchant takes payments on the web. */
export function WebsiteAndAppSettings() {
  const { t } = useTranslation();
  // The params may be missing when the page is opened without a card to scroll to; the page then
  // gets undefined.
  const { params } = useAppRoute<'WebsiteAndAppSettings'>();
  const { isAllowed } = useSettingsAllowed();
  const { role } = useUserRole();
  // Together with the role it answers two questions: whether ApiKeys appears, and which
  // showAssistOption it gets.
  const { activationData } = useActivation();

  return (
    <GroupPage
      title={t('websiteAndAppDetails.heading')}
      screen={AppScreenNames.WEBSITE_AND_APP_SETTINGS}
      testID="website-and-app"
      scrollToCard={params?.scrollToCard}
    >
      {isAllowed('websiteAndAppDetails') && <WebsiteAndAppDetails />}
      {isAllowed('paymentGateway') && getShowApiKeyOption(activationData, role) && (
        <ApiKeys showAssistOption={getShowAssistOption(activationData, role)} />
      )}
      {isAllowed('webhooks') && <WebHooks />}
    </GroupPage>
  );
}
