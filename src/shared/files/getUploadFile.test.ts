/*
 * Checks how a picked file's address and name settle its media type and upload address.
 */
import { beforeEach, expect, test, vi } from 'vitest';

/**
 * Mocks are moved above the imports, so the object they return must be hoisted too; tests change
 * its os in place.
 */
const platform = vi.hoisted(() => ({ os: 'android' }));
vi.mock('#/platform/os', () => platform);

import { getUploadFile } from './getUploadFile';

beforeEach(() => {
  platform.os = 'android';
});

// In the last case the text after the last dot is 'pdf/scan', which is no known ending; the name
// has none either, leaving 'image'.
test.each([
  ['file:///cache/cheque.PDF', 'cheque', 'application/pdf'],
  ['file:///cache.v2/front.jpg', 'front', 'image/jpeg'],
  ['blob:http://localhost/1b2c#my%20letter.png', 'my letter.png', 'image/png'],
  ['file:///cache/cheque.mov', 'cheque.mov', 'video/quicktime'],
  ['content://documents/42', 'letter.pdf', 'application/pdf'],
  ['content://documents/42', 'scan', 'image'],
  ['file:///cache.pdf/scan', 'scan', 'image'],
])('the endings of %s and %s make it %s', (uri, name, type) => {
  expect(getUploadFile({ uri, name })).toEqual({ uri, type, name });
});

test('an iPhone takes the place of a file without its scheme', () => {
  platform.os = 'ios';
  const picked = { uri: 'file:///tmp/file://a.pdf', name: 'a.pdf' };
  expect(getUploadFile(picked)).toMatchObject({
    uri: '/tmp/file://a.pdf',
    type: 'application/pdf',
  });
});
