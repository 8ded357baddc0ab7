/*
 * Checks which edges a screen keeps clear of: all but the bottom by default, with single edges
 * added or dropped by name.
 */
import { expect, test } from 'vitest';
import { getSafeEdges } from './safeAreaInset';

test.each([
  ['by default', undefined, ['top', 'right', 'left']],
  ['with nothing named', {}, ['top', 'right', 'left']],
  ['under the status bar', { top: 'never' }, ['right', 'left']],
  ['clear of the home indicator', { bottom: 'always' }, ['top', 'right', 'bottom', 'left']],
] as const)('a screen keeps clear of the right edges %s', (_, forceInset, edges) => {
  expect(getSafeEdges(forceInset)).toEqual(edges);
});
