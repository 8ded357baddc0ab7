import type { ClarificationFields } from '#/features/activation/fields/ActivationCard';
import {
  ACTIVATION_FIELDS,
  type ActivationField,
  readClarificationReasons,
} from '#/features/activation/record/activationFields';
import { DOCUMENT_KINDS, type DocumentKind } from '#/features/activation/record/documentKinds';
import type { ActivationData } from '#/graphql/ActivationData';
import { reasonCodesMap } from './reasonCodesMap';

type Name = ActivationField | DocumentKind;

/** Questions about any of these are shown at the account number. */
const ABOUT_BANK_ACCOUNT: readonly Name[] = [
  'bankAccountNumber',
  'beneficiaryName',
  'ifsc',
  'bankStatement',
  'cancelledCheque',
];

/** A comment is a code that stands for a text, or the reviewer's own words. */
function getComment(comment: string) {
  return Object.hasOwn(reasonCodesMap, comment) ? reasonCodesMap[comment] : comment;
}

/** What a reviewer wants to know of a field or document. Answered questions stay in the record. */
function checkClarification(record: ActivationData, name: Name) {
  const reason = readClarificationReasons(record, name).find(
    ({ isCurrentClarification }) => isCurrentClarification,
  );
  return getComment(reason?.comment ?? '');
}

const findFirst = (record: ActivationData, names: readonly Name[]) =>
  names.map((name) => checkClarification(record, name)).find(Boolean);

/** All that the merchant is asked, by the names of fields and documents. */
export function getClarificationFields(record: ActivationData): ClarificationFields {
  // A cached record without its bank details is incomplete.
  if (!record?.bank) return {};
  const names = [...ACTIVATION_FIELDS, ...DOCUMENT_KINDS].filter(
    (name) => !ABOUT_BANK_ACCOUNT.includes(name),
  );
  const questions = Object.entries({
    ...Object.fromEntries(names.map((name) => [name, checkClarification(record, name)])),
    // A question about the business name is also shown at the billing label, which may have to
    // change with it.
    billingLabel: findFirst(record, ['businessName', 'billingLabel']),
    bankAccountNumber: findFirst(record, ABOUT_BANK_ACCOUNT),
  });
  return Object.fromEntries(questions.filter(([, comment]) => comment));
}
