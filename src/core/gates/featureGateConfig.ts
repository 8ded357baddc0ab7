/*
 * Holds the table that says who may use which feature, and derives the type of feature names from
 * it. isFeatureAllowed looks a feature up here and opens it when the activation status, the role
 * and the country each pass their list. The lists narrow one another, so a role that is listed
 * doesn't help a merchant whose status is not. A gate asks by the exact key, so a misspelt feature
 * is a type error.
 */
import type { MerchantActivationStatusEnum, UserRolePaymentsEnum } from '#/graphql/generated/enums';

/**
 * The roles, activation statuses and countries that may use a feature; a missing list allows all.
 */
export type FeatureGateRule = {
  /**
   * Without this list any role will do, even VIEW_ONLY, but the role still has to be known:
   * isFeatureAllowed refuses a missing role before it looks at the rule.
   */
  allowedRoles?: readonly UserRolePaymentsEnum[];
  /**
   * A new merchant's status is null, which is never an entry here. Adding this list to a rule
   * therefore closes the feature to new merchants, while a rule without it leaves the feature open
   * to them.
   */
  allowedActivationStatus?: readonly MerchantActivationStatusEnum[];
  /**
   * Compared letter by letter with the active country, so "in" would not match "IN". A country
   * that isn't known fails any list. An empty list would close the feature everywhere, unlike a
   * missing one.
   */
  allowedCountries?: readonly string[];
};

/**
 * VIEW_ONLY is a role too, but is not in this list, so a rule with ALL_STAFF is stricter than one
 * without roles. `as const` keeps the entries as literal types; as plain strings they would not
 * fit the enum that FeatureGateRule asks for.
 */
const ALL_STAFF = [
  'OWNER',
  'ADMIN',
  'MANAGER',
  'OPERATIONS',
  'SELLER_APP',
  'FINANCE',
  'SUPPORT',
] as const;
/**
 * P2PM_ACTIVATED is left out, so such a merchant can't create payment links. The rule of
 * paymentHandle writes out its own list because it admits that status as well. A status added here
 * reaches each rule that uses ACTIVE, but not that one.
 */
const ACTIVE = ['INSTANTLY_ACTIVATED', 'ACTIVATED_MCC_PENDING', 'ACTIVATED'] as const;

/**
 * The dots in the names carry no meaning: the table is flat, and "settings.gst" inherits nothing
 * from another entry. For "settings.credits" an OWNER in status ACTIVATED passes in IN, but not in
 * MY, where the country list fails. `satisfies` checks each rule and keeps the exact keys, which a
 * type annotation with Record<string, …> would widen to any string.
 */
export const featureGateConfig = {
  activationForm: { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'FINANCE'] },
  'settings.settlementBalance': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE'],
  },
  'settings.balance': { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS'] },
  'settings.credits': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS'],
    allowedActivationStatus: ACTIVE,
    allowedCountries: ['IN'],
  },
  'settings.feeBearer': { allowedRoles: ['OWNER'], allowedActivationStatus: ['ACTIVATED'] },
  'settings.transactionLimits': { allowedRoles: ALL_STAFF },
  'settings.plReminders': { allowedRoles: ALL_STAFF },
  'settings.captureAndRefund': { allowedRoles: ALL_STAFF },
  'settings.failedPaymentRecovery': { allowedRoles: ALL_STAFF },
  'settings.checkout': { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER'] },
  'settings.skipMandate': { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER'] },
  'settings.branding': { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER'] },
  'settings.trustedBadge': { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE'] },
  'settings.accountDetails': { allowedActivationStatus: ['ACTIVATED'] },
  'settings.customerSupport': { allowedRoles: ALL_STAFF },
  'settings.manageTeam': { allowedRoles: ['OWNER', 'ADMIN'] },
  'settings.gst': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE'],
    allowedCountries: ['IN'],
  },
  'settings.links.support': { allowedCountries: ['IN'] },
  businessDetails: { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'FINANCE'] },
  'payments.capturePayment': { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS'] },
  'payments.issueRefund': { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS'] },
  'payments.details': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SUPPORT'],
  },
  'paymentLink.create': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'SELLER_APP'],
    allowedActivationStatus: ACTIVE,
  },
  'paymentLink.allActions': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SELLER_APP'],
  },
  'paymentLink.duplicate': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'SELLER_APP'],
  },
  'paymentLink.share': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SELLER_APP'],
  },
  'paymentLink.cancelPaymentLink': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'SELLER_APP'],
  },
  'paymentLink.list.showSearch': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SUPPORT'],
  },
  paymentButtons: {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SELLER_APP'],
    allowedActivationStatus: ACTIVE,
  },
  'paymentGateway.generateApiKeys': { allowedRoles: ['OWNER', 'ADMIN'] },
  'paymentGateway.fetchApiKeys': { allowedRoles: ['OWNER', 'ADMIN', 'SELLER_APP'] },
  qrCodes: {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SUPPORT'],
    allowedCountries: ['IN'],
  },
  m2mReferral: { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE'] },
  couponCode: { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE'] },
  paymentHandle: {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS'],
    allowedActivationStatus: [
      'INSTANTLY_ACTIVATED',
      'ACTIVATED_MCC_PENDING',
      'ACTIVATED',
      'P2PM_ACTIVATED',
    ],
  },
  'bottomTabs.products': { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'FINANCE'] },
  'bottomTabs.transactions': {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SUPPORT'],
  },
  gstinUpdate: {
    allowedRoles: ['OWNER', 'ADMIN'],
    allowedActivationStatus: ['ACTIVATED_MCC_PENDING', 'ACTIVATED'],
  },
  bankAccountUpdate: { allowedRoles: ['OWNER', 'ADMIN'], allowedActivationStatus: ['ACTIVATED'] },
  whatsAppNotification: {
    allowedRoles: ['OWNER', 'ADMIN'],
    allowedActivationStatus: ['ACTIVATED'],
  },
  emailNotification: { allowedRoles: ['OWNER'] },
  smsNotification: {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SUPPORT'],
  },
  addFunds: { allowedRoles: ['OWNER', 'ADMIN'] },
  subscriptions: {
    allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SUPPORT'],
    allowedActivationStatus: ACTIVE,
  },
  reports: { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS', 'FINANCE', 'SUPPORT'] },
  websiteAndAppDetails: { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER'] },
  webhooks: { allowedRoles: ['OWNER', 'ADMIN', 'MANAGER'] },
} as const satisfies Record<string, FeatureGateRule>;

/**
 * A new entry in the table extends this union by itself, and removing one turns the gates that
 * still name it into type errors.
 */
export type FeaturePath = keyof typeof featureGateConfig;

/** Answers for the user, the merchant and the country. */
export type MayUse = (feature: FeaturePath) => boolean;
