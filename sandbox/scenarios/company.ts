import type { DemoName } from '../demoSignIns';
import { addDays } from '../world/days';
import type {
  AdjustmentRecord,
  Membership,
  MerchantRecord,
  PaymentRecord,
  SettlementRecord,
} from '../world/records';
import type { WorldData } from '../world/world';
import { createActivatedMerchant, createNewMerchant } from './merchants';
import { createNewcomers } from './newcomers';
import { organisations } from './organisations';
import { createPaymentLinks } from './paymentLinks';
import {
  chargeInDollars,
  createPayments,
  createRefund,
  createSale,
  createSlowedRefund,
} from './payments';
import { createPeople, getUserId } from './people';
import { createQrCodes } from './qrCodes';
import { createSettlements } from './settlements';
import { shops } from './shops';
import { requestChanges } from './workflows';

function createMalaysianMerchant(now: Date): MerchantRecord {
  const merchant = createActivatedMerchant(shops.batikBay, now);
  return { ...merchant, country: 'MY', gstins: [], paymentHandle: null };
}

/** Whole, partial and failed refunds. */
function createRefunds(payments: WorldData['payments']) {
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

type CompanyPlan = {
  /** How many payments Lotus & Loom takes. */
  paymentsADay: number;
  /** About one a day. */
  unpaidLinkCount?: number;
  unsettledDays?: number;
  shopDetails?: Partial<MerchantRecord>;
};

/** The merchants of a scenario, their users and their payments. */
export function createCompany(
  now: Date,
  { paymentsADay, unpaidLinkCount = 40, unsettledDays = 2, shopDetails }: CompanyPlan,
): WorldData {
  const shop = {
    ...createActivatedMerchant(shops.lotusAndLoom, now),
    credits: { amount: 250_000, fee: 12_550, refund: 0 },
    ...shopDetails,
  };
  const teaHouse = {
    ...createActivatedMerchant(shops.teaHouse, now),
    featureFlags: ['paymentlinks_v2', 'paymentlinks_v2_compat', 'es_on_demand'],
    newProducts: new Set(['payment_pages']),
  };
  // The bakery can't create payment links.
  const bakery = {
    ...createActivatedMerchant(shops.crumbs, now),
    featureFlags: [],
  };
  const workshop = createActivatedMerchant(shops.emberAndOak, now);
  const batikBay = createMalaysianMerchant(now);
  requestChanges({ teaHouse, bakery, batikBay }, now);
  const kiteHouse = createNewMerchant('KiteHouse00001', 'Kite House', now);
  kiteHouse.contactPerson.email.value = 'sunil@kitehouse.example';
  const newcomers = {
    ...createNewcomers(now),
    newOwner: createNewMerchant('CycleWorks0001', null, now),
    webOwner: createNewMerchant('InkAndThread01', 'Ink & Thread', now),
    unverifiedEmail: createNewMerchant('PaperBoats0001', 'Paper Boats', now),
    unverifiedPhone: kiteHouse,
    phoneOwner: createNewMerchant('RoofGarden0001', null, now),
  };

  const roles: [DemoName, MerchantRecord, Membership['role']][] = [
    ['owner', shop, 'OWNER'],
    ['newOwner', newcomers.newOwner, 'OWNER'],
    ['webOwner', newcomers.webOwner, 'OWNER'],
    ['justActivated', newcomers.justActivated, 'OWNER'],
    ['nearLimit', newcomers.nearLimit, 'OWNER'],
    ['limited', newcomers.limited, 'OWNER'],
    ['limitedOperations', newcomers.limited, 'OPERATIONS'],
    ['underReview', newcomers.underReview, 'OWNER'],
    ['lookalike', newcomers.lookalike, 'OWNER'],
    ['askedForMore', newcomers.askedForMore, 'OWNER'],
    ['rejected', newcomers.rejected, 'OWNER'],
    ['lineOfBusinessPending', newcomers.lineOfBusinessPending, 'OWNER'],
    ['newlyActivated', newcomers.newlyActivated, 'OWNER'],
    ['blocked', newcomers.blocked, 'OWNER'],
    ['proprietor', newcomers.proprietor, 'OWNER'],
    ['company', newcomers.company, 'OWNER'],
    ['trust', newcomers.trust, 'OWNER'],
    ['individual', newcomers.individual, 'OWNER'],
    ['guided', newcomers.guided, 'OWNER'],
    ['twoFactorOwner', bakery, 'OWNER'],
    ['secureOwner', workshop, 'OWNER'],
    ['ownerOfTwo', teaHouse, 'OWNER'],
    ['ownerOfTwo', shop, 'ADMIN'],
    ['malaysianOwner', batikBay, 'OWNER'],
    ['admin', shop, 'ADMIN'],
    ['manager', shop, 'MANAGER'],
    ['operations', shop, 'OPERATIONS'],
    ['finance', shop, 'FINANCE'],
    ['support', shop, 'SUPPORT'],
    ['sellerApp', shop, 'SELLER_APP'],
    ['viewOnly', shop, 'VIEW_ONLY'],
    ['unverifiedEmail', newcomers.unverifiedEmail, 'OWNER'],
    ['unverifiedPhone', newcomers.unverifiedPhone, 'OWNER'],
    ['noPhone', bakery, 'OWNER'],
    ['noPassword', bakery, 'OWNER'],
    ['phoneOwner', newcomers.phoneOwner, 'OWNER'],
  ];

  const shopPayments = createPayments(shop, { now, paymentsADay }).map((payment, index, all) => {
    if (index === 3) return chargeInDollars(payment);
    // The oldest payment is older than the 180 days within which a normal refund is possible.
    return index === all.length - 1 ? { ...payment, createdAt: addDays(now, -200) } : payment;
  });
  const beginnersSales = { now, paymentsADay: 3 };
  const recentPayments = [
    ...shopPayments,
    ...createPayments(teaHouse, { now, paymentsADay: 6, prices: 'tea' }),
    ...createPayments(workshop, { now, paymentsADay: 2, prices: 'furniture' }),
    ...createPayments(batikBay, { now, paymentsADay: 5, prices: 'batik' }),
    // A single large payment takes up most of this merchant's limit.
    ...createPayments(newcomers.nearLimit, beginnersSales).slice(5, 6),
    ...createPayments(newcomers.limited, beginnersSales).slice(0, 12),
    ...createPayments(newcomers.underReview, beginnersSales).slice(0, 3),
  ];
  const sale = paymentsADay > 0 ? createSale(shop, now) : [];
  const saleCosts = createSaleCosts(sale);
  const payments = [...recentPayments, ...sale].toSorted(
    (one, other) => other.createdAt.getTime() - one.createdAt.getTime(),
  );

  const ledger = {
    payments,
    refunds: [...createRefunds(recentPayments), ...saleCosts.refunds],
    adjustments: saleCosts.adjustments,
  };
  const plan = { now, unsettledSince: addDays(now, -unsettledDays) };
  const latestStatuses: [MerchantRecord, SettlementRecord['status'][]][] = [
    [shop, ['CREATED']],
    [teaHouse, ['CREATED', 'INITIATED']],
    [workshop, []],
    [batikBay, ['FAILED']],
  ];
  const linkPlan = { payments, now };

  return {
    organisations: structuredClone(organisations),
    users: createPeople(),
    memberships: roles.map(([person, merchant, role]) => ({
      userId: getUserId(person),
      merchantId: merchant.id,
      role,
    })),
    merchants: [shop, teaHouse, bakery, workshop, batikBay, ...Object.values(newcomers)],
    ...ledger,
    settlements: latestStatuses.flatMap(([merchant, statuses]) =>
      createSettlements(ledger, merchant, { ...plan, latestStatuses: statuses }),
    ),
    paymentLinks: [
      ...createPaymentLinks(shop, getUserId('owner'), {
        ...linkPlan,
        unpaidCount: unpaidLinkCount,
      }),
      ...createPaymentLinks(teaHouse, getUserId('ownerOfTwo'), { ...linkPlan, unpaidCount: 6 }),
      ...createPaymentLinks(batikBay, getUserId('malaysianOwner'), { ...linkPlan, unpaidCount: 6 }),
    ],
    qrCodes: createQrCodes(shop, payments),
    orders: [],
  };
}
