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
  createEarlierPayments,
  createPayments,
  createRefund,
  createSlowedRefund,
} from './payments';
import { createPeople, getUserId } from './people';
import { createQrCodes } from './qrCodes';
import { createSettlements } from './settlements';
import { requestChanges } from './workflows';

function createMalaysianMerchant(now: Date): MerchantRecord {
  const merchant = createActivatedMerchant('BatikBay000001', 'Batik Bay', 'malaysianOwner', now);
  return { ...merchant, country: 'MY', gstins: [], paymentHandle: null };
}

function createRefunds(payments: WorldData['payments']) {
  return payments.flatMap((payment, index) => {
    if (payment.status !== 'CAPTURED') return [];
    if (index % 10 === 7) return [createRefund(payment, payment.amount, 'PROCESSED')];
    const half = Math.floor(payment.amount / 2);
    if (index === 28)
      return [createRefund(payment, half, 'PROCESSED'), createSlowedRefund(payment, 5000)];
    if (index % 10 === 8) return [createRefund(payment, half, 'PROCESSING')];
    if (index % 20 === 11) return [createRefund(payment, half, 'FAILED')];
    return [];
  });
}

/** What else the day of the sale brought about: returns, and money shared with a weaver. */
function createSaleCosts(earlierPayments: PaymentRecord[]) {
  const saleDay = earlierPayments.slice(30, 38);
  const kinds = ['TRANSFER', 'TRANSFER', 'TRANSFER', 'REVERSAL', 'REVERSAL', 'ADJUSTMENT'] as const;
  return {
    refunds: saleDay.slice(0, 5).map((payment) => createRefund(payment, 5000, 'PROCESSED')),
    adjustments: saleDay.flatMap(({ id, merchantId, createdAt }, index): AdjustmentRecord[] => {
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
  /** What Lotus & Loom took in the last forty days. */
  paymentCount: number;
  /** About one a day. */
  unpaidLinkCount?: number;
  unsettledDays?: number;
  shopDetails?: Partial<MerchantRecord>;
};

/** Some merchants, everyone who signs in for them, and what they sold. */
export function createCompany(
  now: Date,
  { paymentCount, unpaidLinkCount = 40, unsettledDays = 2, shopDetails }: CompanyPlan,
): WorldData {
  const shop = {
    ...createActivatedMerchant('LotusLoom00001', 'Lotus & Loom', 'owner', now),
    credits: { amount: 250_000, fee: 12_550, refund: 0 },
    ...shopDetails,
  };
  const teaHouse = {
    ...createActivatedMerchant('TeaHouse000001', 'Mohan’s Tea House', 'ownerOfTwo', now),
    featureFlags: ['paymentlinks_v2', 'paymentlinks_v2_compat', 'es_on_demand'],
    newProducts: new Set(['payment_pages']),
  };
  // It has no payment links.
  const bakery = {
    ...createActivatedMerchant('Crumbs00000001', 'Crumbs', 'twoFactorOwner', now),
    featureFlags: [],
  };
  const workshop = createActivatedMerchant('EmberAndOak001', 'Ember & Oak', 'secureOwner', now);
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

  const shopPayments = createPayments(shop, paymentCount, now).map((payment, index) => {
    if (index === 3) return chargeInDollars(payment);
    // Too old for a refund that takes its time.
    return index === paymentCount - 1 ? { ...payment, createdAt: addDays(now, -200) } : payment;
  });
  const recentPayments = [
    ...shopPayments,
    ...createPayments(teaHouse, 12, now),
    ...createPayments(batikBay, 12, now),
    // A single large payment takes up most of its limit.
    ...createPayments(newcomers.nearLimit, 6, now).filter(({ amount }) => amount > 1_000_000),
    ...createPayments(newcomers.limited, 12, now),
    ...createPayments(newcomers.underReview, 3, now),
  ];
  const earlierPayments = paymentCount > 0 ? createEarlierPayments(shop, now) : [];
  const saleCosts = createSaleCosts(earlierPayments);
  const payments = [...recentPayments, ...earlierPayments].toSorted(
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
