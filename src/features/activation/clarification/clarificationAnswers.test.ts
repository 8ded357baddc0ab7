/*
 * Tests what a merchant's answers turn into and which of them count as wrong, without rendering a
 * form. One helper builds a record, the form's state and its errors from a short case, then runs
 * both functions on them. Two tables list the cases, the first for what is sent and the second for
 * what is wrong. A last test compares the rules with the list of activation fields.
 */
import { expect, test } from 'vitest';
import {
  ACTIVATION_FIELDS,
  readFields,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import {
  createClarificationRules,
  getClarificationUpdate,
  hasWrongAnswer,
} from './clarificationAnswers';

/**
 * Returns the key itself, so the rules can be built without loading any translations.
 */
const t = ((key: string) => key) as Translate;

/**
 * The starting point of each case, which overrides single fields of it. The form gets these as its
 * initial values, so a field left alone counts as unchanged.
 */
const STORED = {
  contactNumber: '9876543210',
  businessWebsite: 'loom.example',
  businessName: 'Lotus & Loom 24',
  businessRegisteredPin: '560001',
  businessRegisteredCity: 'Bengaluru',
  bankAccountNumber: '501',
  ifsc: 'KESB0000123',
  gstin: '',
  cin: 'AAB-1234',
};
type Fields = { [Field in keyof typeof STORED]?: string };
/**
 * A comment is typed next to a field and has no stored counterpart here, so it is added to the
 * typed values only.
 */
type Typed = Fields & { gstinMerchantComment?: string };

/** A record has the shape of what is sent. */
const createRecord = (fields: object) =>
  toActivationUpdate({ ...fields }) as unknown as ActivationData;

type Case = {
  asked: string[];
  typed?: Typed;
  hasWebsite?: boolean;
  type?: MerchantBusinessTypeEnum;
  /** What the record had in the cache, and what the server holds by now. */
  stored?: Fields;
  latest?: Fields;
};

/**
 * Plays a form that was opened on an older record: the initial values come from `stored`, while
 * the update is compared with a record that has `latest` on top. Without `latest` the two are the
 * same.
 */
function answer({ asked, typed, hasWebsite = true, type = 'PRIVATE', stored, latest }: Case) {
  const record = createRecord({ ...STORED, ...stored });
  const initialValues = readFields(record, ACTIVATION_FIELDS);
  const values: Record<string, unknown> = { ...initialValues, ...typed, hasWebsite };
  // Mirrors the form component, which blanks the address when the website is switched off.
  if (!hasWebsite) values.businessWebsite = '';
  const rules = createClarificationRules(t, { type, categories: [] });
  // The wording of a question plays no part in these functions, only whether there is one.
  const form = {
    clarificationFields: Object.fromEntries(asked.map((name) => [name, 'Why?'])),
    initialValues,
    values,
    errors: findErrors(rules, values),
  };
  // The flag is split off and checked here, so the cases need to list only the details that are
  // sent.
  const { activationDataSubmitted, ...update } = getClarificationUpdate(
    createRecord({ ...STORED, ...stored, ...latest }),
    form,
  );
  expect(activationDataSubmitted).toBe(true);
  return { isWrong: hasWrongAnswer(form), update };
}

// Two cases differ only in what was typed. If 9876500001 is typed and the server already has it,
// comparing with the latest record drops it. If nothing is typed, there is no change to begin
// with, so the older 9876543210 can't overwrite the newer number.
test.each<[string, Case, object]>([
  ['nothing if nothing was typed', { asked: ['contactNumber', 'businessWebsite'] }, {}],
  [
    'a correction without the blanks around it',
    { asked: ['contactNumber'], typed: { contactNumber: ' 9876500001 ' } },
    { contactNumber: '9876500001' },
  ],
  [
    'the city that a PIN code has filled in',
    {
      asked: ['businessRegisteredPin'],
      typed: { businessRegisteredPin: '400053', businessRegisteredCity: 'Mumbai' },
    },
    { businessRegisteredPin: '400053', businessRegisteredCity: 'Mumbai' },
  ],
  [
    'the branch with the account',
    { asked: ['bankAccountNumber'], typed: { bankAccountNumber: '502', ifsc: 'KESB0000456' } },
    { bankAccountNumber: '502', ifsc: 'KESB0000456' },
  ],
  [
    'that there is no website any more',
    { asked: ['businessWebsite'], hasWebsite: false },
    { businessWebsite: '' },
  ],
  [
    'nothing that the server has learnt meanwhile',
    {
      asked: ['contactNumber'],
      typed: { contactNumber: '9876500001' },
      latest: { contactNumber: '9876500001' },
    },
    {},
  ],
  [
    'nothing old over something newer',
    { asked: ['contactNumber'], latest: { contactNumber: '9876500001' } },
    {},
  ],
  [
    'a comment on what stays',
    { asked: ['gstin'], typed: { gstinMerchantComment: 'We have none.' } },
    { gstinMerchantComment: 'We have none.' },
  ],
])('a merchant sends %s', (_case, form, sent) => {
  // The expected fields pass through the same conversion as the real ones, so the table can stay
  // flat. No case here may count as wrong.
  expect(answer(form)).toEqual({ isWrong: false, update: toActivationUpdate({ ...sent }) });
});

// The GSTIN with 14 characters fails and the one with 15 passes, as just the length is checked.
// 'FAB1-1234' has three word characters between its F and the hyphen and is rejected, while
// 'FAB-1234' has two and passes. The missing website address counts although it equals its initial
// value, because the website is switched on.
test.each<[string, boolean, Case]>([
  ['a short phone number', true, { asked: ['contactNumber'], typed: { contactNumber: '98765' } }],
  [
    'a website without an address',
    true,
    { asked: ['businessWebsite'], stored: { businessWebsite: '' } },
  ],
  ['half a GSTIN', true, { asked: ['gstin'], typed: { gstin: '29AAACL1234F1Z' } }],
  ['any whole GSTIN', false, { asked: ['gstin'], typed: { gstin: '29AAACL1234F1A5' } }],
  [
    'a name as it is registered',
    false,
    { asked: ['businessName'], typed: { businessName: 'Loom & Co. 7' } },
  ],
  ['no name', true, { asked: ['businessName'], typed: { businessName: ' ' } }],
  ['an LLPIN', false, { asked: ['cin'], type: 'LLP', typed: { cin: 'FAB-1234' } }],
  ['an LLPIN from abroad', true, { asked: ['cin'], type: 'LLP', typed: { cin: 'FAB1-1234' } }],
  [
    'something wrong behind another field',
    false,
    { asked: ['businessRegisteredPin'], typed: { businessRegisteredCity: 'Sector 7' } },
  ],
  ['something wrong that was there before', false, { asked: ['cin', 'businessWebsite'] }],
])('%s is wrong: %s', (_case, isWrong, form) => {
  expect(answer(form).isWrong).toBe(isWrong);
});

test('each field of the activation forms has a rule', () => {
  const { fields } = createClarificationRules(t, { type: 'PRIVATE', categories: [] });
  // A field that is added to the list without a rule turns up here and fails the test. The order
  // is that of `ACTIVATION_FIELDS`.
  const withoutRule = ACTIVATION_FIELDS.filter((field) => !(field in fields));
  // These two follow from others, and no form asks for them.
  expect(withoutRule).toEqual(['businessParentCategory', 'beneficiaryName']);
});
