import type { SchemaType } from '../schemaTypes';
import { checkBankAccount } from './bankAccounts';
import { parentCategories } from './lookups';
import type { MerchantRecord } from './records';

type Verdict = SchemaType<'MerchantVerificationStatusEnum'>;

/**
 * The last six characters of a PAN decide how its check ends, and whether it belongs to a known
 * merchant.
 */
const KNOWN_PANS: { [ending: string]: { isMatch: boolean; isUnderReview: boolean } } = {
  B1111B: { isMatch: true, isUnderReview: false },
  R1111R: { isMatch: true, isUnderReview: true },
};
const PAN_VERDICTS: { [ending: string]: Verdict } = { F1111F: 'NOT_MATCHED', W1111W: 'PENDING' };

/** The names that the tax office gives for a person's PAN, and below for a company's. */
const PEOPLE = ['Anita Bose', 'Dev Malhotra', 'Kavya Menon', 'Rahul Joshi', 'Sana Sheikh'];
const FIRMS = ['Banyan Crafts', 'Cycle Works', 'Lantern House', 'Monsoon Traders', 'River Books'];

const PAN = /^[a-z]{5}\d{4}[a-z]$/i;
const getEnding = (pan: string) => pan.trim().toUpperCase().slice(4);

/** How the check of a PAN ends, with the name on it if it is verified. */
function askTaxOffice(pan: string | null, names: string[]) {
  if (!pan) return { status: null, name: null };
  if (!PAN.test(pan.trim())) return { status: 'INCORRECT_DETAILS' as const, name: null };
  const ending = getEnding(pan);
  const status = PAN_VERDICTS[ending] ?? 'VERIFIED';
  const name = names[ending.charCodeAt(0) % names.length] ?? null;
  return { status, name: status === 'VERIFIED' ? name : null };
}

const findSubCategory = (wanted: string | null) =>
  parentCategories
    .flatMap((parent) => parent.categories.map((category) => ({ parent, category })))
    .flatMap(({ parent, category }) =>
      category.subCategories.map((subCategory) => ({ parent, category, subCategory })),
    )
    .find(({ subCategory }) => subCategory.value === wanted);

/** Fills in the merchant's category, and whether its line of business may be activated at once. */
function classify({ business, activation }: MerchantRecord) {
  const found = findSubCategory(business.subCategory.value);
  if (!found) return;
  const { parent, category, subCategory } = found;
  business.category.value = category.categoryValue;
  business.parentCategory.value = parent.parentCategoryValue;
  const isIndividual = business.type.value === 'UNREGISTERED';
  const domestic = isIndividual
    ? subCategory.nonRegisteredActivationFlow
    : subCategory.activationFlow;
  activation.flow = { domestic, international: 'BLACKLIST' };
}

/** Customers see the billing label as the merchant's name. */
function takeNames({ name, business }: MerchantRecord) {
  const label = business.billingLabel.value ?? name.display;
  const registered = business.name.value ?? name.registered;
  Object.assign(name, { registered, display: label, billing: label });
}

function checkPans({ activation, business, document, stakeholder }: MerchantRecord) {
  const owner = askTaxOffice(stakeholder.pan.value, PEOPLE);
  stakeholder.panVerificationStatus = owner.status;
  stakeholder.name.suggestedValue = owner.name;
  const firm = askTaxOffice(business.businessPan.value, FIRMS);
  document.businessPan.verificationStatus = firm.status;
  business.name.suggestedValue = firm.name;
  activation.dedupe = KNOWN_PANS[getEnding(stakeholder.pan.value ?? '')] ?? {
    isMatch: false,
    isUnderReview: false,
  };
}

/** What the company works out by itself whenever a merchant has saved a form. */
export function checkRecord(merchant: MerchantRecord) {
  classify(merchant);
  takeNames(merchant);
  checkPans(merchant);
  checkBankAccount(merchant);
}

export function isRefused(verdict: Verdict | null) {
  return verdict === 'FAILED' || verdict === 'INCORRECT_DETAILS' || verdict === 'NOT_MATCHED';
}

type CheckedForm = {
  stakeholder?: { pan?: unknown };
  business?: { businessPan?: unknown };
  bank?: { accountNumber?: unknown };
};

/** Counts a merchant's failed checks: after several, the app offers another way to go on. */
export function countRefusals(merchant: MerchantRecord, form: CheckedForm) {
  const { stakeholder, document, bank, onboarding } = merchant;
  const checks = [
    [
      'promoterPanVerificationAttemptCount',
      form.stakeholder?.pan,
      stakeholder.panVerificationStatus,
    ],
    [
      'companyPanVerificationAttemptCount',
      form.business?.businessPan,
      document.businessPan.verificationStatus,
    ],
    ['bankAccountVerificationAttemptCount', form.bank?.accountNumber, bank.verificationStatus],
  ] as const;
  for (const [counter, sent, verdict] of checks) {
    if (sent && isRefused(verdict)) onboarding[counter] = (onboarding[counter] ?? 0) + 1;
  }
}

/** Whether a merchant may take payments without anybody at the company looking at its details. */
export function isBeyondDoubt({ activation, stakeholder, document, bank }: MerchantRecord) {
  const verdicts = [
    stakeholder.panVerificationStatus,
    document.businessPan.verificationStatus,
    bank.verificationStatus,
  ];
  return (
    activation.flow?.domestic !== 'GREYLIST' &&
    activation.flow?.domestic !== 'BLACKLIST' &&
    !activation.dedupe?.isMatch &&
    verdicts.every((verdict) => !verdict || verdict === 'VERIFIED')
  );
}
