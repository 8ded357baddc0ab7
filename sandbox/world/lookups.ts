/*
 * Holds the fixed tables that forms and checks choose from: business categories, business types,
 * bank branches and postal areas. The categories are a tree of parents, categories and
 * subcategories, and the activation checks walk it from a subcategory's value back up to its
 * parents. The flow set on a subcategory then helps decide whether a merchant can be activated
 * without a review.
 */
import type { SchemaType } from '../schemaTypes';

type Category = SchemaType<'MerchantBusinessCategory'>;
type SubCategory = Category['subCategories'][number];

/**
 * The flow for unregistered businesses defaults to the one for registered ones. Jewellery passes
 * GREYLIST once and has it for both, while Lending is GREYLIST for registered businesses and
 * BLACKLIST for individuals.
 */
function createSubCategory(
  name: string,
  value: string,
  activationFlow: SubCategory['activationFlow'] = 'WHITELIST',
  nonRegisteredActivationFlow = activationFlow,
): SubCategory {
  return { name, value, tags: [], activationFlow, nonRegisteredActivationFlow };
}

/**
 * Subcategory values have to be unique across the whole tree, because the lookup takes the first
 * match and fills in the category and parent from it. A flow of GREYLIST or BLACKLIST keeps a
 * merchant from being activated at once.
 */
export const parentCategories: SchemaType<'MerchantBusinessParentCategory'>[] = [
  {
    parentCategoryName: 'Shops',
    parentCategoryValue: 'shops',
    categories: [
      {
        categoryName: 'Ecommerce',
        categoryValue: 'ecommerce',
        subCategories: [
          createSubCategory('Fashion and lifestyle', 'fashion_and_lifestyle'),
          createSubCategory('Grocery', 'grocery'),
          createSubCategory('Books', 'books'),
          createSubCategory('Jewellery', 'jewellery', 'GREYLIST'),
        ],
      },
      {
        categoryName: 'Food and beverage',
        categoryValue: 'food',
        subCategories: [
          createSubCategory('Restaurants', 'restaurant'),
          createSubCategory('Catering', 'catering'),
          createSubCategory('Alcohol', 'alcohol', 'BLACKLIST'),
        ],
      },
    ],
  },
  {
    parentCategoryName: 'Services',
    parentCategoryValue: 'services',
    categories: [
      {
        categoryName: 'Education',
        categoryValue: 'education',
        subCategories: [
          createSubCategory('Schools', 'schools'),
          createSubCategory('Coaching institutes', 'coaching'),
        ],
      },
      {
        categoryName: 'Financial services',
        categoryValue: 'financial_services',
        subCategories: [
          createSubCategory('Accounting', 'accounting'),
          createSubCategory('Lending', 'lending', 'GREYLIST', 'BLACKLIST'),
        ],
      },
      {
        categoryName: 'Healthcare',
        categoryValue: 'healthcare',
        subCategories: [createSubCategory('Pharmacy', 'pharmacy')],
      },
      {
        categoryName: 'Others',
        categoryValue: 'others',
        subCategories: [createSubCategory('Others', 'others', 'GREYLIST')],
      },
    ],
  },
];

/**
 * The same category objects without their parents, in the order of the tree, so a category added
 * above shows up here too.
 */
export const categories = parentCategories.flatMap((parent) => parent.categories);

function createTypeOption(label: string, value: SchemaType<'MerchantBusinessTypeEnum'>) {
  return { label, value, status: 'active' };
}

/**
 * The value UNREGISTERED is also what the activation checks compare with to pick the flow for
 * individuals, so changing it here alone would give individuals the flow of registered businesses.
 */
export const businessTypes: SchemaType<'MerchantBusinessTypes'> = {
  registered: [
    createTypeOption('Proprietorship', 'PROPRIETORSHIP'),
    createTypeOption('Partnership', 'PARTNERSHIP'),
    createTypeOption('Private Limited', 'PRIVATE'),
    createTypeOption('Public Limited', 'PUBLIC'),
    createTypeOption('LLP', 'LLP'),
    createTypeOption('Trust', 'TRUST'),
    createTypeOption('Society', 'SOCIETY'),
    createTypeOption('NGO', 'NGO'),
    createTypeOption('HUF', 'HUF'),
  ],
  unregistered: [createTypeOption('Individual', 'UNREGISTERED')],
};

type Branch = { bankName: string; branchName: string; city: string };

/**
 * Keyed by the bank's code in capitals. A Map compares keys exactly, so a code in small letters or
 * with spaces around it finds no branch, and an unknown one gives undefined.
 */
export const bankBranches = new Map<string, Branch>([
  ['KESB0000123', { bankName: 'Kesri Bank', branchName: 'Indiranagar', city: 'Bengaluru' }],
  ['KESB0000124', { bankName: 'Kesri Bank', branchName: 'Andheri West', city: 'Mumbai' }],
  ['KAVB0000456', { bankName: 'Kaveri Bank', branchName: 'T Nagar', city: 'Chennai' }],
  ['KAVB0000457', { bankName: 'Kaveri Bank', branchName: 'Connaught Place', city: 'New Delhi' }],
  ['SELTMYKL', { bankName: 'Bank Selat', branchName: 'Lebuh Pantai', city: 'George Town' }],
]);

/** States have the server's own codes. */
export const places = new Map([
  ['560038', { city: 'Bengaluru', state: 'Karnataka', stateCode: 'KA' }],
  ['400053', { city: 'Mumbai', state: 'Maharashtra', stateCode: 'MH' }],
  ['600017', { city: 'Chennai', state: 'Tamil Nadu', stateCode: 'TN' }],
  ['110001', { city: 'New Delhi', state: 'Delhi', stateCode: 'DL' }],
  ['800001', { city: 'Patna', state: 'Bihar', stateCode: 'BI' }],
  ['403001', { city: 'Panaji', state: 'Goa', stateCode: 'GO' }],
  ['682001', { city: 'Kochi', state: 'Kerala', stateCode: 'KE' }],
]);
