/*
 * Sends messages as JSON text to handlePageMessage and compares the calls it makes with those
 * expected. The hear helper passes recorders in place of the real actions, so names, arguments and
 * order can be checked without any sign-in or network. The tables cover what the onboarding site
 * may ask and which page addresses are ignored, and the last test covers text that is broken or
 * empty.
 */
import { beforeAll, expect, test } from 'vitest';
import { buildConfig } from '#/platform/buildConfig';
import { handlePageMessage } from './pageMessages';

beforeAll(() => {
  buildConfig.ONBOARDING_SITE_URL = 'https://easy.kestrane.example';
});

/** What the app is asked to do, in order. */
function hear(text: string, pageUrl = 'https://easy.kestrane.example/onboarding') {
  // An entry is the action's name followed by its arguments, so KYC_SUBMIT_END without data gives
  // ['noteSubmission', undefined] and then ['refreshRecord'].
  const asked: unknown[][] = [];
  const note =
    (name: string) =>
    (...details: unknown[]) =>
      asked.push([name, ...details]);
  handlePageMessage(
    { text, pageUrl },
    {
      leave: note('leave'),
      acceptUser: note('acceptUser'),
      noteSubmission: note('noteSubmission'),
      refreshRecord: note('refreshRecord'),
      trackMilestone: note('trackMilestone'),
      offerPhoneNumber: note('offerPhoneNumber'),
    },
  );
  return asked;
}

/**
 * A milestone without properties leaves these four undefined. toEqual treats an undefined key like
 * an absent one, so a row fails if one of them gets a value, not if the key is missing.
 */
const NOTHING_KNOWN = {
  businessType: undefined,
  businessCategory: undefined,
  businessSubcategory: undefined,
  activationStatus: undefined,
};

test.each<[object, unknown[][]]>([
  [{ eventType: 'EXIT', data: null }, [['leave']]],
  [{ eventType: 'USER_AUTH', data: { userId: 'u' } }, [['acceptUser', { userId: 'u' }]]],
  [{ eventType: 'L1_COMPLETED' }, [['refreshRecord']]],
  [{ eventType: 'NC_SUBMIT_END' }, [['refreshRecord']]],
  [
    { eventType: 'KYC_SUBMIT_END', data: { paymentHandleSlug: '@inkandthread' } },
    [['noteSubmission', '@inkandthread'], ['refreshRecord']],
  ],
  [{ eventType: 'KYC_SUBMIT_END' }, [['noteSubmission', undefined], ['refreshRecord']]],
  [{ eventType: 'MOBILE_INPUT_FOCUS' }, [['offerPhoneNumber']]],
  [{ eventType: 'ANALYTICS' }, [['trackMilestone', { event: 'save_and_next', ...NOTHING_KNOWN }]]],
  [
    { eventType: 'ANALYTICS', data: { milestone: 'L1_COMPLETED' } },
    [['trackMilestone', { event: 'l1_submission', ...NOTHING_KNOWN }]],
  ],
  [
    {
      eventType: 'ANALYTICS',
      data: {
        milestone: 'L2_COMPLETED',
        properties: {
          businessType: 'PROPRIETORSHIP',
          userBusinessCategory: 'ecommerce',
          userBusinessSubCategory: 'books',
          activationStatus: 'UNDER_REVIEW',
        },
      },
    },
    [
      [
        'trackMilestone',
        {
          event: 'l2_submission',
          businessType: 'PROPRIETORSHIP',
          businessCategory: 'ecommerce',
          businessSubcategory: 'books',
          activationStatus: 'UNDER_REVIEW',
        },
      ],
    ],
  ],
  [{ eventType: 'SHARE' }, []],
  [{}, []],
])('%j', (message, asked) => {
  expect(hear(JSON.stringify(message))).toEqual(asked);
});

// These differ from the site's origin in a longer host, a host after the @ sign, the scheme or a
// parent domain; the last two are no addresses at all.
test.each([
  'https://easy.kestrane.example.evil.example/onboarding',
  'https://easy.kestrane.example@evil.example',
  'http://easy.kestrane.example',
  'https://kestrane.example',
  'null',
  '',
])('nobody hears "%s"', (pageUrl) => {
  expect(hear('{"eventType":"USER_AUTH"}', pageUrl)).toEqual([]);
  // Broken JSON raises no error here, because the page's origin is compared before the text is
  // parsed. Parsing first would make this line throw.
  expect(hear('{', pageUrl)).toEqual([]);
});

test('what makes no sense is an error, and silence is none', () => {
  // The brace reaches JSON.parse and throws. Empty text returns before that, and 'null' parses to
  // null, which is replaced by an empty object whose missing eventType matches no case.
  expect(() => hear('{')).toThrow();
  expect(hear('')).toEqual([]);
  expect(hear('null')).toEqual([]);
});
