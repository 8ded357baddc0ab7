/*
 * Shows the domestic and international limits of one payment, each with a tooltip that explains
 * it. The limits are read from Apollo's cache alone, so this card never asks the server and
 * depends on the merchant's record having been put there elsewhere. Each row turns its number into
 * an amount and keeps its own tooltip state, so opening one leaves the other as it is.
 */
import { skipToken, useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useCountry } from '#/core/country/CountryProvider';
import { replaceRupee, toAmount } from '#/core/formats/money';
import { useStorageString } from '#/core/store/storageHooks';
import { TRANSACTION_LIMITS_URL } from '#/core/urls/urls';
import { ABSENT } from '#/features/settings/groups/absent';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { SettingsTooltip } from '#/shared/settingsCards/SettingsTooltip';
import { MERCHANT_GET_TRANSACTION_LIMITS_QUERY } from './documents';

type LimitProps = {
  title: string;
  explanation: string;
  limit: number | null | undefined;
  showDivider?: boolean;
};

function Limit({ title, explanation, limit, showDivider }: LimitProps) {
  // A limit is a bare number, unlike a credit, which brings its own currency. The active country's
  // currency is therefore used for both the amount and the explanation.
  const { activeCurrency } = useCountry();
  const [isExplained, setIsExplained] = useState(false);
  // The row tests this amount for truthiness, so 0 or NaN gives the placeholder. Number(null) is 0
  // and Number(undefined) is NaN, which is why a missing limit isn't checked for beforehand. In
  // the credits card, by contrast, a zero is shown as an amount.
  const amount = toAmount(Number(limit));

  return (
    <SettingsItemCard.ListItem
      title={title}
      value={
        amount ? (
          <Amount amount={amount} currency={activeCurrency} size="medium" weight="regular" />
        ) : (
          ABSENT
        )
      }
      rightElement={
        <SettingsTooltip
          message={replaceRupee(explanation, activeCurrency)}
          isVisible={isExplained}
          onPress={() => setIsExplained(true)}
          onClose={() => setIsExplained(false)}
        />
      }
      showDivider={showDivider}
    />
  );
}

/** The most that one payment may bring, as the merchant's record in the cache has it. */
export function TransactionLimits() {
  const { t } = useTranslation();
  const [merchantId] = useStorageString('MERCHANT_ID');
  // Without a merchant ID there is no record to look up, so skipToken keeps the query from
  // running. With cache-only, a miss leaves data without the merchant instead of causing a
  // request, and both rows show the placeholder. The query still watches the cache, so the limits
  // appear once they are written there.
  const { data } = useQuery(
    MERCHANT_GET_TRANSACTION_LIMITS_QUERY,
    merchantId ? { variables: { id: merchantId }, fetchPolicy: 'cache-only' as const } : skipToken,
  );
  const merchant = data?.merchantById;
  const title = t('paymentsAndRefundSettings.transactionLimits');
  const handleGoToDashboard = useDashboardButton(AppScreenNames.PAYMENTS_AND_REFUNDS, {
    objectName: 'Edit Transactions Limit Button',
    path: TRANSACTION_LIMITS_URL,
    title,
  });

  return (
    <LinkedCard
      testID={SettingCardsEnum.TRANSACTION_LIMIT}
      title={title}
      button={{
        title: t('paymentsAndRefundSettings.transactionButtonText'),
        onClick: handleGoToDashboard,
        testID: 'transaction-limit-button',
      }}
    >
      <Limit
        title={t('paymentsAndRefundSettings.domesticTransaction')}
        explanation={t('paymentsAndRefundSettings.domesticTransactionTooltipContent')}
        limit={merchant?.domesticLimit}
      />
      <Limit
        title={t('paymentsAndRefundSettings.internationalTransaction')}
        explanation={t('paymentsAndRefundSettings.internationalTransactionTooltipContent')}
        limit={merchant?.internationalLimit}
        showDivider={false}
      />
    </LinkedCard>
  );
}
