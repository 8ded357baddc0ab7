/*
 * Serves a form about what a business does: which types and categories it can offer, which answers
 * it accepts, and what goes on to the record. A chosen subcategory is looked up under its chosen
 * parent, and the activation flow found there feeds back into validation, where it can rule the
 * subcategory out or make a description of the business model compulsory. Answers pass through the
 * update helper last, which turns them into a change to the activation record. Nothing here keeps
 * state, so callers hand in the loaded categories each time.
 */
import { object, string } from 'yup';
import {
  type ActivationField,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import { isL1Submitted } from '#/features/activation/record/activationRecord';
import { getSubCategories } from '#/features/activation/record/businessCategories';
import type {
  BUSINESS_CATEGORIES_QUERY,
  BUSINESS_TYPES_QUERY,
} from '#/features/onboarding/documents';
import type { ActivationData } from '#/graphql/ActivationData';
import type { ResultOf } from '#/graphql/graphql';
import type { Translate } from '#/i18n/i18n';

/**
 * `satisfies` checks these names against the activation fields while `as const` keeps them
 * literal, so `OverviewAnswers` gets exactly these keys.
 */
export const OVERVIEW_FIELDS = [
  'billingLabel',
  'businessType',
  'businessParentCategory',
  'businessSubcategory',
  'businessModel',
] as const satisfies readonly ActivationField[];

export type OverviewAnswers = Record<(typeof OVERVIEW_FIELDS)[number], string>;

type BusinessTypes = ResultOf<typeof BUSINESS_TYPES_QUERY>['merchantBusinessTypes'];

export type ParentCategories = ResultOf<
  typeof BUSINESS_CATEGORIES_QUERY
>['merchantBusinessParentCategories'];

/** A business that has told enough stays registered, or stays an individual's. */
export function getBusinessTypeOptions(
  { registered, unregistered }: BusinessTypes,
  record: ActivationData,
  chosenType: string,
) {
  const isFixed = isL1Submitted(record);
  // An empty choice counts as registered here: with L1 submitted, '' leaves the registered types
  // and drops the unregistered ones.
  const isIndividual = chosenType === 'UNREGISTERED';
  return [
    ...(isFixed && isIndividual ? [] : registered),
    ...(isFixed && !isIndividual ? [] : unregistered),
  ].filter(({ value, status }) => status === 'active' && value !== 'UNREGISTERED_OLD');
}

export function getCategories(parentCategories: ParentCategories, chosenParent: string) {
  return (
    parentCategories.find(({ parentCategoryValue }) => parentCategoryValue === chosenParent)
      ?.categories ?? []
  );
}

export function findSubCategory(parentCategories: ParentCategories, answers: OverviewAnswers) {
  // The search stays within the chosen parent, so a subcategory that belongs to another parent
  // isn't found, and neither is anything while no parent is chosen.
  const categories = getCategories(parentCategories, answers.businessParentCategory);
  return categories
    .flatMap(({ categoryValue }) => getSubCategories(categories, categoryValue))
    .find(({ value }) => value === answers.businessSubcategory);
}

/** How the company deals with such a business; nothing as long as its line is unknown. */
export function getActivationFlow(parentCategories: ParentCategories, answers: OverviewAnswers) {
  // An unknown subcategory gives undefined, which is neither 'BLACKLIST' nor 'GREYLIST', so the
  // two flow tests below raise no objection to it.
  const subCategory = findSubCategory(parentCategories, answers);
  return answers.businessType === 'UNREGISTERED'
    ? subCategory?.nonRegisteredActivationFlow
    : subCategory?.activationFlow;
}

export function createOverviewRules(t: Translate, parentCategories: ParentCategories) {
  // Sharing one schema is possible because yup's `test` returns a new schema: the 'supported' test
  // added for the subcategory doesn't reach the other fields.
  const text = string().trim().required(t('activation.required'));
  return object({
    billingLabel: text,
    businessType: text,
    businessParentCategory: text,
    businessSubcategory: text.test(
      'supported',
      t('businessOverviewSchema.businessSubcategoryInvalid'),
      (_chosen, { parent }) => getActivationFlow(parentCategories, parent) !== 'BLACKLIST',
    ),
    businessModel: string()
      .trim()
      .test(
        'described',
        t('businessOverviewSchema.businessModelRequired'),
        (model, { parent }) =>
          Boolean(model) || getActivationFlow(parentCategories, parent) !== 'GREYLIST',
      ),
  });
}

/** What isn't asked, or not answered, stays in the record as it is. */
export function getOverviewUpdate(answers: Partial<OverviewAnswers>) {
  // Empty strings are dropped before the conversion: { billingLabel: 'Lotus', businessModel: '' }
  // passes on the label alone.
  return toActivationUpdate(
    Object.fromEntries(Object.entries(answers).filter(([, answer]) => answer)),
  );
}
