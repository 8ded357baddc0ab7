/*
 * Checks how broken rules turn into errors shaped like the values: one message for each field,
 * nested for members and rows. Failures inside a rule have to come through as exceptions.
 */
import { expect, test } from 'vitest';
import { array, object, string } from 'yup';
import { findErrors } from './findErrors';

/**
 * An empty `pan` breaks several of its rules at once; `length` stands before `required`, so "Ten
 * characters" is the message expected.
 */
const rules = object({
  pan: string()
    .trim()
    .length(10, 'Ten characters')
    .matches(/^[A-Z]/, 'Letters first')
    .required('Required'),
  state: object({ value: string().required('Choose a state') }),
  notes: array(object({ title: string().required('Name the note') })),
});

test.each([
  ['an empty text breaks the first rule, not the last', { pan: '' }, { pan: 'Ten characters' }],
  ['of two broken rules the first one speaks', { pan: '12' }, { pan: 'Ten characters' }],
  ['blanks around a text are overlooked', { pan: ' AAFFL4821K ' }, {}],
  ['a member has its own error', { state: { value: '' } }, { state: { value: 'Choose a state' } }],
  [
    'a row too',
    { notes: [{ title: 'a' }, { title: '' }] },
    { notes: [undefined, { title: 'Name the note' }] },
  ],
])('%s', (_case, changes, errors) => {
  // These values keep all the rules, so an error can only stem from what a case changes.
  const valid = { pan: 'AAFFL4821K', state: { value: 'KA' }, notes: [] };
  expect(findErrors(rules, { ...valid, ...changes })).toEqual(errors);
});

test('a rule that itself fails is no error of the merchant', () => {
  const broken = object({
    pan: string().test('broken', () => {
      throw new TypeError('no such list');
    }),
  });
  expect(() => findErrors(broken, { pan: 'A' })).toThrow('no such list');
});
