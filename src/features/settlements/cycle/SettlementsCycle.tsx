/*
 * Shows the merchant's current balance, the usual settlement times and a button to the guide on
 * the website. The balance comes from a query; the times are fixed texts from the translations and
 * don't depend on the answer. The button opens the guide in the app's webview.
 */
import { useQuery } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { SETTLEMENT_CYCLE_URL } from '#/core/urls/urls';
import { useWebviewBaseUrl, WebviewBaseUrlEnum } from '#/core/urls/webviewBaseUrl';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Divider } from '#/shared/components/rows/Divider';
import { ItemContainer } from '#/shared/settingsCards/ItemContainer';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { SettlementIcon } from './SettlementIcon';

/** The merchant's balance, and how long payments take to the bank unless agreed otherwise. */
export function SettlementsCycle() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // Stands in for the balance's own currency while there is no balance, so that Amount gets a code
  // in both cases.
  const { activeCurrency } = useCountry();
  const websiteUrl = useWebviewBaseUrl(WebviewBaseUrlEnum.WEBSITE_URL);
  // A cached balance appears at once, and the server is still asked, since the balance may have
  // changed.
  const { data, loading } = useQuery(SETTLEMENT_CYCLE_QUERY, {
    fetchPolicy: 'cache-and-network',
  });
  // Undefined while the first answer is awaited, after a failure without cached data, or when the
  // server has no balance. A balance of zero is still an object, so it passes the check below and
  // is shown as an amount.
  const balance = data?.settlementCycle?.accountBalance;

  // The base address and the path are joined as they are, with no slash put between them.
  const openGuide = () =>
    navigate(RouteNames.WEBVIEW, {
      url: `${websiteUrl}${SETTLEMENT_CYCLE_URL}`,
      title: t('bankAndSettlements.settlementCta'),
      from: AppScreenNames.SETTINGS_V2,
    });

  // The card waits for the first answer alone: during a refresh loading is true too, but data is
  // already there.
  return (
    <SettingsItemCard isLoading={loading && !data}>
      <SettingsItemCard.Title>{t('bankAndSettlements.settlementHeader')}</SettingsItemCard.Title>
      <SettingsItemCard.Content>
        <ItemContainer>
          <View flexDirection="row" alignItems="center" gap={2} padding={2}>
            <SettlementIcon />
            <View flex={1}>
              <Text size="xsmall" color="shade.960">
                {t('bankAndSettlements.currentBalance')}
              </Text>
              <Amount
                amount={balance ? toAmount(balance.value) : undefined}
                currency={balance?.currency.code ?? activeCurrency}
                size="xlarge"
              />
            </View>
          </View>
          <Divider color="shade.920" />
          <SettingsItemCard.ListItem
            title={t('bankAndSettlements.domestic')}
            value={t('bankAndSettlements.domesticDay')}
          />
          <SettingsItemCard.ListItem
            title={t('bankAndSettlements.international')}
            value={t('bankAndSettlements.internationalDay')}
            showDivider={false}
          />
          <Divider color="shade.920" />
          <View padding={2} backgroundColor="background.400">
            <Text size="xsmall" color="shade.960">
              {t('bankAndSettlements.terms')}
            </Text>
          </View>
        </ItemContainer>
      </SettingsItemCard.Content>
      <SettingsItemCard.Footer>
        <Button variant="secondary" size="large" block onClick={openGuide}>
          {t('bankAndSettlements.settlementCta')}
        </Button>
      </SettingsItemCard.Footer>
    </SettingsItemCard>
  );
}
