import { expect, test } from 'vitest';
import AuthStorage from '#/core/store/AuthStorage';
import { migrateStore } from './migrateStore';

test('what opens the account is not left where it can be read', async () => {
  const previous = { CSRF_TOKEN: 'csrf-4711', KST_COOKIE: '[]', USER_NAME: 'Asha' };
  for (const [key, value] of Object.entries(previous)) {
    localStorage.setItem(`previous-storage/${key}`, JSON.stringify(value));
  }
  await migrateStore();

  expect(await AuthStorage.getItem('CSRF_TOKEN')).toBe('csrf-4711');
  const left = Object.keys(previous).filter((key) =>
    localStorage.getItem(`previous-storage/${key}`),
  );
  expect(left).toEqual(['USER_NAME']);
});
