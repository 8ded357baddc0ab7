import { beforeEach, expect, test, vi } from 'vitest';
import { openStore } from './keyValueStore';

beforeEach(() => localStorage.clear());

test('values keep their kind, and false is not "nothing"', () => {
  const store = openStore('store', 'key');
  store.set('flag', false);
  store.set('text', '');

  const reopened = openStore('store', 'key');
  expect(reopened.getBoolean('flag')).toBe(false);
  expect(reopened.getString('text')).toBe('');
  expect(reopened.getString('flag')).toBeUndefined();
  expect(reopened.getBoolean('absent')).toBeUndefined();
});

test('nothing of an encrypted value can be read beside the store', () => {
  openStore('store', 'key').set('token', 'csrf-4711');
  const entry = localStorage.getItem('store/token') ?? '';
  expect(entry).not.toBe('');
  expect(Buffer.from(entry, 'hex').toString('latin1')).not.toContain('4711');
});

test.each<[string, () => void]>([
  ['damaged', () => localStorage.setItem('store/name', 'not an entry')],
  ['cut short', () => localStorage.setItem('store/name', 'ab')],
  ['sealed with another key', () => openStore('store', 'other key').set('name', 'Asha')],
  [
    'sealed under another name',
    () => {
      openStore('store', 'key').set('other', 'Asha');
      localStorage.setItem('store/name', localStorage.getItem('store/other') ?? '');
    },
  ],
])('an entry that is %s counts as absent and can be written anew', (_, spoil) => {
  const store = openStore('store', 'key');
  spoil();
  expect(store.getString('name')).toBeUndefined();
  store.set('name', 'Ravi');
  expect(store.getString('name')).toBe('Ravi');
});

test('changes are announced until nobody listens', () => {
  const store = openStore('store');
  const listener = vi.fn();
  const stop = store.subscribe(listener);
  store.set('name', 'Asha');
  store.remove('name');
  stop();
  store.set('name', 'Ravi');
  expect(listener).toHaveBeenCalledTimes(2);
});
