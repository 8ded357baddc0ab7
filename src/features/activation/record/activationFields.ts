import type { ActivationData } from '#/graphql/ActivationData';
import type { MERCHANT_ACTIVATION_MUTATION } from '#/graphql/activationFormDocuments';
import type { VariablesOf } from '#/graphql/graphql';
import { DOCUMENT_KINDS, type DocumentKind } from './documentKinds';

/** What a save sends of the merchant's record. */
export type ActivationUpdate = VariablesOf<typeof MERCHANT_ACTIVATION_MUTATION>;

/** Where a record has answers, such as "business.address.registered.line1". */
type Place<Part> = {
  [Name in keyof Part & string]: PlaceAt<Name, NonNullable<Part[Name]>>;
}[keyof Part & string];

type PlaceAt<Name extends string, Part> = Part extends readonly (infer Item)[]
  ? PlaceAt<`${Name}.0`, Item>
  : 'value' extends keyof Part
    ? Name
    : Part extends object
      ? `${Name}.${Place<Part>}`
      : never;

/** Where the merchant's record keeps the fields of its forms. An update takes them at the same place. */
const FIELD_PLACES = {
  contactName: 'contactPerson.name',
  contactEmail: 'contactPerson.email',
  contactNumber: 'contactPerson.phone',

  businessType: 'business.type',
  businessParentCategory: 'business.parentCategory',
  businessCategory: 'business.category',
  businessSubcategory: 'business.subCategory',
  businessModel: 'business.model',
  businessWebsite: 'business.websites.0',

  companyPan: 'business.businessPan',
  businessName: 'business.name',
  promoterPan: 'stakeholder.pan',
  promoterPanName: 'stakeholder.name',
  billingLabel: 'business.billingLabel',
  businessRegisteredAddress: 'business.address.registered.line1',
  businessRegisteredState: 'business.address.registered.state',
  businessRegisteredCity: 'business.address.registered.city',
  businessRegisteredPin: 'business.address.registered.zipCode',
  businessOperationAddress: 'business.address.operation.line1',
  businessOperationState: 'business.address.operation.state',
  businessOperationCity: 'business.address.operation.city',
  businessOperationPin: 'business.address.operation.zipCode',

  beneficiaryName: 'bank.accountName',
  bankAccountNumber: 'bank.accountNumber',
  ifsc: 'bank.ifsc',
  cin: 'business.companyCin',
  gstin: 'business.gstin',
} as const satisfies Record<string, Place<NonNullable<ActivationData>> & Place<ActivationUpdate>>;

export type ActivationField = keyof typeof FIELD_PLACES;
export const ACTIVATION_FIELDS = Object.keys(FIELD_PLACES) as ActivationField[];

/** Fields that the server fills in by itself, from the sub-category. */
const NEVER_SENT: readonly string[] = ['businessCategory'];

const COMMENT_ENDING = 'MerchantComment';

/** The field in which a merchant answers what a reviewer has said about another field. */
export const getCommentField = <Field extends string>(field: Field) =>
  `${field}${COMMENT_ENDING}` as const;

type FormValues = Record<string, unknown>;
type Branch = { [key: string]: unknown };

/**
 * Where the record keeps reviewers' questions and merchants' answers. Those about a bank account
 * belong to its proof.
 */
const COMMENT_PLACES: Record<string, string> = {
  ...FIELD_PLACES,
  ...Object.fromEntries(DOCUMENT_KINDS.map((kind) => [kind, `document.${kind}`])),
  bankProof: 'bank.bankProof',
};

function readPlace(record: ActivationData | undefined, place: string) {
  return place
    .split('.')
    .reduce<unknown>((branch, key) => (branch as Branch | null | undefined)?.[key], record);
}

/** What the record holds for a field: null or undefined while the merchant has said nothing of it. */
export function readStoredValue(record: ActivationData | undefined, field: ActivationField) {
  const stored = readPlace(record, FIELD_PLACES[field]) as { value?: unknown } | null | undefined;
  const value = stored?.value;
  return field === 'contactNumber' ? (value as { number?: string } | null)?.number : value;
}

type Reason = { comment: string | null; isCurrentClarification: boolean };

/** What reviewers have said about a field or a document, at any time. */
export function readClarificationReasons(
  record: ActivationData | undefined,
  name: ActivationField | DocumentKind,
) {
  const stored = readPlace(record, COMMENT_PLACES[name] ?? '') as
    | { clarificationReasons: readonly Reason[] | null }
    | null
    | undefined;
  return stored?.clarificationReasons ?? [];
}

/** What a form starts with. */
export function readFields<Field extends ActivationField>(
  record: ActivationData | undefined,
  fields: readonly Field[],
) {
  const texts = fields.map((field) => [field, String(readStoredValue(record, field) ?? '')]);
  return Object.fromEntries(texts) as Record<Field, string>;
}

/** The fields to save: those that were changed and are valid. */
export function getChangedAndValidFields(
  initialValues: FormValues,
  values: FormValues,
  errors: FormValues,
): FormValues {
  const changes = Object.entries(values).filter(
    ([name, value]) => value !== initialValues[name] && !errors[name],
  );
  return Object.fromEntries(
    changes.map(([name, value]) => [name, typeof value === 'string' ? value.trim() : value]),
  );
}

function writePlace(update: Branch, place: string, change: object) {
  const keys = place.split('.');
  const last = keys.pop() ?? '';
  let branch = update;
  keys.forEach((key, index) => {
    branch[key] ??= (keys[index + 1] ?? last) === '0' ? [] : {};
    branch = branch[key] as Branch;
  });
  branch[last] = { ...(branch[last] as object | undefined), ...change };
}

/** Puts the fields of a form, and the answers to a reviewer, where an update has its place for them. */
export function toActivationUpdate(changes: FormValues): ActivationUpdate {
  const update: Branch = {};
  for (const [name, value] of Object.entries(changes)) {
    const isComment = name.endsWith(COMMENT_ENDING);
    const field = isComment ? name.slice(0, -COMMENT_ENDING.length) : name;
    const place = COMMENT_PLACES[field];

    if (name === 'isAadharLinked') writePlace(update, 'stakeholder', { isAadharLinked: value });
    else if (!place) continue;
    else if (isComment) {
      if (typeof value !== 'string' || !value.trim()) continue;
      const clarificationReasons = [{ reasonType: 'CUSTOM', reasonCode: value }];
      writePlace(update, place, { clarificationReasons });
    } else if (field in FIELD_PLACES && !NEVER_SENT.includes(field)) {
      writePlace(update, place, { value: field === 'contactNumber' ? { number: value } : value });
    }
  }
  return update;
}
