/*
 * Turns a payment method into translated lines of text, the first naming the kind and the rest its
 * details. getPaymentMethod switches on the type name and hands the larger kinds to helpers; cards
 * and EMI share the description of a card. Card lines keep their places and may hold blanks where
 * data is missing, while bank transfers and UPI leave out a line that has no fact.
 */
import { toAmount } from '#/core/formats/money';
import type { PaymentMethod } from '#/graphql/Payment';
import type { Translate } from '#/i18n/i18n';

/**
 * Picks the member of the union with the given type name, so a helper sees just the fields of that
 * kind.
 */
type MethodOf<Type> = Extract<PaymentMethod, { __typename: Type }>;
type Card = NonNullable<MethodOf<'PaymentMethodEmi'>['card']>;
type Money = NonNullable<NonNullable<MethodOf<'PaymentMethodEmi'>['emi']>['amount']>;

/** An amount stands behind the text of its line. */
export type MethodLine = string | { text: string; amount: Money };

/** "CONSUMER" reads "Consumer"; what the server leaves out reads as nothing. */
function capitalise(name: string | null | undefined) {
  return name ? `${name[0]}${name.slice(1).toLowerCase()}` : '';
}

function describeCard({ category, isInternational, type }: Partial<Card>, t: Translate) {
  const reach = t(isInternational ? 'paymentMethod.international' : 'paymentMethod.domestic');
  // A missing category or an unknown type still takes its place in the join and leaves an extra
  // space, which the tests expect.
  return [capitalise(category), reach, type === 'UNKNOWN' ? '' : capitalise(type)].join(' ');
}

function listCardDetails(card: Partial<Card>, t: Translate) {
  const { issuer, network, lastFourDigits, name } = card;
  return [
    [issuer, network, t('paymentMethod.ending'), lastFourDigits].join(' '),
    `${t('paymentMethod.nameOnCard')} - ${name ?? ''}`,
  ];
}

function describeEmi({ card, emi }: MethodOf<'PaymentMethodEmi'>, t: Translate): MethodLine[] {
  const { duration, rate, amount } = emi ?? {};
  // The test against null lets a rate of 0 through. The rate is in hundredths of a percent: 1250
  // gives 12.5, and a missing rate leaves the bare sign.
  const percentage = rate == null ? '' : toAmount(rate);
  const text = [duration, t('paymentMethod.monthsEmiAt'), `${percentage}% `].join(' ');
  // Without isEmi the prefix is empty but its space stays. The rate line becomes an object just
  // when there is an amount to show behind it, and an absent card is described as one without any
  // fields.
  return [
    `${card?.isEmi ? t('paymentMethod.emiOn') : ''} ${describeCard(card ?? {}, t)}`,
    ...listCardDetails(card ?? {}, t),
    amount ? { text, amount } : text,
    card?.id ?? '',
  ];
}

function describeBankTransfer(method: MethodOf<'PaymentMethodBankTransfer'>, t: Translate) {
  const { virtualAccount, payerBankAccount: payer } = method;
  // Gives a list of one or none, so that spreading it adds no blank line for a missing fact.
  const listFact = (label: string, fact: string | null | undefined) =>
    fact ? [`${label} - ${fact}`] : [];
  return [
    t('paymentMethod.bankTransfer'),
    ...(virtualAccount?.description ? [virtualAccount.description] : []),
    ...listFact(t('paymentMethod.virtualAccountId'), virtualAccount?.id),
    ...listFact(t('paymentMethod.payerName'), payer?.name),
    ...listFact(t('paymentMethod.payerAccount'), payer?.accountNumber),
    ...listFact(t('paymentMethod.payerIfsc'), payer?.ifsc),
  ];
}

function describeProvider(provider: string | null | undefined, kind: string) {
  // Kaveri Bank and Netbanking give "Kaveri Bank Netbanking"; a missing or empty provider leaves
  // the kind alone, without a leading space.
  return [provider ? `${provider} ${kind}` : kind];
}

/**
 * Tells how the customer paid: the kind of method, then its details. A kind that
 * is new to the app has no lines.
 */
export function getPaymentMethod(method: PaymentMethod, t: Translate): MethodLine[] {
  switch (method.__typename) {
    case 'PaymentMethodApp':
      return [`${t('paymentMethod.app')} ${method.provider ?? ''}`];
    case 'PaymentMethodBankTransfer':
      return describeBankTransfer(method, t);
    case 'PaymentMethodCard':
      return [
        `${describeCard(method, t)} ${t('paymentMethod.card')}`,
        ...listCardDetails(method, t),
        method.id ?? '',
      ];
    case 'PaymentMethodCardlessEmi':
      return describeProvider(method.cardlessEmi, t('paymentMethod.cardlessEmi'));
    case 'PaymentMethodEmandate':
      return describeProvider(method.emandate, t('paymentMethod.emandate'));
    case 'PaymentMethodEmi':
      return describeEmi(method, t);
    case 'PaymentMethodNetBanking':
      return describeProvider(method.bankName, t('paymentMethod.netBanking'));
    case 'PaymentMethodPayLater':
      return describeProvider(method.payLater, t('paymentMethod.paylater'));
    case 'PaymentMethodUPITransfer':
      return [
        t('paymentMethod.upi'),
        ...(method.vpa ? [`${t('paymentMethod.payerUpiId')} : ${method.vpa}`] : []),
      ];
    case 'PaymentMethodWallet':
      return describeProvider(method.wallet, t('paymentMethod.wallet'));
    default:
      return [];
  }
}
