/*
 * Creates, lists, cancels and sends payment links, and works out the fields that a link shows. A
 * link record holds no status: `getStatus` derives it whenever it is needed, from filtering a list
 * to deciding whether a link may be cancelled. Creation runs in a fixed order of checking, storing
 * and sending, so that a faulty request leaves neither a link nor a message. Every lookup is tied
 * to the merchant of the visit. The resolvers under `types` turn the stored record into the shape
 * of the schema.
 */
import { isEmailAddress } from '../scalars';
import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { getRole, type MemberVisit, memberAs, refuse, type Visit } from '../visit';
import { isWithin } from '../world/days';
import { createId } from '../world/ids';
import { getMerchantOf } from '../world/merchants';
import { type Money, toMoney } from '../world/money';
import { getPaidAmount, getPayments, getStatus, getUrl } from '../world/paymentLinks';
import type { PaymentLinkRecord, Role } from '../world/records';
import { MONEY_READERS, SELLERS } from '../world/roles';
import { showCustomer } from './customers';
import { type CustomerFilter, hasNote, isFrom } from './listFilters';
import { DONE, decline } from './outcomes';
import { type Position, takePage } from './paging';

const LINK_READERS: Role[] = [...MONEY_READERS, 'SELLER_APP'];
const LINK_CREATORS: Role[] = [...SELLERS, 'SELLER_APP'];
/**
 * Each list extends another, so a role added to `LINK_CREATORS` may send links as well.
 */
const LINK_SENDERS: Role[] = [...LINK_CREATORS, 'FINANCE'];

/**
 * In hundredths of the currency, so a first part payment is at least 1.
 */
const LEAST_FIRST_PAYMENT = 100;

type LinksArguments = Position & {
  customer?: CustomerFilter;
  fromDate?: Date;
  toDate?: Date;
  status?: SchemaType<'PaymentLinkStatusEnum'>[];
  notes?: string;
};

/**
 * A filter that is left out lets every link pass, and so does an empty list of statuses. The
 * status comes last because it has to be derived for each link, which the earlier conditions spare
 * those they rule out.
 */
function findLinks({ world, merchant }: MemberVisit, args: LinksArguments) {
  const { customer, status, notes } = args;
  return world.paymentLinks.filter(
    (link) =>
      link.merchantId === merchant.id &&
      isWithin(link.createdAt, args) &&
      isFrom(link.customer, customer) &&
      hasNote(link.notes, notes) &&
      (!status?.length || status.includes(getStatus(world, link))),
  );
}

function findLink({ world, merchant }: MemberVisit, id: string): PaymentLinkRecord | undefined {
  const link = world.paymentLinks.find((candidate) => candidate.id === id);
  // A link of another merchant is treated as if it didn't exist.
  return link?.merchantId === merchant.id ? link : undefined;
}

/**
 * For the mutations, which can't go on without a link. `paymentLinkById` uses `findLink` instead
 * and answers with nothing when there is none.
 */
function getLink(visit: MemberVisit, id: string): PaymentLinkRecord {
  return findLink(visit, id) ?? refuse('No db records found.');
}

type CreateArguments = {
  amount: Money;
  description?: string;
  customer?: { email?: string | null; phone?: { number: string } | null };
  referenceId?: string;
  autoReminder?: boolean;
  expireBy?: Date;
  notifyBy?: { sms?: boolean; email?: boolean };
  notes?: Record<string, unknown>;
  isPartiallyPayable?: boolean;
};

