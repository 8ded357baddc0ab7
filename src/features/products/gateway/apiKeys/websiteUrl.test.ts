/*
 * Checks which typed addresses are accepted and how they are completed.
 */
import { expect, test } from 'vitest';
import { getFormattedUrl } from './websiteUrl';

test.each([
  [' shop.example ', 'http://shop.example'],
  ['HTTPS://Shop.Example/Sale', 'HTTPS://Shop.Example/Sale'],
  [
    'www.lotus-loom.example:8080/a_b?c=1&d=%20#e',
    'http://www.lotus-loom.example:8080/a_b?c=1&d=%20#e',
  ],
  ['shop.24.example', 'http://shop.24.example'],
  ['', ''],
  ['   ', ''],
  ['shop', ''],
  ['lotus-loom.example', ''],
  ['192.168.0.1', ''],
  ['shop.example/a b', ''],
  ['shop.example,', ''],
  ['ftp://shop.example', ''],
  ['javascript://shop.example', ''],
])('"%s" goes on record as "%s"', (typed, recorded) => {
  expect(getFormattedUrl(typed)).toBe(recorded);
});
