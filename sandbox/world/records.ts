import type { SchemaType } from '../schemaTypes';
import type { WantedDetails, WorkflowKind, WorkflowRecord } from './selfServe';

export type Role = SchemaType<'UserRolePaymentsEnum'>;

export type UserRecord = {
  id: string;
  organisationId: string;
  name: string;
  email: string | null;
  /** Ten digits, without a country code. */
  phone: string | null;
  password: string | null;
  /** Replaces `email` once the link that was sent to the new address is opened. */
  newEmail: { address: string; token: string; merchantId: string | null } | null;
  isSignUpViaEmail: boolean;
  isEmailVerified: boolean;
  isContactNumberVerified: boolean;
  isAccountLocked: boolean;
  wrongPasswords: number;
  isTwoFactorEnabled: boolean;
  isTwoFactorEnforced: boolean;
  signupCampaign: SchemaType<'UserSignupCampaignEnum'> | null;
};

export type Membership = { userId: string; merchantId: string; role: Role };

export type OrganisationRecord = SchemaType<'Organisation'> & { id: string };

export type MerchantRecord = {
  id: string;
  name: SchemaType<'MerchantName'>;
  /** Its picture's file in `web/logos`. */
  logo: string | null;
  country: 'IN' | 'MY';
  createdAt: Date;
  isFundsOnHold: boolean;
  isSettlementBlocked: boolean;
  reserveBalance: number;
  /** Payments that cost no fee, and money set aside for fees and refunds. */
  credits: { amount: number; fee: number; refund: number };
  activation: SchemaType<'MerchantActivation'>;
  contactPerson: SchemaType<'MerchantContactPerson'>;
  business: SchemaType<'MerchantBusiness'>;
  stakeholder: SchemaType<'MerchantStakeholder'>;
  bank: SchemaType<'MerchantBank'>;
  document: SchemaType<'MerchantDocuments'>;
  domesticLimit: number;
  internationalLimit: number;
  onboarding: SchemaType<'MerchantOnboardingConfigData'>;
  /** Names of the server's switches that are on. */
  featureFlags: string[];
  bankAccountId: string;
  bankAccountUpdatedAt: Date;
  gstins: string[];
  /** Changes that the merchant has asked for. */
  workflows: Partial<Record<WorkflowKind, WorkflowRecord>>;
  wanted: WantedDetails;
  transactionReportEmail: string[];
  /** Whether the merchant also hears from the company by these. */
  notifications: { sms: boolean; whatsApp: boolean };
  apiKeys: { id: string; createdAt: Date; expiredAt: Date | null }[];
  /** Where customers pay the merchant whatever they owe: the page's name, without its "@". */
  paymentHandle: string | null;
  /** Products whose introduction the merchant has seen. */
  knownProducts: Set<string>;
  /** Products that are new and wait for the merchant's first look. */
  newProducts: Set<string>;
};

export type CurrencyCode = SchemaType<'CurrencyCodeEnum'>;

/** Amounts are whole numbers in the currency's lowest unit. */
export type PaymentRecord = {
  id: string;
  merchantId: string;
  amount: number;
  currency: CurrencyCode;
  /** The amount in the merchant's own currency. */
  convertedAmount: number;
  fee: number;
  tax: number;
  /** A payment that is refunded in full reads as refunded; that is computed, not stored. */
  status: Exclude<SchemaType<'PaymentStatusEnum'>, 'REFUNDED'>;
  createdAt: Date;
  description: string | null;
  notes: Record<string, string>;
  customer: { email: string | null; phone: string | null };
  method: SchemaType<'PaymentMethod'>;
  feeBearer: SchemaType<'FeeBearerEnum'>;
  error: { code: string; description: string; causedBy: FailureCause } | null;
};

export type FailureCause = 'customer' | 'bank' | 'business' | 'others';

export type RefundRecord = {
  id: string;
  merchantId: string;
  paymentId: string;
  amount: number;
  /** What the merchant pays for an instant refund, in the payment's currency. */
  fee: number;
  currency: CurrencyCode;
  status: SchemaType<'PaymentRefundStatusEnum'>;
  speed: SchemaType<'PaymentRefundSpeed'>;
  notes: Record<string, string>;
  createdAt: Date;
  processedAt: Date | null;
  rrn: string | null;
};

/** What moves the balance besides payments and refunds. */
export type AdjustmentRecord = {
  id: string;
  merchantId: string;
  kind: 'ADJUSTMENT' | 'REVERSAL' | 'TRANSFER';
  /** Below zero when the balance gave it. */
  amount: number;
  createdAt: Date;
};

export type SettlementRecord = {
  id: string;
  merchantId: string;
  status: SchemaType<'SettlementStatusEnum'>;
  utr: string | null;
  createdAt: Date;
  /** The payments, refunds and adjustments that it consists of. */
  sourceIds: string[];
};

export type PaymentLinkRecord = {
  id: string;
  merchantId: string;
  userId: string;
  amount: number;
  currency: CurrencyCode;
  isPartiallyPayable: boolean;
  referenceId: string | null;
  description: string | null;
  notes: Record<string, unknown>;
  customer: { email: string | null; phone: string | null };
  notifyBy: { sms: boolean; email: boolean };
  hasReminders: boolean;
  createdAt: Date;
  updatedAt: Date;
  expireBy: Date | null;
  cancelledAt: Date | null;
  deletedAt: Date | null;
  /** What customers paid through it. */
  paymentIds: string[];
};

export type QrCodeRecord = {
  id: string;
  merchantId: string;
  name: string | null;
  description: string | null;
  type: SchemaType<'QRCodeTypeEnum'>;
  usage: SchemaType<'QRCodeUsageEnum'>;
  /** In paise; without one the customer decides. */
  amount: number | null;
  createdAt: Date;
  paymentIds: string[];
};

export type OrderRecord = {
  id: string;
  merchantId: string;
  amount: number;
  currency: CurrencyCode;
  receipt: string | null;
  notes: Record<string, unknown>;
  createdAt: Date;
};

/** A one-time code that went out and was not used yet. */
export type CodeRecord = {
  purpose: CodePurpose;
  recipient: string;
  token: string;
  code: string;
  wrongTries: number;
};

export type CodePurpose =
  | 'sign-in'
  | 'phone verification'
  | 'email verification'
  | 'second factor'
  | 'identity check'
  | 'new mobile'
  | 'contact email'
  | 'aadhaar';

/** An SMS or e-mail that the company would have sent. */
export type MessageRecord = {
  to: string;
  text: string;
  code: string | null;
  link?: string;
  sentAt: Date;
};

export type SessionRecord = {
  id: string;
  csrfToken: string;
  userId: string;
  /** A session with only the first factor may do no more than finish the sign-in. */
  isComplete: boolean;
  /** How the user signed in, as the app is told. */
  source: SchemaType<'AuthSourceEnum'>;
  expiresAt: Date;
  /** Sensitive changes are open until then, after a fresh second factor. */
  stepUpUntil: Date | null;
  /** Lets a user whose e-mail is proved add a phone number. */
  newMobileToken: string | null;
};

export type FileRecord = { merchantId: string; file: File };

export type PushTokenRecord = { deviceId: string; userId: string; token: string; platform: string };
