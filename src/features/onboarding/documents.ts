import { graphql } from '#/graphql/graphql';

export const BUSINESS_TYPES_QUERY = graphql(`
  query merchantBusinessTypes {
    merchantBusinessTypes {
      registered {
        label
        value
        status
      }
      unregistered {
        label
        value
        status
      }
    }
  }
`);

export const BUSINESS_CATEGORIES_QUERY = graphql(`
  query merchantBusinessParentCategories {
    merchantBusinessParentCategories {
      parentCategoryName
      parentCategoryValue
      categories {
        categoryName
        categoryValue
        subCategories {
          name
          value
          activationFlow
          nonRegisteredActivationFlow
        }
      }
    }
  }
`);
