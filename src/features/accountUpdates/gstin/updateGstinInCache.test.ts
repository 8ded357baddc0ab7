/*
 * Checks that updateGstinInCache replaces the GSTIN's value in a cached merchant and nothing else.
 * It writes a whole record, changes it and reads it back with the same query.
 */
import { expect, test } from 'vitest';
import { createCache } from '#/core/graphql/cache';
import { graphql } from '#/graphql/graphql';
import { updateGstinInCache } from './updateGstinInCache';

/**
 * Asks for clarificationReasons beside the value, so the test notices if the update drops a
 * neighbouring field.
 */
const BUSINESS = graphql(`
  query merchantById($id: ID!) {
    merchantById(id: $id) {
      id
      business {
        type {
          value
        }
        gstin {
          value
          clarificationReasons {
            comment
          }
        }
      }
    }
  }
`);

/**
 * Start and expectation are built alike, so they differ in the GSTIN alone.
 */
const toRecord = (gstin: string) => ({
  merchantById: {
    __typename: 'Merchant' as const,
    id: 'Shop',
    business: {
      __typename: 'MerchantBusiness' as const,
      type: { __typename: 'MerchantBusinessTypeField' as const, value: 'LLP' as const },
      gstin: {
        __typename: 'MerchantStringField' as const,
        value: gstin,
        clarificationReasons: [
          { __typename: 'MerchantClarificationReason' as const, comment: 'Whose is it?' },
        ],
      },
    },
  },
});

test('a new GSTIN leaves the rest of the record as it was, and readable as a whole', () => {
  const cache = createCache({ disableCustomMerge: false });
  const shop = { query: BUSINESS, variables: { id: 'Shop' } };
  cache.writeQuery({ ...shop, data: toRecord('29ABCDE1234F1Z5') });
  updateGstinInCache(cache, 'Shop', '29ABCDE1234F1Z7');
  // readQuery gives null as soon as one selected field is missing, so equality also proves that
  // the record is complete.
  expect(cache.readQuery(shop)).toEqual(toRecord('29ABCDE1234F1Z7'));
});
