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
/** Partnerships from abroad have other numbers, and explain them in a comment. */
const NO_FOREIGN_LLPIN = /^(?!f\w{3}-)/i;

type Answers = Record<string, unknown>;

type Questions = {
  type: MerchantBusinessTypeEnum | null | undefined;
  categories: readonly BusinessCategory[];
  hasWebsite: boolean;
};

/**
 * The rules of the activation form, but for what a reviewer has looked at: names stand here
 * as the authorities write them, and numbers only have to be whole.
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

/** An account's number and branch are asked for together. */
const isAskedFor = (field: string, questions: ClarificationFields) =>
  Boolean(questions[field === 'ifsc' ? 'bankAccountNumber' : field]);

/** Whether something that the merchant has changed can't be sent as it is. */
export function hasWrongAnswer(form: ClarificationState) {
  const { clarificationFields, initialValues, values, errors } = form;
  return Object.keys(errors).some(
    (field) =>
      isAskedFor(field, clarificationFields) &&
      (values[field] !== initialValues[field] ||
        // To have a website is an answer by itself, and not a whole one.
        (field === 'businessWebsite' && !initialValues[field])),
  );
}

/** What the merchant sends back: its corrections, and its comments on whatever it is asked. */
export function getClarificationUpdate(record: ActivationData, form: ClarificationState) {
  const { clarificationFields, initialValues, values, errors } = form;
  const changes = getChangedAndValidFields(initialValues, values, errors);
  // The record can have changed since the form began.
  const news = getChangedAndValidFields(readFields(record, ACTIVATION_FIELDS), changes, {});
  // A lookup or a choice also fills in fields that nobody asks for.
  const isSent = (name: string) =>
    isAskedFor(name, clarificationFields) || !ACTIVATION_FIELDS.some((field) => field === name);
  const sent = Object.entries(news).filter(([name]) => isSent(name));
  return { ...toActivationUpdate(Object.fromEntries(sent)), activationDataSubmitted: true };
}
