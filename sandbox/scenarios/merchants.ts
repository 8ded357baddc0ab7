/*
 * Creates merchant records at two stages: just signed up, with nearly every answer empty, and
 * fully activated. The activated merchant starts as a new one and has its parts replaced by the
 * shop's details and those of its owner's demo sign-in. Small helpers wrap each answer in the
 * shape that forms expect and give every record objects of its own, since later steps change
 * records in place. All times are counted back from the given `now`, so a scenario looks equally
 * old whenever it starts.
 */
import { demoSignIns } from '../demoSignIns';
import { addDays } from '../world/days';
import { createHandle } from '../world/paymentHandles';
import type { MerchantRecord } from '../world/records';
import type { Shop } from './shops';

/**
 * `satisfies` refuses a name that is no document of a merchant, but it does not notice one left
 * out. A missing name leaves that document undefined, and setting its `values`, as createApplicant
 * does, would then throw.
 */
const DOCUMENT_NAMES = [
  'aadharFront',
  'aadharBack',
  'passportFront',
  'passportBack',
  'driverLicenseFront',
  'driverLicenseBack',
  'voterIdFront',
  'voterIdBack',
  'cancelledCheque',
  'bankVerificationLetter',
  'bankStatement',
  'businessRegistration',
  'msmeCertificate',
  'shopEstablishmentCertificate',
  'gstCertificate',
  'businessPan',
  'personalPan',
  'form12a',
  'form80g',
  'amfiCertificate',
  'slaAmfiCertificate',
  'nbfcRegistrationCertificate',
  'slaNbfcRegistrationCertificate',
  'irdaiRegistrationCertificate',
  'slaIrdaiRegistrationCertificate',
  'ffmcLicense',
  'slaFfmcLicense',
  'sebiRegistrationCertificate',
  'slaSebiRegistrationCertificate',
  'iataCertificate',
  'slaIataCertificate',
  'affiliationCertificate',
] as const satisfies (keyof MerchantRecord['document'])[];

/**
 * Wraps an answer together with the room for a suggestion and for questions about it. Each call
 * returns a new object, so that writing to one field's `value` leaves every other field alone.
 */
function createField<Value>(value: Value) {
  return { value, suggestedValue: null, clarificationReasons: null };
}

/**
 * Takes a partial address so that `{}` gives an empty one with all values null. The country is
 * filled in only along with a city: without that condition an untouched address would already say
 * 'IN'. The district repeats the city.
 */
function createAddress({ line1, city, state, zipCode, country = 'IN' }: Partial<Shop['address']>) {
  return {
    line1: createField(line1 ?? null),
    line2: createField<string | null>(null),
    city: createField(city ?? null),
    zipCode: createField(zipCode ?? null),
    state: createField(state ?? null),
    district: createField(city ?? null),
    country: createField(city ? country : null),
  };
}

/**
 * Gives every document an entry without uploads, so that other code can read or set `values`
 * without first checking that the entry exists.
 */
function createDocuments(): MerchantRecord['document'] {
  const entries = DOCUMENT_NAMES.map((name) => [
    name,
    { values: [], verificationStatus: null, clarificationReasons: null },
  ]);
  // The pairs are typed as plain arrays, which makes this result `any`. The compiler therefore
  // does not check that every document is there; the list of names has to be complete.
  return Object.fromEntries(entries);
}

/** A merchant who has just signed up and told nothing about the business yet. */
export function createNewMerchant(
  id: string,
  name: string | null,
  createdAt: Date,
): MerchantRecord {
  // Everything starts out closed or empty: no activation status, no milestone, no keys, no payment
  // handle. Sets, arrays and fields are created on each call and so belong to this merchant alone.
  // A null name goes into all three names, for someone who has not told it yet. The bank account's
  // id derives from the merchant's, so unique merchant ids keep it unique too. Callers that need
  // other feature flags replace the whole list.
  return {
    id,
    name: { registered: name, display: name, billing: name },
    logo: null,
    country: 'IN',
    createdAt,
    isFundsOnHold: false,
    isSettlementBlocked: false,
    reserveBalance: 0,
    credits: { amount: 0, fee: 0, refund: 0 },
    activation: {
      status: null,
      milestone: null,
      activationStatusChangeLogs: [],
      allowedStatus: [],
      isActivated: false,
      paymentsActivatedAt: null,
      documentsSubmittedAt: null,
      flow: null,
      dedupe: { isMatch: false, isUnderReview: false },
      progressPercent: 0,
      canSubmitForm: false,
      isFormLocked: false,
      isFormSubmitted: false,
      isInternational: false,
      isHardLimitReached: false,
      merchantEscalations: null,
    },
    contactPerson: {
      name: createField<string | null>(null),
      email: createField<string | null>(null),
      phone: createField<{ number: string | null; countryCode: string | null } | null>(null),
    },
    business: {
      type: createField<MerchantRecord['business']['type']['value']>(null),
      parentCategory: createField<string | null>(null),
      category: createField<string | null>(null),
      subCategory: createField<string | null>(null),
      model: createField<string | null>(null),
      websites: [],
      paymentAcceptanceChannels: {
        websites: { urls: [] },
        android: { urls: [] },
        ios: { urls: [] },
      },
      name: createField<string | null>(null),
      billingLabel: createField<string | null>(null),
      gstin: createField<string | null>(null),
      companyCin: createField<string | null>(null),
      businessPan: createField<string | null>(null),
      address: {
        registered: createAddress({}),
        operation: createAddress({}),
      },
      shopEstablishment: { isVerifiableZone: false, number: createField<string | null>(null) },
      averageOrder: { value: null, verificationStatus: null, clarificationReasons: null },
    },
    stakeholder: {
      name: createField<string | null>(null),
      pan: createField<string | null>(null),
      panVerificationStatus: null,
      isAadharLinked: null,
      aadharEsignStatus: null,
      aadharPin: null,
    },
    bank: {
      accountName: createField<string | null>(null),
      accountNumber: createField<string | null>(null),
      ifsc: createField<string | null>(null),
      verificationStatus: null,
      verificationErrorCode: null,
      fuzzyScore: null,
    },
    document: createDocuments(),
    domesticLimit: 50_000_000,
    internationalLimit: 0,
    onboarding: {
      promoterPanVerificationAttemptCount: 0,
      companyPanVerificationAttemptCount: 0,
      bankAccountVerificationAttemptCount: 0,
      upiTerminalProcurementStatus: 'NO_BANNER',
      isMtuCouponAvailable: false,
      isMtuCouponCongratulatoryPopupEnabled: false,
      couponPopupCount: 0,
      referralSuccessPopupCount: 0,
      refereeNames: [],
      referredCount: 0,
      referralAmount: 0,
      isSignedUpReferee: false,
    },
    featureFlags: ['paymentlinks_v2'],
    bankAccountId: `ba_${id}`,
    bankAccountUpdatedAt: createdAt,
    gstins: [],
    workflows: {},
    wanted: {},
    transactionReportEmail: [],
    notifications: { sms: true, whatsApp: false },
    apiKeys: [],
    paymentHandle: null,
    knownProducts: new Set(),
    newProducts: new Set(),
  };
}

