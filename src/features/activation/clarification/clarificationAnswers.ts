import { string } from 'yup';
import type { ClarificationFields } from '#/features/activation/fields/ActivationCard';
import { createAddressRules } from '#/features/activation/fields/addressRules';
import { createBankRules } from '#/features/activation/fields/bankRules';
import { createCompanyRules } from '#/features/activation/fields/companyRules';
import { createContactRules } from '#/features/activation/fields/contactRules';
import { createPanRules } from '#/features/activation/fields/panRules';
import {
  ACTIVATION_FIELDS,
  getChangedAndValidFields,
  readFields,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import type { BusinessCategory } from '#/features/activation/record/businessCategories';
import { createOverviewRules } from '#/features/activation/tabs/overviewForm';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';

const GSTIN_LENGTH = 15;
/** Foreign partnerships have numbers of another form, which they give in their comment. */
const NO_FOREIGN_LLPIN = /^(?!f\w{3}-)/i;

type Answers = Record<string, unknown>;

type Questions = {
  type: MerchantBusinessTypeEnum | null | undefined;
  categories: readonly BusinessCategory[];
};

/**
 * The rules of the activation form, eased for details that a reviewer checks: names may be written
 * as on official papers, and numbers only need their full length.
 */
export function createClarificationRules(t: Translate, { type, ...overview }: Questions) {
  const name = string().trim().required(t('activation.required'));
  const { cin } = createCompanyRules(t, type);
  return createOverviewRules(t, { ...overview, isContactNameAsked: false })
    .concat(createContactRules(t))
    .shape({
      ...createPanRules(t, type),
      ...createAddressRules(t),
      ...createBankRules(t),
      businessName: name,
      promoterPanName: name,
      cin: type === 'LLP' ? cin.matches(NO_FOREIGN_LLPIN, t('bankDetailsSchema.llpinFormat')) : cin,
      gstin: string().trim().length(GSTIN_LENGTH, t('bankDetailsSchema.gstinLength')),
    });
}

type ClarificationState = {
  clarificationFields: ClarificationFields;
  /** What the form began with. */
  initialValues: Answers;
  values: Answers;
  errors: Answers;
};

/** The IFSC has no question of its own, and is asked for together with the account number. */
const isAskedFor = (field: string, questions: ClarificationFields) =>
  Boolean(questions[field === 'ifsc' ? 'bankAccountNumber' : field]);

/** Whether something that the merchant has changed can't be sent as it is. */
export function hasWrongAnswer(form: ClarificationState) {
  const { clarificationFields, initialValues, values, errors } = form;
  return Object.keys(errors).some(
    (field) =>
      isAskedFor(field, clarificationFields) &&
      (values[field] !== initialValues[field] ||
        // The choice to have a website needs an address as well.
        (field === 'businessWebsite' && !initialValues[field])),
  );
}

/**
 * What the merchant sends back: its corrections with whatever these have filled in, such as the city
 * of a PIN code, and its comments.
 */
export function getClarificationUpdate(record: ActivationData, form: ClarificationState) {
  const { initialValues, values, errors } = form;
  const changes = getChangedAndValidFields(initialValues, values, errors);
  // The record may have changed since the form was opened, so only what differs from it now is
  // sent.
  const news = getChangedAndValidFields(readFields(record, ACTIVATION_FIELDS), changes, {});
  return { ...toActivationUpdate(news), activationDataSubmitted: true };
}
