/*
 * Checks what getBalance gives for an activated shop and for one that is held to a payment limit.
 * Each row of the table pairs a set of facts with the exact money and limit expected, and a single
 * body runs them all.
 */
import { expect, test } from 'vitest';
import type { MerchantEscalations } from '#/graphql/ActivationData';
import { getBalance } from './balance';

const rupees = (value: number) => ({ value, currency: { code: 'INR' as const } });
/**
 * Far above the limits and sums below, so a row would fail if this came back in place of what was
 * received.
 */
const accountBalance = rupees(4_821_560);

function limitedTo(limit: number): MerchantEscalations {
  return {
    __typename: 'MerchantActivationEscalationsNotBreached',
    transactionLimit: { paymentLimit: rupees(limit), settlementLimit: null },
  };
}

/**
 * The expected 900 is the `amount` here: once the limit is reached, the 250 received no longer
 * counts.
 */
const breached: MerchantEscalations = {
  __typename: 'MerchantActivationEscalationsBreached',
  id: 'escalation',
  amount: rupees(900),
  escalationType: null,
  escalationAction: null,
  currentEscalationLimit: null,
  nextEscalationLimit: null,
  transactionLimit: { paymentLimit: rupees(900), settlementLimit: null },
};

const status = 'INSTANTLY_ACTIVATED' as const;

test.each([
  [
    'an activated shop has its balance',
    { activationStatus: 'ACTIVATED' as const, accountBalance },
    { money: accountBalance },
  ],
  ['so has one whose record is missing', { accountBalance }, { money: accountBalance }],
  [
    'a new one has used some of its limit',
    { activationStatus: status, accountBalance, escalations: limitedTo(900), received: 250 },
    { money: rupees(250), limit: rupees(900) },
  ],
  [
    'an unknown total is not nothing',
    { activationStatus: status, accountBalance, escalations: limitedTo(900) },
    { money: undefined, limit: rupees(900) },
  ],
  [
    'a limit of nothing is none',
    { activationStatus: status, accountBalance, escalations: limitedTo(0), received: 250 },
    { money: rupees(250), limit: undefined },
  ],
  [
    'a limit that is reached counts as used up',
    { activationStatus: status, accountBalance, escalations: breached, received: 250 },
    { money: rupees(900), limit: rupees(900) },
  ],
])('%s', (_what, facts, balance) => {
  // toEqual takes an undefined key for an absent one, so `money: undefined` also passes if the key
  // is left out.
  expect(getBalance(facts)).toEqual(balance);
});
