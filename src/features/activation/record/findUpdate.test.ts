/*
 * Checks `holdsUpdate` against one fixed record: each row pairs an update with whether the record
 * already shows it. The rows cover plain answers, the Aadhaar link and the steps by which a record
 * is handed in.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import type { ActivationUpdate } from './activationFields';
import { holdsUpdate } from './findUpdate';

/**
 * Holds just some parts of a record, hence the cast by way of `unknown`.
 */
const record = {
  activation: { milestone: 'L1_COMPLETED', status: 'NEEDS_CLARIFICATION' },
  contactPerson: { phone: { value: { number: '9876500099' } }, email: { value: null } },
  business: {
    billingLabel: { value: 'Cycle Works' },
    websites: [{ value: '' }],
    gstin: { value: null },
    address: { registered: { zipCode: { value: 400053 } } },
  },
  stakeholder: { isAadharLinked: false },
} as unknown as NonNullable<ActivationData>;

// An empty text isn't the same as a stored null, but the PIN code '400053' matches the number
// 400053. The last row is false because the status is still 'NEEDS_CLARIFICATION'.
test.each<[boolean, ActivationUpdate]>([
  [true, { business: { billingLabel: { value: 'Cycle Works' }, websites: [{ value: '' }] } }],
  [false, { business: { billingLabel: { value: 'Cycle Works' }, gstin: { value: '' } } }],
  [true, { business: { address: { registered: { zipCode: { value: '400053' } } } } }],
  [true, { contactPerson: { phone: { value: { number: '9876500099' } }, email: { value: null } } }],
  [false, { contactPerson: { phone: { value: { number: '9876500098' } } } }],
  [true, { stakeholder: { isAadharLinked: false } }],
  [false, { stakeholder: { isAadharLinked: true } }],
  [true, { activationFormMilestone: 'L1_COMPLETED' }],
  [false, { activationFormMilestone: 'L2_COMPLETED' }],
  [false, { activationDataSubmitted: true }],
])('the record shows it: %s, for %j', (isHeld, update) => {
  expect(holdsUpdate(record, update)).toBe(isHeld);
});
