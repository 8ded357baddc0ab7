/*
 * Feeds a stored list with broken JSON, values that aren't arrays and incomplete items, and checks
 * that reading and adding still work.
 */
import { expect, test } from 'vitest';
import AuthStorage from './AuthStorage';
import { openStoredList } from './storedList';

test('what another version or a damaged store has left is passed over, and can be added to', async () => {
  const news = openStoredList<{ title: string; to: object }>('NEWS', ['title', 'to']);
  const whole = { title: 'Refund: done', to: {} };
  for (const [text, kept] of [
    ['[{"title": "Ref', []],
    ['null', []],
    [JSON.stringify({ pay_1: whole }), []],
    [JSON.stringify([null, 7, 'text', {}, { ...whole, to: null }, whole]), [whole]],
  ] as const) {
    // Each text differs from the one last read, which is what makes `read` parse again instead of
    // returning its remembered items.
    await AuthStorage.setItem('NEWS', text);
    expect(news.read()).toEqual(kept);
    news.change((items) => [...items, whole]);
    expect(news.read()).toEqual([...kept, whole]);
  }
});
