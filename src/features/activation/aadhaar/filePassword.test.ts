/*
 * Feeds chosen numbers to `drawFilePassword` in place of random ones and checks the resulting
 * password.
 */
import { expect, test, vi } from 'vitest';

const draws = vi.hoisted((): number[] => []);
vi.mock('#/platform/device/secureRandom', () => ({ drawRandomBits: () => draws.shift() }));

import { drawFilePassword } from './filePassword';

test.each([
  [[0], '1000'],
  [[8999], '9999'],
  [[9000], '1000'],
  // Draws above the limit are repeated.
  [[2 ** 32 - 1, 2 ** 32 - 5296, 5], '1005'],
  [[2 ** 32 - 5297], '9999'],
])('the bits %j make the password %s', (bits, password) => {
  draws.push(...bits);
  expect(drawFilePassword()).toBe(password);
  // An empty queue proves that no draw was left over.
  expect(draws).toEqual([]);
});
