import type { SchemaType } from '../schemaTypes';
import { parentCategories } from './lookups';
import type { MerchantRecord } from './records';

type Verdict = SchemaType<'MerchantVerificationStatusEnum'>;

/** Try these PANs to see what the company makes of a merchant whom it knows, or can't find. */
const KNOWN_PANS: { [pan: string]: { isMatch: boolean; isUnderReview: boolean } } = {
  AAAPB1111B: { isMatch: true, isUnderReview: false },
  AAAPR1111R: { isMatch: true, isUnderReview: true },
};
const PAN_VERDICTS: { [pan: string]: Verdict } = {
  AAAPF1111F: 'NOT_MATCHED',
  AAAPW1111W: 'PENDING',
};

const findSubCategory = (wanted: string | null) =>
  parentCategories
    .flatMap((parent) => parent.categories.map((category) => ({ parent, category })))
    .flatMap(({ parent, category }) =>
      category.subCategories.map((subCategory) => ({ parent, category, subCategory })),
    )
    .find(({ subCategory }) => subCategory.value === wanted);

/** A line of business decides how a merchant is let in. */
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

/** Customers know a merchant by the label on their bills. */
function takeNames({ name, business }: MerchantRecord) {
  const label = business.billingLabel.value ?? name.display;
  const registered = business.name.value ?? name.registered;
  Object.assign(name, { registered, display: label, billing: label });
}

/** What the company works out by itself whenever a merchant has saved a form. */
export function checkRecord(merchant: MerchantRecord) {
  classify(merchant);
  takeNames(merchant);
  const pan = merchant.stakeholder.pan.value?.toUpperCase();
  if (!pan) return;
  merchant.stakeholder.panVerificationStatus = PAN_VERDICTS[pan] ?? 'VERIFIED';
  merchant.activation.dedupe = KNOWN_PANS[pan] ?? { isMatch: false, isUnderReview: false };
}

/** Nobody has to look at this merchant before its first payment. */
export function isBeyondDoubt({ activation, stakeholder }: MerchantRecord) {
  return (
    activation.flow?.domestic !== 'GREYLIST' &&
    activation.flow?.domestic !== 'BLACKLIST' &&
    !activation.dedupe?.isMatch &&
    stakeholder.panVerificationStatus !== 'PENDING' &&
    stakeholder.panVerificationStatus !== 'NOT_MATCHED'
  );
}
