/*
 * Builds the payment links of one merchant from two kinds of seeds: links that one of its payments
 * came through, and links without a payment. The seeds are merged, sorted by creation and only
 * then numbered, so ids, reference numbers, notes and reminders follow a link's place in the
 * sorted list, not its origin. createLink supplies the defaults, and whatever a seed states wins
 * over them.
 */
import { addDays, DAY, MINUTE, startOfDay } from '../world/days';
import { getCurrency } from '../world/money';
import type { MerchantRecord, PaymentLinkRecord, PaymentRecord } from '../world/records';
import { CUSTOMERS } from './customers';
import { pick } from './payments';

const AMOUNTS = [10_000, 149_900, 1_999, 75_000, 500_000];

const PURPOSES = [null, 'Advance for the Diwali hampers', 'Two silk stoles', null, 'Repair'];

/**
 * The four picked fields have no default in createLink, so every seed must bring them.
 */
type LinkSeed = Partial<PaymentLinkRecord> &
  Pick<PaymentLinkRecord, 'amount' | 'currency' | 'customer' | 'createdAt'>;

function createLink(
  merchant: MerchantRecord,
  userId: string,
  index: number,
  seed: LinkSeed,
): PaymentLinkRecord {
  const { email, phone } = seed.customer;
  return {
    id: `plink_${merchant.id.slice(0, 6)}${String(index).padStart(8, '0')}`,
    merchantId: merchant.id,
    userId,
    isPartiallyPayable: false,
    referenceId: index % 4 === 0 ? `BILL-${500 + index}` : null,
    description: pick(PURPOSES, index),
    notes: index % 3 === 0 ? { order_id: `LL-${2000 + index}` } : {},
    notifyBy: { sms: phone !== null, email: email !== null },
    hasReminders: index % 2 === 0,
    updatedAt: seed.createdAt,
    expireBy: null,
    cancelledAt: null,
    deletedAt: null,
    paymentIds: [],
    ...seed,
  };
}

/** Some of the payments came through a link that was sent an hour before; every third paid only a part. */
function listPaidSeeds(payments: PaymentRecord[]): LinkSeed[] {
  // This index counts all payments of the merchant, the one in map just the links that were kept.
  // With every payment captured, places 3, 7 and 11 become links 0, 1 and 2. Link 1 asks for
  // 85,000 more than was paid, so a payment of 350,000 belongs to a link of 435,000.
  return payments
    .filter(({ status }, index) => status === 'CAPTURED' && index % 4 === 3)
    .slice(0, 12)
    .map(({ id, amount, currency, customer, createdAt }, index) => ({
      amount: index % 3 === 1 ? amount + 85_000 : amount,
      isPartiallyPayable: index % 3 === 1,
      currency,
      customer,
      createdAt: new Date(createdAt.getTime() - 60 * MINUTE),
      updatedAt: createdAt,
      paymentIds: [id],
    }));
}

/** The third was created just before midnight, where days are easily mixed up. */
function listUnpaidSeeds(merchant: MerchantRecord, count: number, now: Date): LinkSeed[] {
  const lateYesterday = startOfDay(now, merchant.country).getTime() - 2 * MINUTE;
  return Array.from({ length: count }, (_, index) => {
    // Links 0 and 1 are 20 and 40 minutes old, link 3 is 2.7 days old. Index 2 ignores its age and
    // takes the moment before midnight.
    const age = index < 2 ? (index + 1) * 20 * MINUTE : index * 0.9 * DAY;
    const createdAt = new Date(index === 2 ? lateYesterday : now.getTime() - age);
    // Lies between creation and now, so a link that was cancelled, deleted or due to expire then
    // is already past that point.
    const halfway = new Date((createdAt.getTime() + now.getTime()) / 2);
    const fates: Partial<PaymentLinkRecord>[] = [
      { expireBy: addDays(now, 7) },
      { currency: 'USD' },
      { cancelledAt: halfway, updatedAt: halfway },
      { expireBy: halfway },
      { isPartiallyPayable: true },
      { deletedAt: halfway, updatedAt: halfway },
    ];
    // The fate comes last so that USD can replace the merchant's own currency. Five amounts
    // against six fates repeat a pairing only after thirty links.
    return {
      amount: pick(AMOUNTS, index),
      currency: getCurrency(merchant),
      customer:
        index % 7 === 6 ? { email: null, phone: null } : pick(CUSTOMERS[merchant.country], index),
      createdAt,
      ...pick(fates, index),
    };
  });
}

/** Newest first. */
export function createPaymentLinks(
  merchant: MerchantRecord,
  userId: string,
  { payments, unpaidCount, now }: { payments: PaymentRecord[]; unpaidCount: number; now: Date },
): PaymentLinkRecord[] {
  const ownPayments = payments.filter(({ merchantId }) => merchantId === merchant.id);
  return [...listPaidSeeds(ownPayments), ...listUnpaidSeeds(merchant, unpaidCount, now)]
    .toSorted((one, other) => +other.createdAt - +one.createdAt)
    .map((seed, index) => createLink(merchant, userId, index, seed));
}