/** A small shop whose papers are all in order and which takes payments. */
export function createActivatedMerchant(
  { id, name, logo, owner, model, address, gstin, accountNumber, bankCode }: Shop,
  now: Date,
): MerchantRecord {
  // The contact details come from the demo sign-in, so the person who signs in as the owner is
  // also the one named in the merchant's papers.
  const { name: ownerName, email, phone } = demoSignIns[owner];
  // An address without a country counts as Indian. The same value later decides the dialling code:
  // '+60' for 'MY', otherwise '+91'.
  const { country = 'IN' } = address;
  // The part after the @ becomes the shop's website and the end of its app's address, so both
  // match the owner's e-mail.
  const domain = email.split('@').at(-1);
  // The dates have to keep their order: signed up 400 days ago, documents handed in 393 days ago,
  // activated 390 days ago.
  const merchant = createNewMerchant(id, name, addDays(now, -400));
  const activatedAt = addDays(now, -390);
  // Ends the old API key and starts the new one at the same moment, so the two meet without a gap
  // or an overlap.
  const newestKeySince = addDays(now, -90);
  // A spread is shallow, so each nested part that is only partly replaced spreads its own old
  // value first; without that, `activation` would lose `dedupe`, for example. The business PAN is
  // cut out of the GSTIN, characters 3 to 12: '29ABCPK4321K1Z5' gives 'ABCPK4321K'. Where the
  // GSTIN is empty, `||` turns both fields into null, as in a form left blank.
  return {
    ...merchant,
    logo: logo ?? null,
    country,
    activation: {
      ...merchant.activation,
      status: 'ACTIVATED',
      milestone: 'L2_COMPLETED',
      activationStatusChangeLogs: ['INSTANTLY_ACTIVATED', 'UNDER_REVIEW'],
      isActivated: true,
      paymentsActivatedAt: activatedAt,
      documentsSubmittedAt: addDays(now, -393),
      flow: { domestic: 'WHITELIST', international: 'GREYLIST' },
      progressPercent: 100,
      isFormLocked: true,
      isFormSubmitted: true,
    },
    contactPerson: {
      name: createField(ownerName),
      email: createField(email),
      phone: createField({ number: phone, countryCode: country === 'MY' ? '+60' : '+91' }),
    },
    business: {
      ...merchant.business,
      type: createField('PROPRIETORSHIP' as const),
      parentCategory: createField('ecommerce'),
      category: createField('ecommerce'),
      subCategory: createField('fashion_and_lifestyle'),
      model: createField(model),
      websites: [createField(`https://${domain}`)],
      paymentAcceptanceChannels: {
        ...merchant.business.paymentAcceptanceChannels,
        android: { urls: [createField(`https://apps.example/${domain}`)] },
      },
      name: createField(name),
      billingLabel: createField(name),
      gstin: createField(gstin || null),
      businessPan: createField(gstin.slice(2, 12) || null),
      address: {
        registered: createAddress(address),
        operation: createAddress(address),
      },
      averageOrder: {
        value: { min: 50_000, max: 500_000 },
        verificationStatus: 'VERIFIED',
        clarificationReasons: null,
      },
    },
    stakeholder: {
      ...merchant.stakeholder,
      name: createField(ownerName),
      pan: createField('ABCPM1234F'),
      panVerificationStatus: 'VERIFIED',
      isAadharLinked: true,
      aadharEsignStatus: 'VERIFIED',
    },
    bank: {
      ...merchant.bank,
      accountName: createField(name),
      accountNumber: createField(accountNumber),
      ifsc: createField(bankCode),
      verificationStatus: 'VERIFIED',
      fuzzyScore: 100,
    },
    gstins: [gstin],
    transactionReportEmail: [email],
    apiKeys: [
      { id: `kst_live_${id}_old`, createdAt: activatedAt, expiredAt: newestKeySince },
      { id: `kst_live_${id}_new`, createdAt: newestKeySince, expiredAt: null },
    ],
    paymentHandle: createHandle(name),
    knownProducts: new Set(['payment_link', 'payment_gateway', 'qr_code']),
  };
}
