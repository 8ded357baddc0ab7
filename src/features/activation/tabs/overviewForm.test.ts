/*
 * Checks the rules of the overview tab, one row per case. Each row lays a few changes over valid
 * answers and over the default questions, then compares the complete set of errors. The categories
 * are a small made-up list, and errors are translation keys.
 */
import { expect, test } from 'vitest';
import type {
  BusinessCategory,
  BusinessSubCategory,
} from '#/features/activation/record/businessCategories';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import { createOverviewRules } from './overviewForm';

const t = ((key: string) => key) as Translate;

type Flow = BusinessSubCategory['activationFlow'];
/**
 * Individuals have a flow of their own, which equals the one for companies unless a third argument
 * is given.
 */
const createSubCategory = (
  value: string,
  activationFlow: Flow,
  forIndividuals = activationFlow,
) => ({
  name: value,
  value,
  tags: [],
  activationFlow,
  nonRegisteredActivationFlow: forIndividuals,
});

/**
 * Covers three cases in one category: open to all, closed to all, and catering, which is closed to
 * individuals only. The category "others" has no sub-categories of its own.
 */
const categories: BusinessCategory[] = [
  {
    categoryName: 'Food',
    categoryValue: 'food',
    subCategories: [
      createSubCategory('restaurant', 'WHITELIST'),
      createSubCategory('alcohol', 'BLACKLIST'),
      createSubCategory('catering', 'WHITELIST', 'BLACKLIST'),
    ],
  },
  { categoryName: 'Others', categoryValue: 'others', subCategories: [] },
];

const filled = {
  businessType: 'LLP',
  businessCategory: 'food',
  businessSubcategory: 'restaurant',
  businessModel: 'We cook.',
  hasWebsite: false,
  businessWebsite: '',
  contactName: '',
};
/**
 * The list counts as loaded and the contact name is not asked for, which is why the empty
 * contactName passes by default.
 */
const questions = { categories, isContactNameAsked: false };

const unsupported = { businessSubcategory: 'businessOverviewSchema.businessSubcategoryInvalid' };
const noSubCategory = { businessSubcategory: 'businessOverviewSchema.businessSubcategoryRequired' };
const badWebsite = { businessWebsite: 'businessOverviewSchema.businessWebsiteFormat' };
const shortName = { contactName: 'contactDetailsValidationSchema.contactNameMinimumCharacters' };
const byPhone = { isContactNameAsked: true };

// An unknown sub-category such as "books" gets the error for a missing one and not the one for an
// unsupported one. Before the list is there it passes, while an empty choice fails even then.
// "others" is accepted although its list is empty. A website is judged only if hasWebsite is true,
// and needs its scheme: "loom.example" fails. " Ila " is too short, as the blanks around it don't
// count.
test.each<[string, Partial<typeof filled>, Partial<typeof questions>, object]>([
  ['all is said', {}, {}, {}],
  [
    'a type that nobody can choose',
    { businessType: 'OTHERS' },
    {},
    { businessType: 'activation.required' },
  ],
  ['a closed line of business', { businessSubcategory: 'alcohol' }, {}, unsupported],
  ['one open to companies', { businessSubcategory: 'catering' }, {}, {}],
  [
    'the same, closed to individuals',
    { businessType: 'UNREGISTERED', businessSubcategory: 'catering' },
    {},
    unsupported,
  ],
  ['a sub-category of elsewhere', { businessSubcategory: 'books' }, {}, noSubCategory],
  [
    'a business without a name',
    { businessCategory: 'others', businessSubcategory: 'others' },
    {},
    {},
  ],
  [
    'stored choices before the list is there',
    { businessSubcategory: 'books' },
    { categories: [] },
    {},
  ],
  [
    'nothing chosen before the list is there',
    { businessSubcategory: '' },
    { categories: [] },
    noSubCategory,
  ],
  [
    'a model of blanks',
    { businessModel: '  ' },
    {},
    { businessModel: 'businessOverviewSchema.businessModelRequired' },
  ],
  [
    'no address',
    { hasWebsite: true },
    {},
    { businessWebsite: 'businessOverviewSchema.businessWebsiteRequired' },
  ],
  ['half an address', { hasWebsite: true, businessWebsite: 'loom.example' }, {}, badWebsite],
  ['an address that nobody asks for', { businessWebsite: 'loom.example' }, {}, {}],
  ['an address', { hasWebsite: true, businessWebsite: ' https://loom.example/shop ' }, {}, {}],
  ['no contact', {}, byPhone, { contactName: 'activation.required' }],
  ['three letters among blanks', { contactName: ' Ila ' }, byPhone, shortName],
  [
    'a digit in a name',
    { contactName: 'Asha 2' },
    byPhone,
    { contactName: 'contactDetailsValidationSchema.contactNameFormat' },
  ],
  ['two words', { contactName: 'Asha Rao' }, byPhone, {}],
])('%s', (_case, changes, asked, errors) => {
  // Both the questions and the answers start from valid defaults, so a row names only what it
  // changes.
  const rules = createOverviewRules(t, { ...questions, ...asked });
  expect(findErrors(rules, { ...filled, ...changes })).toEqual(errors);
});