/** Why the link can't be made, in words for the merchant. */
function findFault({ world, merchant }: MemberVisit, args: CreateArguments): string | undefined {
  // The checks run in order and the first fault is the one reported. Undefined means that the link
  // can be made.
  const { amount, customer, notifyBy, expireBy } = args;
  const email = customer?.email;
  const phone = customer?.phone?.number;
  // Any flag that begins with this name will do, whatever follows it.
  if (!merchant.featureFlags.some((name) => name.startsWith('paymentlinks_v2'))) {
    return 'Payment links are not available to your business.';
  }
  if (!merchant.activation.isActivated) return 'Your business cannot take payments yet.';
  if (amount.value < 1) return 'The amount must be more than zero.';
  if (email && !isEmailAddress(email)) return 'The email address is not valid.';
  // Eight to fifteen digits with an optional plus; spaces and hyphens are refused. An empty phone
  // or email counts as none and skips its check.
  if (phone && !/^\+?\d{8,15}$/.test(phone)) return 'The mobile number is not valid.';
  // Asking for a message needs the matching contact: `sms` without a phone is a fault even if
  // there is an email address.
  if ((notifyBy?.email && !email) || (notifyBy?.sms && !phone)) {
    return 'The customer has no such contact.';
  }
  // A link that expires at this very moment is refused too.
  if (expireBy && expireBy <= world.now()) return 'The link must expire later than now.';
  return undefined;
}

function createLink({ world, merchant, user }: MemberVisit, args: CreateArguments) {
  // Read once, so that a new link has the same time of creation and update.
  const now = world.now();
  // The email is stored in lower case because `isFrom` lowers the wanted address and then compares
  // exactly. Contacts use `||` so that an empty text becomes null; the other fields use `??` and
  // keep an empty text.
  const link: PaymentLinkRecord = {
    id: createId('plink_'),
    merchantId: merchant.id,
    userId: user.id,
    amount: args.amount.value,
    currency: args.amount.currency.code,
    isPartiallyPayable: args.isPartiallyPayable ?? false,
    referenceId: args.referenceId ?? null,
    description: args.description ?? null,
    notes: args.notes ?? {},
    customer: {
      email: args.customer?.email?.toLowerCase() || null,
      phone: args.customer?.phone?.number || null,
    },
    notifyBy: { sms: args.notifyBy?.sms ?? false, email: args.notifyBy?.email ?? false },
    hasReminders: args.autoReminder ?? false,
    createdAt: now,
    updatedAt: now,
    expireBy: args.expireBy ?? null,
    cancelledAt: null,
    deletedAt: null,
    paymentIds: [],
  };
  // New links go to the front, and filtering and paging keep that order, so the latest comes
  // first.
  world.paymentLinks.unshift(link);
  return link;
}

/**
 * Puts the message into the world's list, where `to` is a phone number or an email address. The
 * code is null as this message carries none.
 */
function send({ world, merchant }: MemberVisit, link: PaymentLinkRecord, to: string) {
  const text = `${merchant.name.display} asks for a payment: ${getUrl(link, merchant.country)}`;
  world.messages.push({ to, text, code: null, sentAt: world.now() });
}

