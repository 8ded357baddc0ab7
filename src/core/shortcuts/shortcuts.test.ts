/*
 * Checks how shortcuts are handed on and offered, with the platform module's real functions
 * running under spies that record their calls. Both tests work on the module's own state, which
 * isn't reset between them: the launch flag set by the first stays set in the second.
 */
import { InMemoryCache } from '@apollo/client/cache';
import { afterEach, expect, test, vi } from 'vitest';
import { forgetAtMerchantSwitch } from '#/core/graphql/forgetMerchantAnswers';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { appStore } from '#/core/store/appStore';
import { setQuickActions } from '#/platform/lifecycle/quickActions';
import { addShortcut, listenForShortcuts } from './shortcuts';

vi.mock('#/platform/lifecycle/quickActions', { spy: true });

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test('the shortcut that started the app counts once, however many widgets ask', async () => {
  vi.stubGlobal('fetch', async () => Response.json('createQrCode'));
  const handle = vi.fn();
  await Promise.all([listenForShortcuts(handle), listenForShortcuts(handle)]);
  // The launch flag is set before the launch action is awaited, so neither the parallel second
  // call nor this later one hands it on again.
  await listenForShortcuts(handle);
  expect(handle.mock.calls).toEqual([['createQrCode']]);
});

test('what one merchant’s user may do isn’t offered for another merchant', () => {
  vi.spyOn(RemoteConfig, 'getValue').mockReturnValue(['createPaymentLink', 'createQrCode']);
  const getOffered = () => vi.mocked(setQuickActions).mock.lastCall?.[0].map(({ id }) => id);
  appStore.set('MERCHANT_ID', 'shop');
  forgetAtMerchantSwitch(new InMemoryCache());
  addShortcut('createPaymentLink');
  expect(getOffered()).toEqual(['createPaymentLink']);

  appStore.set('MERCHANT_ID', 'stall');
  expect(getOffered()).toEqual([]);
  // Had the switch emptied only the offer and not the list of added shortcuts, `createPaymentLink`
  // would come back here.
  addShortcut('createQrCode');
  expect(getOffered()).toEqual(['createQrCode']);
});
