import { beforeEach, expect, test, vi } from 'vitest';

const platform = vi.hoisted(() => ({ os: 'android' }));
vi.mock('#/platform/os', () => platform);

import { getUploadFile } from './getUploadFile';

beforeEach(() => {
  platform.os = 'android';
});

test.each([
  ['file:///cache/cheque.PDF', 'application/pdf'],
  ['file:///cache.v2/front.jpg', 'image/jpeg'],
  ['blob:http://localhost/1b2c#my%20letter.png', 'image/png'],
  ['file:///cache/cheque.mov', 'video/quicktime'],
  ['content://documents/42', 'image'],
  ['file:///cache.pdf/scan', 'image'],
])('the ending of %s makes it %s', (uri, type) => {
  expect(getUploadFile({ uri, name: 'letter.pdf' })).toEqual({ uri, type, name: 'letter.pdf' });
});

test('an iPhone takes the place of a file without its scheme', () => {
  platform.os = 'ios';
  const picked = { uri: 'file:///tmp/file://a.pdf', name: 'a.pdf' };
  expect(getUploadFile(picked)).toMatchObject({
    uri: '/tmp/file://a.pdf',
    type: 'application/pdf',
  });
});
