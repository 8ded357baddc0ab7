/*
 * Tests the rules of the business overview, the update made from its answers, and the choice of
 * business types on offer. The rules are run against a small tree of categories in which the
 * activation flow of a line decides whether it passes, needs a description or is refused. The
 * business types are tested against the milestone that the merchant has reached and the type
 * chosen so far.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantActivationMilestoneEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import {
  createOverviewRules,
  getBusinessTypeOptions,
  getOverviewUpdate,
  type ParentCategories,
} from './overviewAnswers';

const t = ((key: string) => key) as Translate;

/**
 * One flow serves both kinds of business unless a third argument is given: 'books' is 'WHITELIST'
 * for both, while 'lending' is 'GREYLIST' for registered and 'BLACKLIST' for unregistered ones.
 */
const createSubCategory = (
  value: string,
  activationFlow: 'WHITELIST' | 'GREYLIST' | 'BLACKLIST',
  nonRegisteredActivationFlow = activationFlow,
) => ({ name: value, value, activationFlow, nonRegisteredActivationFlow });

/**
 * Two empty lists are there on purpose: 'others' is a category without lines, whose own value
 * serves as the line in one case, and 'services' has no categories, so no line can be found in it.
 */
const parentCategories: ParentCategories = [
  {
    parentCategoryName: 'Shops',
    parentCategoryValue: 'shops',
    categories: [
      {
        categoryName: 'Ecommerce',
        categoryValue: 'ecommerce',
        subCategories: [
          createSubCategory('books', 'WHITELIST'),
          createSubCategory('jewellery', 'GREYLIST'),
          createSubCategory('alcohol', 'BLACKLIST'),
          createSubCategory('lending', 'GREYLIST', 'BLACKLIST'),
        ],
      },
      { categoryName: 'Others', categoryValue: 'others', subCategories: [] },
    ],
  },
  { parentCategoryName: 'Services', parentCategoryValue: 'services', categories: [] },
];

/**
 * Valid as it stands, so an error in a case comes from that case's changes. The empty
 * businessModel passes because 'books' needs no description.
 */
const answers = {
  billingLabel: 'Cycle Works',
  businessType: 'LLP',
  businessParentCategory: 'shops',
  businessSubcategory: 'books',
  businessModel: '',
};

const required = 'activation.required';
const undescribed = { businessModel: 'businessOverviewSchema.businessModelRequired' };
const unsupported = { businessSubcategory: 'businessOverviewSchema.businessSubcategoryInvalid' };

// The flow is looked up by type and parent category together. 'lending' asks an LLP for a
// description but is refused for 'UNREGISTERED'. 'alcohol' is refused under 'shops' and gives no
// error under 'services', where it isn't found. 'others' has no flow of its own and still needs a
// description.
test.each<[string, Partial<typeof answers>, object]>([
  ['all is said', {}, {}],
  ['a name of blanks', { billingLabel: '  ' }, { billingLabel: required }],
  ['no line of business', { businessSubcategory: '' }, { businessSubcategory: required }],
  ['a line that is looked into', { businessSubcategory: 'jewellery' }, undescribed],
  ['… and described', { businessSubcategory: 'jewellery', businessModel: 'Rings' }, {}],
  ['a line without a name', { businessSubcategory: 'others' }, undescribed],
  ['a line that is closed to all', { businessSubcategory: 'alcohol' }, unsupported],
  ['a line that is open to companies', { businessSubcategory: 'lending' }, undescribed],
  [
    '… but closed to individuals',
    { businessSubcategory: 'lending', businessType: 'UNREGISTERED' },
    unsupported,
  ],
  [
    'the line of another category',
    { businessParentCategory: 'services', businessSubcategory: 'alcohol' },
    {},
  ],
])('the overview is judged by the line of business: %s', (_case, changes, errors) => {
  const rules = createOverviewRules(t, parentCategories);
  expect(findErrors(rules, { ...answers, ...changes })).toEqual(errors);
});

test('what was not answered stays in the record as it is', () => {
  // businessModel is empty in the answers and has no place in the expected update, so a save
  // doesn't overwrite the record with a blank.
  expect(getOverviewUpdate(answers)).toEqual({
    business: {
      billingLabel: { value: 'Cycle Works' },
      type: { value: 'LLP' },
      parentCategory: { value: 'shops' },
      subCategory: { value: 'books' },
    },
  });
});

/**
 * Active unless told otherwise, so the one inactive option stands out in the test below.
 */
const createOption = <Value extends string>(value: Value, status = 'active') => ({
  label: value,
  value,
  status,
});

// Without a milestone, or at 'P2PM', both kinds are on offer. From 'L1_COMPLETED' on, a merchant
// stays on its side: 'UNREGISTERED' keeps just itself, 'LLP' gets the registered types. An empty
// type at 'L2_COMPLETED' counts as registered.
test.each<[MerchantActivationMilestoneEnum | null, string, string[]]>([
  [null, 'UNREGISTERED', ['LLP', 'TRUST', 'UNREGISTERED']],
  ['P2PM', 'LLP', ['LLP', 'TRUST', 'UNREGISTERED']],
  ['L1_COMPLETED', 'UNREGISTERED', ['UNREGISTERED']],
  ['L1_COMPLETED', 'LLP', ['LLP', 'TRUST']],
  ['L2_COMPLETED', '', ['LLP', 'TRUST']],
])('after %s a business of type "%s" may be one of %j', (milestone, chosenType, offered) => {
  // Two options are missing from every expected list: 'HUF', which is inactive, and
  // 'UNREGISTERED_OLD', which is left out although it is active.
  const types = {
    registered: [createOption('LLP'), createOption('HUF', 'inactive'), createOption('TRUST')],
    unregistered: [createOption('UNREGISTERED_OLD'), createOption('UNREGISTERED')],
  };
  const record = { activation: { milestone } } as ActivationData;
  const options = getBusinessTypeOptions(types, record, chosenType);
  // The comparison includes the order: registered types come before the unregistered one.
  expect(options.map(({ value }) => value)).toEqual(offered);
});
