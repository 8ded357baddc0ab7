/*
 * Shows the default settlement times for domestic and international payments, with a banner and a
 * button that opens the guide. The times are translated texts and don't depend on the merchant's
 * own record, so the same schedule appears for each merchant. The only thing looked up is the base
 * address of the website, which the button needs.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { SETTLEMENT_SCHEDULE_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { useTranslation } from '#/i18n/i18n';
import { Link } from '#/quarl/icons/Link';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { InfoBanner } from '#/shared/components/banners/InfoBanner';
import { Section } from '#/shared/components/detailsView/Section';
import { AccountFact } from './AccountFact';

/** How long payments take to the bank unless agreed otherwise. */
export function SettlementSchedule() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const websiteUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.WEBSITE_URL);

  // The guide opens in the app's webview route, which gets the address, a title and the screen the
  // merchant came from. The two parts of the address are joined with nothing between them, so any
  // slash must come from one of them.
  const openGuide = () =>
    navigate(RouteNames.WEBVIEW, {
      url: `${websiteUrl}${SETTLEMENT_SCHEDULE_URL}`,
      title: 'Settlements Guide',
      from: AppScreenNames.MY_ACCOUNT,
    });

  return (
    <View>
      <Section.Header>
        {`${t('account.settlementCycle')} ( ${t('account.defaultSchedule')} )`}
      </Section.Header>
      <Section.List>
        <View margin={[0, 0, 1.5]}>
          <Section.ListItem.Title>
            {`${t('account.defaultSettlementScheduleHeader')} :`}
          </Section.ListItem.Title>
        </View>
        <AccountFact title={t('account.domesticPayments')}>
          {t('account.tPlusTwoWorkingDays')}
        </AccountFact>
        <AccountFact title={t('account.internationalPayments')}>
          {t('account.tPlusSevenWorkingDays')}
        </AccountFact>
        <View gap={2} alignItems="flex-start">
          <InfoBanner message={t('account.settlementCycleInfoBannerText')} />
          <Button variant="secondary" icon={Link} iconAlign="right" onClick={openGuide}>
            {t('account.viewSettlementGuide')}
          </Button>
        </View>
      </Section.List>
    </View>
  );
}
