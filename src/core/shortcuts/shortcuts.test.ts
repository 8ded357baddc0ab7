import { afterEach, expect, test, vi } from 'vitest';
import { listenForShortcuts } from './shortcuts';

afterEach(() => vi.unstubAllGlobals());

test('the shortcut that started the app counts once, however many widgets ask', async () => {
  vi.stubGlobal('fetch', async () => Response.json('createQrCode'));
  const handle = vi.fn();
  await Promise.all([listenForShortcuts(handle), listenForShortcuts(handle)]);
  await listenForShortcuts(handle);
  expect(handle.mock.calls).toEqual([['createQrCode']]);
});