export const paymentLinkResolvers: DomainResolvers = {
  Query: {
    paymentLinks: memberAs(LINK_READERS, (args: LinksArguments, visit) => {
      // The total counts all links that match, not just the page. With 12 matches, an offset of 10
      // and a limit of 5, the page has 2 links and the total is 12.
      const { page, ...position } = takePage(findLinks(visit, args), args);
      return { paymentLinks: page, ...position };
    }),
    paymentLinkById: memberAs(LINK_READERS, ({ id }: { id: string }, visit) => findLink(visit, id)),
  },

  Mutation: {
    paymentLinkCreate: memberAs(LINK_CREATORS, (args: CreateArguments, visit) => {
      const fault = findFault(visit, args);
      if (fault) return decline(fault);
      const link = createLink(visit, args);
      const { customer, notifyBy } = link;
      // Both messages can go out for one link. `findFault` has already turned down a wish for a
      // channel without a contact.
      if (notifyBy.sms && customer.phone) send(visit, link, customer.phone);
      if (notifyBy.email && customer.email) send(visit, link, customer.email);
      return { ...DONE, paymentLink: link };
    }),
    paymentLinkCancel: memberAs(LINK_CREATORS, ({ id }: { id: string }, visit) => {
      const link = getLink(visit, id);
      // This rules out partly paid links as well, since their status is `PARTIALLY_PAID`.
      if (getStatus(visit.world, link) !== 'CREATED') {
        return decline('Only a link that nobody has paid yet can be cancelled.');
      }
      // The record has no status to set, so this date is the mark of a cancelled link.
      link.cancelledAt = visit.world.now();
      link.updatedAt = link.cancelledAt;
      return DONE;
    }),
    paymentLinkNotify: memberAs(
      LINK_SENDERS,
      ({ id, medium }: { id: string; medium: 'SMS' | 'EMAIL' }, visit) => {
        const link = getLink(visit, id);
        const recipient = medium === 'SMS' ? link.customer.phone : link.customer.email;
        const status = getStatus(visit.world, link);
        // Unlike cancelling, sending is still allowed after a part payment, because the rest is
        // due.
        if (status !== 'CREATED' && status !== 'PARTIALLY_PAID') {
          return decline('The link can no longer be paid.');
        }
        if (!recipient) return decline('The customer has no such contact.');
        send(visit, link, recipient);
        // Set only after the message went out, and never back to false: the link remembers each
        // channel that was used.
        link.notifyBy = { ...link.notifyBy, [medium === 'SMS' ? 'sms' : 'email']: true };
        return DONE;
      },
    ),
  },

  types: {
    PaymentLink: {
      // The order's id is derived and not stored: `plink_abc` always gives `order_abc`.
      orderId: ({ id }: PaymentLinkRecord) => id.replace('plink_', 'order_'),
      url: (link: PaymentLinkRecord, _args: unknown, { world }: Visit) =>
        getUrl(link, getMerchantOf(world, link).country),
      status: (link: PaymentLinkRecord, _args: unknown, { world }: Visit) => getStatus(world, link),
      amount: (link: PaymentLinkRecord, _args: unknown, { world }: Visit) => {
        const { amount, currency, isPartiallyPayable } = link;
        // For a link of 500 with 200 paid, 300 are due. The due amount never falls below 0, and
        // the smallest first payment never exceeds the link: one of 60 shows 60 instead of 100.
        const paid = getPaidAmount(world, link);
        return {
          generated: toMoney(amount, currency),
          paid: toMoney(paid, currency),
          due: toMoney(Math.max(amount - paid, 0), currency),
          firstMinimumPartialAmount: isPartiallyPayable
            ? toMoney(Math.min(amount, LEAST_FIRST_PAYMENT), currency)
            : null,
        };
      },
      customer: showCustomer,
      reminder: (link: PaymentLinkRecord, _args: unknown, { world }: Visit) => {
        // Reminders count as completed from the first part payment on, because only `CREATED` is
        // waiting. A link without reminders is `DISABLED` whatever its status.
        const isWaiting = getStatus(world, link) === 'CREATED';
        const activeStatus = isWaiting ? 'IN_PROGRESS' : 'COMPLETED';
        return {
          isEnabled: link.hasReminders,
          status: link.hasReminders ? activeStatus : 'DISABLED',
        };
      },
      // `expiredAt` repeats the deadline only if the link really ended that way; one paid or
      // cancelled earlier shows null there.
      dates: (link: PaymentLinkRecord, _args: unknown, { world }: Visit) => ({
        createdAt: link.createdAt,
        updatedAt: link.updatedAt,
        expireBy: link.expireBy,
        expiredAt: getStatus(world, link) === 'EXPIRED' ? link.expireBy : null,
        cancelledAt: link.cancelledAt,
        deletedAt: link.deletedAt,
      }),
      payments: (link: PaymentLinkRecord, _args: unknown, { world, session }: Visit) => {
        // Reading or creating a link takes other roles than reading its payments, so this field
        // checks for itself. The role is the one in the link's own merchant, and a visit without a
        // session is refused.
        const role = session && getRole(world, session.userId, link.merchantId);
        if (!role || !MONEY_READERS.includes(role)) refuse('Your role does not allow this.');
        return getPayments(world, link);
      },
      user: ({ userId }: PaymentLinkRecord, _args: unknown, { world }: Visit) =>
        world.users.find(({ id }) => id === userId),
    },
  },
};
