/*
 * Puts together the whole data of a scenario's world: shops, newcomers, users, memberships,
 * payments and what follows from them. The merchants come first, because the ledger, the
 * memberships and the later records all refer to them. The ledger's payments then feed the
 * settlements, payment links and QR codes. A plan sets how busy Lotus & Loom is and may override
 * its details, while the other shops keep fixed rates.
 */
import type { DemoName } from '../demoSignIns';
import { addDays } from '../world/days';
import type { Membership, MerchantRecord, SettlementRecord } from '../world/records';
import type { WorldData } from '../world/world';
import { createLedger } from './ledger';
import { createActivatedMerchant } from './merchants';
import { createNewcomers } from './newcomers';
import { organisations } from './organisations';
import { createPaymentLinks } from './paymentLinks';
import { createPeople, getUserId } from './people';
import { createQrCodes } from './qrCodes';
import { createSettlements } from './settlements';
import { shops } from './shops';
import { requestChanges } from './workflows';

/** The activated shops, each with what it alone has. */
function createShops(now: Date, lotusAndLoomDetails?: Partial<MerchantRecord>) {
  // The scenario's details are spread last and win. The merge is shallow, so details with
  // `credits` replace all three amounts.
  const lotusAndLoom: MerchantRecord = {
    ...createActivatedMerchant(shops.lotusAndLoom, now),
    credits: { amount: 250_000, fee: 12_550, refund: 0 },
    ...lotusAndLoomDetails,
  };
  // These flags replace the single one that createNewMerchant gives every merchant, so the list
  // has to repeat `paymentlinks_v2`.
  const teaHouse: MerchantRecord = {
    ...createActivatedMerchant(shops.teaHouse, now),
    featureFlags: ['paymentlinks_v2', 'paymentlinks_v2_compat', 'es_on_demand'],
    newProducts: new Set(['payment_pages']),
  };
  const crumbs: MerchantRecord = {
    ...createActivatedMerchant(shops.crumbs, now),
    // Without its flag the bakery can't create payment links.
    featureFlags: [],
  };
  const emberAndOak = createActivatedMerchant(shops.emberAndOak, now);
  const batikBay: MerchantRecord = {
    ...createActivatedMerchant(shops.batikBay, now),
    gstins: [],
    paymentHandle: null,
  };
  // The result is not used: the change requests have to land on these very records, which are then
  // returned.
  requestChanges({ teaHouse, crumbs, batikBay }, now);
  return { lotusAndLoom, teaHouse, crumbs, emberAndOak, batikBay };
}

type Shops = ReturnType<typeof createShops>;

/** Who may do what at which shop; newcomers are named after their owners. */
function createMemberships(
  { lotusAndLoom, teaHouse, crumbs, emberAndOak, batikBay }: Shops,
  newcomers: ReturnType<typeof createNewcomers>,
): Membership[] {
  // One person may stand here several times, as `ownerOfTwo` does with a different role at each
  // shop, and one shop may have several owners, as the bakery does.
  const roles: [DemoName, MerchantRecord, Membership['role']][] = [
    ['owner', lotusAndLoom, 'OWNER'],
    ['admin', lotusAndLoom, 'ADMIN'],
    ['manager', lotusAndLoom, 'MANAGER'],
    ['operations', lotusAndLoom, 'OPERATIONS'],
    ['finance', lotusAndLoom, 'FINANCE'],
    ['support', lotusAndLoom, 'SUPPORT'],
    ['sellerApp', lotusAndLoom, 'SELLER_APP'],
    ['viewOnly', lotusAndLoom, 'VIEW_ONLY'],
    ['ownerOfTwo', teaHouse, 'OWNER'],
    ['ownerOfTwo', lotusAndLoom, 'ADMIN'],
    ['twoFactorOwner', crumbs, 'OWNER'],
    ['noPhone', crumbs, 'OWNER'],
    ['noPassword', crumbs, 'OWNER'],
    ['secureOwner', emberAndOak, 'OWNER'],
    ['malaysianOwner', batikBay, 'OWNER'],
    ['limitedOperations', newcomers.limited, 'OPERATIONS'],
  ];
  // The keys of `newcomers` are sign-in names, which createNewcomers has the compiler check.
  // Object.entries widens them to plain strings, hence the cast.
  for (const [owner, merchant] of Object.entries(newcomers)) {
    roles.push([owner as DemoName, merchant, 'OWNER']);
  }
  return roles.map(([person, merchant, role]) => ({
    userId: getUserId(person),
    merchantId: merchant.id,
    role,
  }));
}

type CompanyPlan = {
  /** How many payments Lotus & Loom takes. */
  paymentsADay: number;
  /** About one a day. */
  unpaidLinkCount?: number;
  /**
   * Settlements count as open from this many days before now: with 2, from the day before
   * yesterday on.
   */
  unsettledDays?: number;
  /**
   * Overrides for Lotus & Loom alone.
   */
  shopDetails?: Partial<MerchantRecord>;
};

/** The merchants of a scenario, their users and their payments. */
export function createCompany(
  now: Date,
  { paymentsADay, unpaidLinkCount = 40, unsettledDays = 2, shopDetails }: CompanyPlan,
): WorldData {
  // Each merchant is created once and the same object is passed on, so every part of the world
  // refers to the same ids.
  const activeShops = createShops(now, shopDetails);
  const { lotusAndLoom, teaHouse, emberAndOak, batikBay } = activeShops;
  const newcomers = createNewcomers(now);
  // With no payments a day Lotus & Loom loses its sale day too, while the tea house and the others
  // still sell.
  const ledger = createLedger({ ...activeShops, ...newcomers }, { now, paymentsADay });

  const createPayouts = (merchant: MerchantRecord, latestStatuses: SettlementRecord['status'][]) =>
    createSettlements(ledger, merchant, {
      now,
      unsettledSince: addDays(now, -unsettledDays),
      latestStatuses,
    });
  // Spreading the ledger hands over payments, refunds and adjustments together.
  const createLinks = (merchant: MerchantRecord, owner: DemoName, unpaidCount: number) =>
    createPaymentLinks(merchant, getUserId(owner), { ...ledger, now, unpaidCount });

  // The organisations are a constant of their module, so each world gets a deep copy; otherwise a
  // change in one world would show up in the next.
  return {
    organisations: structuredClone(organisations),
    users: createPeople(),
    memberships: createMemberships(activeShops, newcomers),
    merchants: [...Object.values(activeShops), ...Object.values(newcomers)],
    ...ledger,
    settlements: [
      ...createPayouts(lotusAndLoom, ['CREATED']),
      ...createPayouts(teaHouse, ['CREATED', 'INITIATED']),
      ...createPayouts(emberAndOak, []),
      ...createPayouts(batikBay, ['FAILED']),
    ],
    paymentLinks: [
      ...createLinks(lotusAndLoom, 'owner', unpaidLinkCount),
      ...createLinks(teaHouse, 'ownerOfTwo', 6),
      ...createLinks(batikBay, 'malaysianOwner', 6),
    ],
    qrCodes: createQrCodes(lotusAndLoom, ledger.payments),
    orders: [],
  };
}
