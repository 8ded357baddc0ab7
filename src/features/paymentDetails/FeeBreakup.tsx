/*
 * Splits the fee of a payment into the part charged for the service and the tax on it, under a
 * line with their total. Amounts stay in the unit in which they arrive until `toAmount` converts
 * them for display.
 */
import { toAmount } from '#/core/formats/money';
import type { Payment } from '#/graphql/Payment';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { View } from '#/quarl/old/View';
import { Section } from '#/shared/components/detailsView/Section';

function FeePart({ label, value, currency }: { label: string; value: number; currency: string }) {
  return (
    <View flexDirection="row" justifyContent="space-between" alignItems="center">
      <Section.ListItem.Title>{label}</Section.ListItem.Title>
      <Amount
        amount={toAmount(value)}
        currency={currency}
        size="xsmall"
        weight="regular"
        color="shade.960"
      />
    </View>
  );
}

export function FeeBreakup({ amount }: Pick<Payment, 'amount'>) {
  const { t } = useTranslation();
  const currency = amount.charged.currency.code;
  const fee = Number(amount.fee ?? 0);
  // Tax is contained in the fee, so it is subtracted for the first part: a fee of 236 with a tax
  // of 36 shows 236 in total, then 200 and 36. Missing values count as 0.
  const tax = Number(amount.tax ?? 0);
  return (
    <Section.ListItem>
      <Section.ListItem.Title>{t('detailsView.feeBreakup')}</Section.ListItem.Title>
      <View flexDirection="row" justifyContent="space-between" alignItems="center">
        <Section.ListItem.SubTitle>{t('detailsView.totalFee')}</Section.ListItem.SubTitle>
        <Amount amount={toAmount(fee)} currency={currency} />
      </View>
      <FeePart label={t('detailsView.kestraneFee')} value={fee - tax} currency={currency} />
      <FeePart label={t('detailsView.gst')} value={tax} currency={currency} />
    </Section.ListItem>
  );
}
