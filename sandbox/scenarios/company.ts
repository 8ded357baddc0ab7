import { type DemoName, demoSignIns } from '../demoSignIns';
import { addDays } from '../world/days';
import { getBalance } from '../world/ledger';
import type { Membership, MerchantRecord, OrganisationRecord, UserRecord } from '../world/records';
import { createUser } from '../world/users';
import type { WorldData } from '../world/world';
import { createActivatedMerchant, createNewMerchant } from './merchants';
import { chargeInDollars, createPayments, createRefund, createSlowedRefund } from './payments';
import { requestChanges } from './workflows';

export const KESTRANE = 'org_Kestrane000001';
const ONDREL = 'org_Ondrel00000001';

const organisations: OrganisationRecord[] = [
  {
    id: KESTRANE,
    name: { display: 'Kestrane' },
    code: 'kestrane',
    domain: 'dashboard.kestrane.test',
    email: { from: 'no-reply@kestrane.test', to: 'support@kestrane.test' },
    allowedEmailDomains: [],
  },
  {
    id: ONDREL,
    name: { display: 'Ondrel' },
    code: 'ondrel',
    domain: 'dashboard.ondrel.test',
    email: { from: 'no-reply@ondrel.test', to: 'support@ondrel.test' },
    allowedEmailDomains: [],
  },
];

/** The first word of who someone is. */
function createPerson(person: DemoName, details: Partial<UserRecord> = {}): UserRecord {
  const { who, email, phone, password } = demoSignIns[person];
  return createUser({
    id: `user_${person}`,
    organisationId: KESTRANE,
    name: who.split(' ', 1)[0],
    email,
    phone: phone || null,
    password: password || null,
    isSignUpViaEmail: true,
    isEmailVerified: true,
    isContactNumberVerified: true,
    ...details,
  });
}

function createMalaysianMerchant(now: Date): MerchantRecord {
  const merchant = createActivatedMerchant('BatikBay000001', 'Batik Bay', now);
  return { ...merchant, country: 'MY', gstins: [] };
}

/** A shop's last days are in its balance; what came before has gone to its bank. */
function settle(data: WorldData, merchant: MerchantRecord, unsettledSince: Date) {
  const settledPayments = data.payments.filter(({ createdAt }) => createdAt < unsettledSince);
  merchant.settledAmount = getBalance({ ...data, payments: settledPayments }, merchant);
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

/** Some merchants, everyone who signs in for them, and the payments that Lotus & Loom took. */
export function createCompany(
  now: Date,
  { paymentCount, unsettledDays = 2 }: { paymentCount: number; unsettledDays?: number },
): WorldData {
  const shop = createActivatedMerchant('LotusLoom00001', 'Lotus & Loom', now);
  const teaHouse = createActivatedMerchant('TeaHouse000001', 'Mohan’s Tea House', now);
  const bakery = createActivatedMerchant('Crumbs00000001', 'Crumbs', now);
  const batikBay = createMalaysianMerchant(now);
  requestChanges({ teaHouse, bakery, batikBay }, now);
  const newcomers = {
    newOwner: createNewMerchant('CycleWorks0001', null, now),
    unverifiedEmail: createNewMerchant('PaperBoats0001', 'Paper Boats', now),
    unverifiedPhone: createNewMerchant('KiteHouse00001', 'Kite House', now),
  };

  const roles: [DemoName, MerchantRecord, Membership['role']][] = [
    ['owner', shop, 'OWNER'],
    ['newOwner', newcomers.newOwner, 'OWNER'],
    ['twoFactorOwner', bakery, 'OWNER'],
    ['ownerOfTwo', teaHouse, 'OWNER'],
    ['ownerOfTwo', shop, 'ADMIN'],
    ['malaysianOwner', batikBay, 'OWNER'],
    ['support', shop, 'SUPPORT'],
    ['sellerApp', shop, 'SELLER_APP'],
    ['viewOnly', shop, 'VIEW_ONLY'],
    ['manager', shop, 'MANAGER'],
    ['unverifiedEmail', newcomers.unverifiedEmail, 'OWNER'],
    ['unverifiedPhone', newcomers.unverifiedPhone, 'OWNER'],
    ['noPhone', bakery, 'ADMIN'],
    ['noPassword', bakery, 'ADMIN'],
  ];

  const shopPayments = createPayments(shop, paymentCount, now).map((payment, index) => {
    if (index === 3) return chargeInDollars(payment);
    // Too old for a refund that takes its time.
    return index === paymentCount - 1 ? { ...payment, createdAt: addDays(now, -200) } : payment;
  });
  const payments = [
    ...shopPayments,
    ...createPayments(teaHouse, 12, now),
    ...createPayments(batikBay, 12, now),
  ];

  const data: WorldData = {
    organisations: structuredClone(organisations),
    users: [
      createPerson('owner'),
      createPerson('newOwner'),
      createPerson('twoFactorOwner', { isTwoFactorEnabled: true }),
      createPerson('ownerOfTwo'),
      createPerson('malaysianOwner', { organisationId: ONDREL }),
      createPerson('support'),
      createPerson('sellerApp'),
      createPerson('viewOnly'),
      createPerson('manager'),
      createPerson('unverifiedEmail', { isEmailVerified: false }),
      createPerson('unverifiedPhone', { isContactNumberVerified: false }),
      createPerson('noPhone', { isContactNumberVerified: false }),
      createPerson('noPassword', { isSignUpViaEmail: false }),
    ],
    memberships: roles.map(([person, merchant, role]) => ({
      userId: `user_${person}`,
      merchantId: merchant.id,
      role,
    })),
    merchants: [shop, teaHouse, bakery, batikBay, ...Object.values(newcomers)],
    payments,
    refunds: createRefunds(payments),
    orders: [],
  };
  for (const merchant of data.merchants) settle(data, merchant, addDays(now, -unsettledDays));
  return data;
}
