/*
 * Lists how a payment was made, from lines that `getPaymentMethod` prepares in the merchant's
 * language. The first line becomes the subtitle and the rest follow as details, some of them with
 * an amount of money.
 */
import { toAmount } from '#/core/formats/money';
import type { PaymentMethod } from '#/graphql/Payment';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { View } from '#/quarl/old/View';
import { Section } from '#/shared/components/detailsView/Section';
import { getPaymentMethod, type MethodLine } from './getPaymentMethod';

function MethodDetail({ line }: { line: MethodLine }) {
  // Plain text needs no more than this; past this line TypeScript knows that the line has both
  // `text` and `amount`.
  if (typeof line === 'string') return <Section.ListItem.Content>{line}</Section.ListItem.Content>;
  return (
    <View flexDirection="row" alignItems="center">
      <Section.ListItem.Content>{line.text}</Section.ListItem.Content>
      <Amount
        amount={toAmount(Number(line.amount.value))}
        currency={line.amount.currency.code}
        size="xsmall"
        weight="regular"
        color="shade.950"
      />
    </View>
  );
}

/** How the customer paid. */
export function MethodRow({ method }: { method: PaymentMethod }) {
  const { t } = useTranslation();
  // The order of the lines matters, since the first is taken as the kind. It is left out unless it
  // is a string, which also covers an empty list.
  const [kind, ...details] = getPaymentMethod(method, t);
  return (
    <Section.ListItem>
      <Section.ListItem.Title>{t('paymentMethod.method')}</Section.ListItem.Title>
      {typeof kind === 'string' && <Section.ListItem.SubTitle>{kind}</Section.ListItem.SubTitle>}
      {details.map((line, index) => (
        <MethodDetail key={index} line={line} />
      ))}
    </Section.ListItem>
  );
}
