/*
 * Checks how `arrangeProducts` splits, cuts and lays out the products of Home. Each row of the
 * table builds a list, and the result is told as one short sentence, so that a failure reads as a
 * difference between two sentences.
 */
import { expect, test } from 'vitest';
import { arrangeProducts } from './arrangeProducts';
import type { PaymentsProduct, PaymentsProductType } from './supportedProducts';

const TYPES: PaymentsProductType[] = [
  'payment_link',
  'payment_gateway',
  'qr_code',
  'payment_pages',
  'subscriptions',
];

/**
 * Takes the first `count` types in the order of `TYPES`, on which the expected sentences depend.
 * Without `newIndex` no index matches, so no product is new.
 */
function createProducts(count: number, newIndex?: number) {
  return TYPES.slice(0, count).map(
    (type, index) => ({ type, isNewLaunch: index === newIndex }) as PaymentsProduct,
  );
}

test.each`
  count | newIndex     | hasProductsTab | expected
  ${1}  | ${undefined} | ${true}        | ${'rows: payment_link'}
  ${1}  | ${0}         | ${true}        | ${'new payment_link, rows: '}
  ${2}  | ${undefined} | ${true}        | ${'rows: payment_link payment_gateway'}
  ${3}  | ${undefined} | ${true}        | ${'tiles: payment_link payment_gateway qr_code'}
  ${3}  | ${1}         | ${true}        | ${'new payment_gateway, tiles: payment_link qr_code'}
  ${4}  | ${undefined} | ${true}        | ${'tiles: payment_link payment_gateway, all'}
  ${5}  | ${0}         | ${true}        | ${'new payment_link, tiles: payment_gateway qr_code, all'}
  ${4}  | ${undefined} | ${false}       | ${'rows: payment_link payment_gateway qr_code payment_pages'}
`(
  '$count products, new: $newIndex, tab: $hasProductsTab',
  ({ count, newIndex, hasProductsTab, expected }) => {
    const { newProduct, isCut, shownProducts, areTiles } = arrangeProducts(
      createProducts(count, newIndex),
      hasProductsTab,
    );
    const types = shownProducts.map(({ type }) => type).join(' ');
    // Five products with the first one new leave four others, more than three, so two are shown:
    // "new payment_link, tiles: payment_gateway qr_code, all".
    const told = `${newProduct ? `new ${newProduct.type}, ` : ''}${areTiles ? 'tiles' : 'rows'}: ${types}`;
    expect(told + (isCut ? ', all' : '')).toBe(expected);
  },
);
