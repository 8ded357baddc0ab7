/*
 * Checks the form of a new link from typing to request. Most tests run actions through the real
 * reducer, starting from an empty form in INR, and then look at what `getCreateVariables` makes of
 * the result. The rest cover the first state of a copied link and the cleaning of descriptions.
 */
import { expect, it } from 'vitest';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import {
  cleanDescription,
  type FormAction,
  getCreateVariables,
  getDetailsAccordionInitialState,
  getFirstForm,
  reducer,
} from './paymentLinkForm';

/**
 * The actions apply from left to right, as they would in the screen.
 */
const fill = (...actions: FormAction[]): PaymentLinkForm =>
  actions.reduce(reducer, getFirstForm('INR'));

const typeAmount = (value: string): FormAction => ({ type: 'SET_AMOUNT', value });
const addNote = (id: string): FormAction => ({
  type: 'ADD_NOTE',
  value: { id, title: id, description: '' },
});

// `toEqual` passes over keys that are undefined, so the reference, expiry and notes may be there
// without a value.
it('asks for no more than was filled in', () => {
  expect(getCreateVariables(fill(typeAmount('500.00')))).toEqual({
    amount: { value: 50000, currency: { code: 'INR' } },
    description: '',
    customer: {},
    isPartiallyPayable: false,
    notifyBy: { sms: false, email: false },
  });
});

// In floating point, 19.99 * 100 is 1998.9999999999998 and 1.15 * 100 is 114.99999999999999.
// Cutting off the fraction instead of rounding would ask for one unit too little.
it.each([
  ['19.99', 1999],
  ['1.15', 115],
  ['9999999999.99', 999999999999],
])('asks for %s as %i of the lowest unit', (typed, value) => {
  expect(getCreateVariables(fill(typeAmount(typed))).amount.value).toBe(value);
});

it('sends the link where the customer can be reached', () => {
  const customer = { phone: { number: '' }, email: 'anil@mail.example' };
  const form = fill({ type: 'SET_CUSTOMER', value: customer });
  expect(getCreateVariables(form)).toMatchObject({
    customer,
    notifyBy: { sms: false, email: true },
  });
  const phone = { number: '9876543210' };
  // Emptying the email takes it out of the request, and the notification moves over to SMS.
  const byPhone = reducer(form, { type: 'UPDATE_CUSTOMER', value: { email: '', phone } });
  const { notifyBy, customer: reached } = getCreateVariables(byPhone);
  expect(notifyBy).toEqual({ sms: true, email: false });
  expect(reached).toEqual({ phone });
});

it('tells a reference that is still empty from none, and lets the link live to the end of a day', () => {
  const day = '2025-03-31';
  const form = fill({ type: 'SET_REFERENCE_ID', value: '' }, { type: 'SET_EXPIRE_BY', value: day });
  const { referenceId, expireBy } = getCreateVariables(form);
  expect(referenceId).toBe('');
  // Months count from zero, so 2 is March. The end of the day is that of the local time zone.
  expect(new Date(`${expireBy}`)).toEqual(new Date(2025, 2, 31, 23, 59, 59, 999));

  const cleared = [{ type: 'SET_REFERENCE_ID' }, { type: 'SET_EXPIRE_BY' }] as const;
  const variables = getCreateVariables([...cleared].reduce<PaymentLinkForm>(reducer, form));
  expect([variables.referenceId, variables.expireBy]).toEqual([undefined, undefined]);
});

// Once "b" is deleted, "c" moves up to index 1 and gets the new title. The JSON text shows that
// "__proto__" became a key of its own, which a plain assignment would have turned into a change of
// prototype.
it('sends each note under its title, whatever that is', () => {
  const form = fill(
    ...['a', 'b', 'c'].map(addNote),
    { type: 'DELETE_NOTE', value: 'b' },
    { type: 'UPDATE_NOTE', value: { index: 1, title: '__proto__', description: 'kept' } },
    { type: 'UPDATE_NOTE', value: { index: 0, title: '' } },
  );
  expect(JSON.stringify(getCreateVariables(form).notes)).toBe('{"":"","__proto__":"kept"}');
});

// The INR of the expected form doesn't count, because `amount` replaces it as a whole. An empty
// list of notes isn't a setting to show.
it('copies a link in its own currency, and shows the settings that came with it', () => {
  const amount = { value: '100', currency: { code: 'USD' as const } };
  expect(getFirstForm('MYR', { amount, description: 'Shoes' })).toEqual({
    ...getFirstForm('INR'),
    amount,
    description: 'Shoes',
  });
  expect(getFirstForm('MYR').amount.currency.code).toBe('MYR');
  expect(getDetailsAccordionInitialState({ amount, notes: [] })).toBe(false);
  expect(getDetailsAccordionInitialState({ isPartiallyPayable: true })).toBe(true);
});

// Removed signs leave gaps between words, which have to shrink to one space.
it('leaves out what an SMS can’t carry', () => {
  expect(cleanDescription('  Shoes™ ©\n\n 👟 for 😀 Anil – size 9 ')).toBe('Shoes for Anil size 9');
});
