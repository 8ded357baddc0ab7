/*
 * Checks that `restartApp` picks the reload that works in development.
 */
import { reloadAppAsync } from 'expo';
import { expect, test, vi } from 'vitest';
import { restartApp } from './restart.native';

vi.mock('expo', () => ({ reloadAppAsync: vi.fn() }));
// This one rejects, so choosing it in development would make `restartApp` throw and the test fail.
vi.mock('expo-updates', () => ({
  reloadAsync: () => Promise.reject(new Error('There are no updates in development.')),
}));

test('a build for development restarts, too', async () => {
  vi.stubEnv('NODE_ENV', 'development');
  await restartApp();
  expect(reloadAppAsync).toHaveBeenCalledOnce();
});
