/*
 * Shows three credit balances of the merchant in one card, with a button to their page on the
 * dashboard. The query's answer is narrowed to its success shape, and each balance then goes
 * through one formatter, which puts a placeholder where nothing is known. A failed request and a
 * refusal therefore need no branches of their own.
 */
import { useQuery } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import { CREDIT_DETAILS_URL } from '#/core/urls/urls';
import { ABSENT } from '#/features/settings/groups/absent';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useDashboardButton } from '#/features/settings/groups/useDashboardButton';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { MERCHANT_CREDIT_BALANCE_QUERY } from './documents';

type Credit = { value: number; currency: { code: string } } | null | undefined;

/**
 * The check is on the credit object and not on its value, so a balance of zero still counts as
 * known: a value of 0 in INR gives ₹0.00, while undefined gives the placeholder.
 */
function renderAmount(credit: Credit) {
  if (!credit) return ABSENT;
  const amount = toAmount(Number(credit.value));
  return <Amount amount={amount} currency={credit.currency.code} size="medium" />;
}

/** Payments that cost no fee, and money set aside for fees and refunds. */
export function Credits() {
  const { t } = useTranslation();
  const { data, loading } = useQuery(MERCHANT_CREDIT_BALANCE_QUERY);
  const answer = data?.merchantCreditBalance;
  // Only the success type of the answer has balanceDetails, so the 'in' check both narrows the
  // type and turns a refusal into undefined. A failed request leaves data undefined and ends the
  // same way.
  const credits = answer && 'balanceDetails' in answer ? answer.balanceDetails : undefined;
  const title = t('settingsV2.creditTitle');
  const handleCreditDetailsChanges = useDashboardButton(AppScreenNames.PAYMENTS_AND_REFUNDS, {
    objectName: 'Managed Credits Button',
    path: CREDIT_DETAILS_URL,
    title,
  });

  return (
    <LinkedCard
      testID={SettingCardsEnum.CREDITS}
      title={title}
      subTitle={t('settingsV2.creditSubTitle')}
      isLoading={loading}
      button={{
        title: t('settingsV2.creditsCta'),
        onClick: handleCreditDetailsChanges,
        testID: 'credits-details-button',
      }}
    >
      <SettingsItemCard.ListItem
        title={t('settingsV2.amountCredits')}
        value={renderAmount(credits?.amountCredits)}
      />
      <SettingsItemCard.ListItem
        title={t('settingsV2.feesCredits')}
        value={renderAmount(credits?.feeCredits)}
      />
      <SettingsItemCard.ListItem
        title={t('settingsV2.refundCredits')}
        value={renderAmount(credits?.refundCredits)}
        showDivider={false}
      />
    </LinkedCard>
  );
}
