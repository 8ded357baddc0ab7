import { addDays } from '../world/days';
import type { Ledger } from '../world/ledger';
import type { AdjustmentRecord, MerchantRecord, PaymentRecord } from '../world/records';
import {
  chargeInDollars,
  createPayments,
  createRefund,
  createSale,
  createSlowedRefund,
} from './payments';

/** Whole, partial and failed refunds. */
function createRefunds(payments: PaymentRecord[]) {
  return payments.flatMap((payment, index) => {
    if (payment.status !== 'CAPTURED') return [];
    const part = Math.round(payment.amount * 0.4);
    if (index === 28)
      return [createRefund(payment, part, 'PROCESSED'), createSlowedRefund(payment, 5000)];
    if (index % 50 === 7) return [createRefund(payment, payment.amount, 'PROCESSED')];
    if (index % 50 === 8) return [createRefund(payment, part, 'PROCESSING')];
    if (index % 100 === 11) return [createRefund(payment, part, 'FAILED')];
    return [];
  });
}

/** Refunds, transfers and reversals of the sale day, which so has every kind of entry. */
function createSaleCosts(sale: PaymentRecord[]) {
  const some = sale.slice(0, 8);
  const kinds = ['TRANSFER', 'TRANSFER', 'TRANSFER', 'REVERSAL', 'REVERSAL', 'ADJUSTMENT'] as const;
  return {
    refunds: some.slice(0, 5).map((payment) => createRefund(payment, 5000, 'PROCESSED')),
    adjustments: some.flatMap(({ id, merchantId, createdAt }, index): AdjustmentRecord[] => {
      const kind = kinds[index];
      if (!kind) return [];
      return [
        {
          id: id.replace('pay_', kind === 'TRANSFER' ? 'trf_' : 'adj_'),
          merchantId,
          kind,
          amount: kind === 'REVERSAL' ? 2500 : -7500,
          createdAt,
        },
      ];
    }),
  };
}

type Sales = { now: Date; paymentsADay: number };

/** The payments of Lotus & Loom, one of them in dollars. */
function createShopPayments(shop: MerchantRecord, sales: Sales) {
  return createPayments(shop, sales).map((payment, index, all) => {
    if (index === 3) return chargeInDollars(payment);
    // The oldest payment is older than the 180 days within which a normal refund is possible.
    return index === all.length - 1 ? { ...payment, createdAt: addDays(sales.now, -200) } : payment;
  });
}

type Merchants = Record<
  | 'lotusAndLoom'
  | 'teaHouse'
  | 'emberAndOak'
  | 'batikBay'
  | 'nearLimit'
  | 'limited'
  | 'underReview',
  MerchantRecord
>;

/** What came in and went out, the latest payment first. */
export function createLedger(merchants: Merchants, { now, paymentsADay }: Sales): Ledger {
  const { lotusAndLoom, teaHouse, emberAndOak, batikBay } = merchants;
  const beginnersSales = { now, paymentsADay: 3 };
  const recentPayments = [
    ...createShopPayments(lotusAndLoom, { now, paymentsADay }),
    ...createPayments(teaHouse, { now, paymentsADay: 6, prices: 'tea' }),
    ...createPayments(emberAndOak, { now, paymentsADay: 2, prices: 'furniture' }),
    ...createPayments(batikBay, { now, paymentsADay: 5, prices: 'batik' }),
    // A single large payment takes up most of this merchant's limit.
    ...createPayments(merchants.nearLimit, beginnersSales).slice(5, 6),
    ...createPayments(merchants.limited, beginnersSales).slice(0, 12),
    ...createPayments(merchants.underReview, beginnersSales).slice(0, 3),
  ];
  const sale = paymentsADay > 0 ? createSale(lotusAndLoom, now) : [];
  const saleCosts = createSaleCosts(sale);
  return {
    payments: [...recentPayments, ...sale].toSorted(
      (one, other) => other.createdAt.getTime() - one.createdAt.getTime(),
    ),
    refunds: [...createRefunds(recentPayments), ...saleCosts.refunds],
    adjustments: saleCosts.adjustments,
  };
}
