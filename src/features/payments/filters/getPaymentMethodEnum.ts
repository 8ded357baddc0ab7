import type { PaymentMethodEnum } from '#/graphql/generated/enums';

const methodsByType: Record<string, PaymentMethodEnum> = {
  PaymentMethodBankTransfer: 'BANK_TRANSFER',
  PaymentMethodCard: 'CARD',
  PaymentMethodCardlessEmi: 'CARDLESS_EMI',
  PaymentMethodEmandate: 'EMANDATE',
  PaymentMethodEmi: 'EMI',
  PaymentMethodNetBanking: 'NETBANKING',
  PaymentMethodPayLater: 'PAY_LATER',
  PaymentMethodUPITransfer: 'UPI',
  PaymentMethodWallet: 'WALLET',
};

/** The name by which lists show and filter a payment's method; payments through an app have none. */
export function getPaymentMethodEnum(typeName = ''): PaymentMethodEnum | undefined {
  return methodsByType[typeName];
}
