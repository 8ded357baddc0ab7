/*
 * Checks the sums per group and overall, and that an unusable answer gives undefined instead of
 * zeros.
 */
import { expect, it } from 'vitest';
import { countFailures } from './countFailures';

const answer = { code: '200', success: true, message: null };
/**
 * All reasons share one name, since only their counts are added up.
 */
const failures = (...counts: number[]) => counts.map((count) => ({ reason: 'any', count }));

it('adds up the reasons of each group, and all groups', () => {
  const overview = {
    ...answer,
    __typename: 'FailedPaymentsOverviewSuccessResponse' as const,
    customer: failures(2, 3),
    bank: [],
    business: failures(1),
    others: failures(4),
  };
  // Customer is 2 + 3, the empty bank list gives 0, business and others are 1 + 4, and the total
  // is 5 + 0 + 5.
  expect(countFailures(overview)).toEqual({
    customer: 5,
    bank: 0,
    businessAndOthers: 5,
    total: 10,
  });
});

it.each([undefined, { ...answer, __typename: 'FailedPaymentsOverviewFailureResponse' as const }])(
  'knows nothing by %j',
  (overview) => expect(countFailures(overview)).toBeUndefined(),
);
