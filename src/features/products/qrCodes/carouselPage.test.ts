/*
 * Checks which page counts as current at offsets on, near and between pages, with a page as wide
 * as in a window of 390.
 */
import { expect, test } from 'vitest';
import { findCurrentPage } from './carouselPage';

const PAGE = 350;

test.each([
  [0, 0, 0],
  [0.39 * PAGE, 1, 0],
  // Halfway between two pages nothing changes.
  [0.5 * PAGE, 0, 0],
  [0.5 * PAGE, 1, 1],
  [0.61 * PAGE, 0, 1],
  [2 * PAGE, 1, 2],
])('at %s px, coming from page %s, page %s is current', (offset, currentPage, expected) => {
  expect(findCurrentPage(offset / PAGE, currentPage)).toBe(expected);
});
