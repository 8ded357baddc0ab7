/*
 * Shows the date from which payments were activated and whether access is complete or limited,
 * with a button to the activation form. It loads nothing itself: the parent passes the merchant,
 * which is undefined until a record is there, and the rows then have to do without it.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getFullDisplayDateFormat } from '#/core/formats/dates';
import { ACTIVATION_FORM_URL } from '#/core/urls/urls';
import { ABSENT } from '#/features/settings/groups/absent';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';

/** Since when the merchant takes payments, and whether all ways to take them are open. */
export function AccountDetails({ merchant }: { merchant: ActivationData | undefined }) {
  const { t } = useTranslation();
  // Serves twice, as the heading of the card and as the title of the page that the button opens.
  const title = t('businessDetailsAndGstSettings.accountDetails');
  const openActivationForm = useDashboardButton(AppScreenNames.BUSINESS_DETAILS_AND_GST_SETTINGS, {
    objectName: 'View Activation Form Button',
    path: ACTIVATION_FORM_URL,
    title,
  });
  // The formatter needs a string, so a missing record or date becomes an empty one. Where
  // formatting gives an empty result, the row falls back to ABSENT.
  const activatedAt = merchant?.activation?.paymentsActivatedAt ?? '';

  // Access has three outcomes: complete with hasApiKeyAccess, limited without it, and ABSENT when
  // there is no merchant. Testing the merchant first keeps a record that failed to load from
  // reading as limited access.
  return (
    <LinkedCard
      title={title}
      testID={SettingCardsEnum.ACCOUNT_DETAILS_CARD}
      button={{
        title: t('businessDetailsAndGstSettings.viewForm'),
        onClick: openActivationForm,
        testID: 'view-activation-form-button',
      }}
    >
      <SettingsItemCard.ListItem
        title={t('businessDetailsAndGstSettings.accountActivatedOn')}
        value={getFullDisplayDateFormat(activatedAt) || ABSENT}
      />
      <SettingsItemCard.ListItem
        title={t('businessDetailsAndGstSettings.accountAccess')}
        value={
          merchant
            ? t(
                merchant.hasApiKeyAccess
                  ? 'businessDetailsAndGstSettings.complete'
                  : 'businessDetailsAndGstSettings.limited',
              )
            : ABSENT
        }
        showDivider={false}
      />
    </LinkedCard>
  );
}
