/*
 * Builds the yup rules for the overview tab from the loaded categories and from whether a contact
 * name is asked for. The schema keeps the questions it was built with, so it has to be built again
 * once the list arrives.
 */
import { object, string } from 'yup';
import { createContactNameRule } from '#/features/activation/fields/nameRules';
import {
  type BusinessCategory,
  getSubCategories,
  isSupported,
} from '#/features/activation/record/businessCategories';
import { BUSINESS_TYPES } from '#/features/activation/record/businessTypes';
import type { Translate } from '#/i18n/i18n';

type Questions = {
  /** Empty until the list has loaded; the stored category counts as valid until then. */
  categories: readonly BusinessCategory[];
  /**
   * If false, an empty contact name passes.
   */
  isContactNameAsked: boolean;
};

export function createOverviewRules(t: Translate, questions: Questions) {
  const { categories, isContactNameAsked } = questions;
  // With an empty list any choice that isn't blank text of length 0 passes; after loading it has
  // to be in the list. A value that is undefined counts as an empty string.
  const isListed = (list: readonly string[], chosen = '') =>
    categories.length ? list.includes(chosen) : Boolean(chosen);

  // The sub-category has two tests that share the work. The first passes a value that is not in
  // the list at all, so only the second reports it, and the first speaks up just for a listed one
  // that the business type can't have.
  return object({
    businessType: string().test('offered', t('activation.required'), (chosen) =>
      BUSINESS_TYPES.some(({ value }) => value === chosen),
    ),
    businessCategory: string().test(
      'listed',
      t('businessOverviewSchema.businessCategoryRequired'),
      (chosen) =>
        isListed(
          categories.map(({ categoryValue }) => categoryValue),
          chosen,
        ),
    ),
    businessSubcategory: string()
      .test(
        'supported',
        t('businessOverviewSchema.businessSubcategoryInvalid'),
        (chosen, { parent }) =>
          getSubCategories(categories, parent.businessCategory).every(
            (subCategory) =>
              subCategory.value !== chosen || isSupported(subCategory, parent.businessType),
          ),
      )
      .test(
        'listed',
        t('businessOverviewSchema.businessSubcategoryRequired'),
        (chosen, { parent }) => {
          // What is offered depends on the category chosen in the same form, read from the parent
          // object.
          const offered = getSubCategories(categories, parent.businessCategory);
          return isListed(
            offered.map(({ value }) => value),
            chosen,
          );
        },
      ),
    businessModel: string().trim().required(t('businessOverviewSchema.businessModelRequired')),
    businessWebsite: string().when('hasWebsite', ([hasWebsite], address) =>
      hasWebsite
        ? address
            .trim()
            .required(t('businessOverviewSchema.businessWebsiteRequired'))
            .url(t('businessOverviewSchema.businessWebsiteFormat'))
        : address,
    ),
    contactName: isContactNameAsked ? createContactNameRule(t) : string(),
  });
}
