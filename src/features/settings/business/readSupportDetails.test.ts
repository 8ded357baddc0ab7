/*
 * Checks how an answer about support details becomes three texts: empty without a successful
 * answer, dashes for details that aren't set.
 */
import { expect, test } from 'vitest';
import { readSupportDetails } from './readSupportDetails';

type Answer = NonNullable<Parameters<typeof readSupportDetails>[0]>;

/**
 * Shared by both kinds of answer. Even the failure says success: true, so its case proves that
 * __typename decides, not the flag.
 */
const outcome = { code: '200', success: true, message: null };
const failure: Answer = { __typename: 'MerchantSupportDetailsFailureResponse', ...outcome };
const success = (details: Extract<Answer, { details: unknown }>['details']): Answer => ({
  __typename: 'MerchantSupportDetailsSuccessResponse',
  ...outcome,
  details,
});

const NOTHING = { phone: '', email: '', website: '' };

// In the last case the null number becomes a dash, while the emptied address stays empty, because
// only null and undefined are replaced.
test.each<[string, Answer | undefined, ReturnType<typeof readSupportDetails>]>([
  ['no answer', undefined, NOTHING],
  ['a refusal', failure, NOTHING],
  ['a merchant without details', success(null), { phone: '--', email: '--', website: '--' }],
  [
    'a phone without a number, and an emptied address',
    success({
      email: 'help@lotusandloom.example',
      phone: { countryCode: '+91', number: null },
      websiteUrl: '',
    }),
    { phone: '--', email: 'help@lotusandloom.example', website: '' },
  ],
])('%s', (_case, answer, details) => {
  expect(readSupportDetails(answer)).toEqual(details);
});
