/*
 * Checks which questions are read from a record and under which name each is shown. Each case
 * gives the parts of a record and the exact questions expected, so a surplus one fails too.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import { getClarificationFields } from './clarificationFields';

/**
 * Several comments become several open questions on one field, in the given order, of which the
 * first is read.
 */
const asked = (...comments: string[]) => ({
  clarificationReasons: comments.map((comment) => ({ comment, isCurrentClarification: true })),
});
const answered = {
  clarificationReasons: [{ comment: 'An old question', isCurrentClarification: false }],
};

// In the case about the account, three comments compete for one place. 'Name' wins because the
// beneficiary name is looked up before the IFSC and the statement, whatever their order in the
// record.
test.each<[string, object, object]>([
  [
    'the first of two open questions',
    { business: { model: asked('One', 'Two') } },
    { businessModel: 'One' },
  ],
  ['no question that was answered', { business: { model: answered } }, {}],
  ['no question without words', { business: { model: asked('') } }, {}],
  [
    'the text of a code',
    { document: { personalPan: asked('illegible_doc') } },
    { personalPan: 'The document attached is not legible. Please resubmit a clearer copy' },
  ],
  [
    'whatever only looks like a code',
    { document: { form12a: asked('Illegible_doc') } },
    { form12a: 'Illegible_doc' },
  ],
  [
    'a word that every object knows',
    { document: { form12a: asked('toString') } },
    { form12a: 'toString' },
  ],
  [
    'all about the account above its number',
    {
      bank: { ifsc: asked('IFSC'), accountName: asked('Name') },
      document: { bankStatement: asked('Page 2') },
    },
    { bankAccountNumber: 'Name' },
  ],
  [
    'a business name also on the bills',
    { business: { name: asked('Name'), billingLabel: asked('Label') } },
    { businessName: 'Name', billingLabel: 'Name' },
  ],
  [
    'a website',
    { business: { websites: [asked('Is it live?')] } },
    { businessWebsite: 'Is it live?' },
  ],
  ['nothing before the bank part is there', { bank: null, business: { model: asked('One') } }, {}],
])('a merchant reads %s', (_case, parts, questions) => {
  // The empty bank part makes the record count as complete. It comes first so that a case can
  // override it, as the last one does with null.
  const record = { bank: {}, ...parts } as ActivationData;
  expect(getClarificationFields(record)).toEqual(questions);
});
