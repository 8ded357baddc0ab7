/*
 * Pins down how catalogue texts are filled, how request errors are worded and which e-mail
 * addresses are accepted.
 */
import { describe, expect, test } from 'vitest';
import i18n from '#/i18n/i18n';
import '#/i18n/laterTexts';
import { constructTranslatedSentence, formatApolloError, isValidEmail } from './text';

describe('constructTranslatedSentence', () => {
  // `$&` and `$1` come out literally because the replacement is a function, and 0 counts as a
  // value. A place without a value keeps its marker, and a marker that arrives as a value isn't
  // filled again.
  test.each([
    ['Pay __VAR__ to __VAR__', ['₹5', 'Asha'], 'Pay ₹5 to Asha'],
    ['Pay __VAR__ to __VAR__', ['₹5'], 'Pay ₹5 to __VAR__'],
    ['Pay __VAR__', ['₹5', 'Asha', 'now'], 'Pay ₹5'],
    ['Sold by __VAR__ for __VAR__', ["Tom $& Sons $' $1", 0], "Sold by Tom $& Sons $' $1 for 0"],
    ['From __VAR__ to __VAR__', ['__VAR__', 'B'], 'From __VAR__ to B'],
  ])('%s with %o', (text, values, sentence) => {
    expect(constructTranslatedSentence(text, values)).toBe(sentence);
  });

  test('fills the neighbouring places of a shared payment link in order', () => {
    const values = ['[one]', '[two]', '[three]', '[four]'];
    const message = constructTranslatedSentence(i18n.t('paymentLinks.shareMessage'), values);
    expect(message.match(/\[\w+\]/g)).toEqual(values);
    // Nothing stands between the second and third places, so two adjoining markers must still take
    // two values.
    expect(message).toContain('[two][three]');
  });
});

test.each([
  ['GraphQL error: Card declined', 'Card declined'],
  ['Failed. GraphQL error: Card declined', 'Failed. Card declined'],
  ['Network error: ', 'Something went wrong'],
  ['undefined', 'Something went wrong'],
  ['', 'Something went wrong'],
  ['Card declined', 'Card declined'],
])('the error "%s" reads "%s"', (message, text) => {
  expect(formatApolloError(message)).toBe(text);
});

// An address literal is checked for its number of digits, not their range, so 999 passes. An
// unquoted name needs text on both sides of a dot.
test.each([
  ['asha.rao@example.com', true],
  ['ASHA@EXAMPLE.CO.IN', true],
  ['"asha rao"@example.com', true],
  ['asha@[10.0.999.1]', true],
  ['asha..rao@example.com', false],
  ['asha rao@example.com', false],
  ['asha@example', false],
  ['asha@example.c', false],
  ['asha@example.com ', false],
  ['asha@exa_mple.com', false],
  ['', false],
])('"%s" is an e-mail address: %s', (text, isEmail) => {
  expect(isValidEmail(text)).toBe(isEmail);
});
