/*
 * Serves the merchant record and decides field by field who may see what. `merchantById` only
 * checks that the user has some role in the business and returns the raw record; the resolvers
 * under `types` then run for each requested field, and most details demand a completed sign-in
 * there. Roles that may not read bank details or keys get blanks or an empty list, so that the
 * rest of the answer still arrives. Some fields are not stored but worked out on reading, such as
 * the escalations and the logo address.
 */
import type { DomainResolvers } from '../schema';
import { getRole, member, refuse, signedIn, type Visit } from '../visit';
import { getEscalations } from '../world/activation';
import { hasKeyAccess } from '../world/apiKeys';
import { getLogoUrl } from '../world/logos';
import type { MerchantRecord, Role } from '../world/records';
import { DETAILS_EDITORS } from '../world/roles';
import { DONE } from './outcomes';

/**
 * Details that need a completed sign-in but no particular role. A name added here gets its guard
 * from `showAfterSignIn`.
 */
const KEPT_DETAILS = ['contactPerson', 'business', 'stakeholder', 'document'] as const;

const KEY_READERS: Role[] = ['OWNER', 'ADMIN', 'SELLER_APP'];

/**
 * Before the second factor, a session may read the names of the user's businesses, but not these
 * details.
 */
function showAfterSignIn<Detail>(getDetail: (merchant: MerchantRecord, role?: Role) => Detail) {
  // The session is checked when the field is read, and a missing session is refused like an
  // incomplete one. The role is looked up for the merchant being shown, which need not be the one
  // the request is made for.
  return (merchant: MerchantRecord, _args: unknown, { world, session }: Visit) =>
    session?.isComplete
      ? getDetail(merchant, getRole(world, session.userId, merchant.id))
      : refuse('Finish signing in first.');
}

/**
 * Somebody without a role is among none of them.
 */
const isAmong = (roles: Role[], role?: Role) => role !== undefined && roles.includes(role);

/**
 * Screens ask for the whole record at once, so bank details that a role may not read are left out
 * instead of refused.
 */
function showBank({ bank }: MerchantRecord, role?: Role): MerchantRecord['bank'] {
  // One blank stands in for all three fields. The bank is copied and not changed, so the stored
  // details survive.
  const hidden = { value: null, suggestedValue: null, clarificationReasons: null };
  return isAmong(DETAILS_EDITORS, role)
    ? bank
    : { ...bank, accountName: hidden, accountNumber: hidden, ifsc: hidden };
}

export const merchantResolvers: DomainResolvers = {
  Query: {
    merchantById: signedIn(({ id }: { id: string }, { world, user }) => {
      const merchant = world.merchants.find((candidate) => candidate.id === id);
      // An unknown id and a business of others get the same answer, so it doesn't tell which ids
      // exist.
      if (!merchant || !getRole(world, user.id, id)) refuse('You have no access to this business.');
      return merchant;
    }),
    merchantAnalytics: member((_args, { merchant, role }) => ({
      data: {
        merchantId: merchant.id,
        activationStatus: merchant.activation.status,
        userRole: role,
      },
    })),
    merchantSupportDetails: member((_args, { merchant }) => ({
      __typename: 'MerchantSupportDetailsSuccessResponse',
      ...DONE,
      details: {
        email: merchant.contactPerson.email.value,
        phone: merchant.contactPerson.phone.value,
        websiteUrl: merchant.business.websites[0]?.value || null,
      },
    })),
    merchantFeatureFlags: member(({ names }: { names: string[] }, { merchant }) =>
      names.map((name) => ({ name, isEnabled: merchant.featureFlags.includes(name) })),
    ),
  },
  types: {
    // Forms send numbers as text, and an empty one for none.
    MerchantNumberField: {
      // "12" becomes 12 and "" becomes null. The text "0" isn't empty and gives 0.
      value: ({ value }: { value: unknown }) => (value ? Number(value) : null),
    },
    Merchant: {
      ...Object.fromEntries(
        KEPT_DETAILS.map((detail) => [detail, showAfterSignIn((merchant) => merchant[detail])]),
      ),
      bank: showAfterSignIn(showBank),
      logo: (merchant: MerchantRecord, _args: unknown, { origin }: Visit) =>
        getLogoUrl(merchant, origin),
      apiKeys: showAfterSignIn(({ apiKeys }, role) => (isAmong(KEY_READERS, role) ? apiKeys : [])),
      // This field spells the role "SELLERAPP", while `UserRole.payments` has "SELLER_APP".
      role: ({ id }: MerchantRecord, _args: unknown, { world, session }: Visit) => {
        // Every other role passes through unchanged, and without a session there is none to look
        // up.
        const role = session && getRole(world, session.userId, id);
        return role === 'SELLER_APP' ? 'SELLERAPP' : role;
      },
      activation: (merchant: MerchantRecord, _args: unknown, { world }: Visit) => ({
        ...merchant.activation,
        merchantEscalations: getEscalations(world, merchant),
      }),
      isTwoFactorEnabled: () => false,
      hasApiKeyAccess: hasKeyAccess,
      configurations: ({ transactionReportEmail }: MerchantRecord) => ({ transactionReportEmail }),
    },
    // The website is kept once, wherever in the record it is asked for.
    MerchantBusiness: {
      // The websites come after the spread so that they win over any in the channels. Entries
      // without a value are left out.
      paymentAcceptanceChannels: (business: MerchantRecord['business']) => ({
        ...business.paymentAcceptanceChannels,
        websites: { urls: business.websites.filter(({ value }) => value) },
      }),
    },
  },
};
