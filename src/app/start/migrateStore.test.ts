/*
 * Runs the migration on the browser's local storage, where the previous store's values lie as JSON
 * under the prefix `previous-storage/`. One test checks where values end up, the other what is
 * tracked when a copy fails.
 */
import { expect, test, vi } from 'vitest';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import AuthStorage from '#/core/store/AuthStorage';
import { migrateStore } from './migrateStore';

test('what opens the account is not left where it can be read', async () => {
  const previous = { CSRF_TOKEN: 'csrf-4711', KST_COOKIE: '[]', USER_NAME: 'Asha' };
  for (const [key, value] of Object.entries(previous)) {
    localStorage.setItem(`previous-storage/${key}`, JSON.stringify(value));
  }
  await migrateStore();

  expect(await AuthStorage.getItem('CSRF_TOKEN')).toBe('csrf-4711');
  // Secrets are removed from the previous store once copied, while other values stay, so of the
  // three keys just `USER_NAME` is left.
  const left = Object.keys(previous).filter((key) =>
    localStorage.getItem(`previous-storage/${key}`),
  );
  expect(left).toEqual(['USER_NAME']);
});

test('a value that can’t be stored is named, and all others are still looked for', async () => {
  localStorage.setItem('previous-storage/USER_ID', JSON.stringify('user_owner'));
  // One key is refused. `migrateStore` handles the outcome key by key, so the loop goes on to the
  // next.
  vi.spyOn(AuthStorage, 'setItem').mockImplementation(async (key) => {
    if (key === 'USER_ID') throw new Error('The store is full');
  });
  const track = vi.spyOn(AnalyticsTracker, 'track').mockResolvedValue();
  await migrateStore();

  const events = track.mock.calls.map(([event]) => event);
  const failures = events.filter(({ actionName }) => actionName === 'Failure');
  expect(failures.map(({ properties }) => properties)).toEqual([{ key: 'USER_ID' }]);
  // Older versions knew 40 values. What has come since can't be among theirs.
  expect(events).toHaveLength(40);
});
