import type { MERCHANT_BUSINESS_CATEGORIES_QUERY } from '#/features/activation/documents';
import type { ResultOf } from '#/graphql/graphql';

type Category = ResultOf<
  typeof MERCHANT_BUSINESS_CATEGORIES_QUERY
>['merchantBusinessCategories'][number];

export type BusinessSubCategory = Pick<
  Category['subCategories'][number],
  'name' | 'value' | 'activationFlow' | 'nonRegisteredActivationFlow'
>;

export type BusinessCategory = Omit<Category, 'subCategories'> & {
  subCategories: readonly BusinessSubCategory[];
};

/** Stands for every line of business that isn't on the list; it is the only one in its category. */
export const OTHER_BUSINESS: BusinessSubCategory = {
  name: 'Others',
  value: 'others',
  activationFlow: 'GREYLIST',
  nonRegisteredActivationFlow: 'GREYLIST',
};

export function getSubCategories(
  categories: readonly BusinessCategory[],
  category: string,
): readonly BusinessSubCategory[] {
  if (category === OTHER_BUSINESS.value) return [OTHER_BUSINESS];
  return categories.find(({ categoryValue }) => categoryValue === category)?.subCategories ?? [];
}

/** Some lines of business are closed to all, and some to individuals. */
export function isSupported(subCategory: BusinessSubCategory, businessType: string) {
  const { activationFlow, nonRegisteredActivationFlow } = subCategory;
  return (
    activationFlow !== 'BLACKLIST' &&
    !(businessType === 'UNREGISTERED' && nonRegisteredActivationFlow === 'BLACKLIST')
  );
}
