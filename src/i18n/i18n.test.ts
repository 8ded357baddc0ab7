/*
 * Checks how texts load, how missing ones show and how listeners are told. The tests share one
 * catalogue, and the first needs it before the later texts are in, so it has to stay ahead of
 * those that import them.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test, vi } from 'vitest';
import { addTexts, onNewTexts } from './catalogues';
import i18n from './i18n';
import type { TextKey } from './TextKey';

test('the start has its own texts; the others come with the later ones', async () => {
  expect(i18n.t('snackbars.retry')).toBe('Retry');
  // The start texts lack this one, so t gives back the key.
  expect(i18n.t('status.failed')).toBe('status.failed');

  await import('./laterTexts');

  expect(i18n.t('snackbars.retry')).toBe('Retry');
  expect(i18n.t('status.failed')).toBe('Failed ');
  expect(i18n.t('search.transaction.tab')).toBe('');
  expect(i18n.t('filters.payment_links')).not.toContain('filters');
});

test('what no English text names is shown as its path, also when Hindi has it', async () => {
  await Promise.all([import('./laterTexts'), import('./hindiTexts')]);
  // A source that the server may add one day.
  const source = 'dispute' as 'refund';
  expect(i18n.t(`settlementsSourceList.${source}`)).toBe('settlementsSourceList.dispute');
  const hindiOnly = 'settings.customerSupportLabel' as TextKey;
  expect(i18n.t(hindiOnly)).toBe(hindiOnly);
});

test('new texts are told of only when whatever adds them has ended', async () => {
  const listener = vi.fn();
  onNewTexts(listener);
  addTexts('en', {});
  // The listeners run in a microtask, which cannot start before this test first awaits.
  expect(listener).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(listener).toHaveBeenCalledOnce());
});

test('no file takes the place of another one’s group', () => {
  const folder = path.join(import.meta.dirname, 'en');
  const groups = readdirSync(folder).flatMap((file) =>
    Object.keys(JSON.parse(readFileSync(path.join(folder, file), 'utf8'))),
  );
  // Groups are merged only at their top level, so a name used in two files would lose the first
  // file's texts.
  expect(groups.filter((group, index) => groups.indexOf(group) !== index)).toEqual([]);
});
