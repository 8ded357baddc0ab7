/*
 * Checks the app's GraphQL documents against the schema and against the lists of names kept in the
 * core folder. The documents are cut out of the source text and parsed when the module loads, so
 * the tests see them without importing the code that uses them. From them come the operations,
 * their names and their top-level fields, which the tests compare with sign-in hooks, masked
 * variables, the name lists and a schema with renamed records.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import {
  buildASTSchema,
  buildSchema,
  type DocumentNode,
  getNamedType,
  isAbstractType,
  isObjectType,
  Kind,
  type NamedTypeNode,
  type NameNode,
  NoUnusedFragmentsRule,
  type OperationDefinitionNode,
  parse,
  printSchema,
  specifiedRules,
  UniqueOperationNamesRule,
  validate,
  visit,
} from 'graphql';
import { expect, test } from 'vitest';
import { filterSentryBreadcrumbs, PERSONAL_VARIABLES } from './core/errors/breadcrumbFilter';
import { BENIGN_MESSAGES } from './core/errors/errorFilter';
import { KEPT_ANSWERS } from './core/graphql/forgetMerchantAnswers';
import { LISTS_AND_TOTALS } from './core/graphql/forgetMoneyAnswers';
import { AWAITED_MUTATIONS } from './core/graphql/uploadFetch';

/** These mutations answer a user too, but keep the current session. */
const WITHIN_A_SESSION = ['twoFactorAddMobileOtpVerify', 'twoFactorPasswordCreate'];

/** Variables that are named like secrets but contain none. */
const HARMLESS = ['captchaMode', 'pincode', 'tokenIdentifier'];

/** What the company calls its records. The other names of the schema are only the sandbox's. */
const NAMED_RECORDS = [
  'Merchant',
  'MerchantDocumentField',
  'Payment',
  'PaymentLink',
  'Settlement',
  'UserRole',
];

const root = import.meta.dirname;
const schema = buildSchema(
  readFileSync(path.join(root, 'graphql/generated/schema.graphql'), 'utf8'),
);

/**
 * Test files are left out, so a document or a call that appears only in a test doesn't count.
 */
const sources = readdirSync(root, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.(test|screen|d))\.tsx?$/.test(file))
  .map((file) => readFileSync(path.join(root, file), 'utf8'));

/**
 * Finds constants written as `NAME = graphql(` followed by a template string. One text can hold
 * several definitions, an operation with its fragments for example, and each is paired with the
 * same constant.
 */
const definitions = sources.flatMap((source) =>
  [...source.matchAll(/(\w+) = graphql\(\s*`([^`]+)`/g)].flatMap(([, constant = '', text = '']) =>
    parse(text).definitions.map((definition) => ({ constant, definition })),
  ),
);

/** All that the app asks the server, with the names that its code has for it. */
const documents = definitions.flatMap(({ constant, definition }) =>
  definition.kind === Kind.OPERATION_DEFINITION ? [{ constant, operation: definition }] : [],
);
const operations = documents.map(({ operation }) => operation);

const getName = ({ name }: OperationDefinitionNode) => name?.value ?? '';

/**
 * Takes the field's name in the schema even where the document gives it an alias. Fragments at the
 * top level yield nothing.
 */
const readFields = ({ selectionSet }: OperationDefinitionNode) =>
  selectionSet.selections.flatMap((field) => (field.kind === 'Field' ? field.name.value : []));

/**
 * `getNamedType` strips the list and non-null wrappers. For a union or interface one member with a
 * user is enough. A name that is no mutation, such as a query's field, finds no type and gives
 * false.
 */
function answersUser(fieldName: string) {
  const answer = getNamedType(schema.getMutationType()?.getFields()[fieldName]?.type);
  const types = isAbstractType(answer) ? schema.getPossibleTypes(answer) : [answer];
  return types.filter(isObjectType).some((type) => {
    const fields = type.getFields();
    return 'user' in fields || 'userId' in fields;
  });
}

test('whatever signs somebody in goes the way that ends the session before', () => {
  const others = documents
    .filter(({ operation }) => readFields(operation).some(answersUser))
    .filter(({ constant }) => {
      // For `LOGIN` this matches `useLogin(LOGIN)`, also with a line break after the bracket; the
      // final `\b` keeps `LOGIN_EMAIL` from counting.
      const signIn = new RegExp(`use(SignIn|Login)\\(\\s*${constant}\\b`);
      return !sources.some((source) => signIn.test(source));
    });
  // The names are sorted before they are compared, so the expected list has to stay in
  // alphabetical order.
  expect(others.map(({ operation }) => getName(operation)).sort()).toEqual(WITHIN_A_SESSION);
});

test('no secret leaves with an error report', () => {
  // Each variable gets its own name as its value, as in `{"otp":"otp"}`. Whatever still equals its
  // name after the filter has passed through unmasked.
  const shown = operations.flatMap((operation) => {
    const names = operation.variableDefinitions?.map(({ variable }) => variable.name.value) ?? [];
    const variables = JSON.stringify(Object.fromEntries(names.map((name) => [name, name])));
    const data = { operationName: getName(operation), variables };
    const kept = filterSentryBreadcrumbs({ category: 'graphql.mutation', data });
    return names.filter((name) => JSON.parse(String(kept?.data?.variables))[name] === name);
  });
  const secrets = shown.filter((name) =>
    /password|otp|token|captcha|code|pin|secret|gstin$/i.test(name),
  );
  // Compared as sets, so repeats don't matter but both directions do: a harmless name that no
  // longer shows up fails the test too.
  expect(new Set(secrets)).toEqual(new Set(HARMLESS));
});

const names = operations.map(getName);
/**
 * `__typename` counts as asked whether or not a document spells it out.
 */
const fields = ['__typename', ...operations.flatMap(readFields)];

// The first column only fills the test's title. Lists about operations are held against operation
// names, those about cached answers against top-level fields.
test.each([
  ['masked variables', [...PERSONAL_VARIABLES.keys()], names],
  ['known failures', [...BENIGN_MESSAGES.keys()], names],
  ['changes that wait as long as it takes', AWAITED_MUTATIONS, names],
  ['answers that outlive a switch of merchant', KEPT_ANSWERS, fields],
  ['answers that money changes', LISTS_AND_TOTALS, fields],
])('%s name what the app asks', (_, listed, asked) => {
  // A misspelt or outdated entry would match nothing at run time and go unnoticed; here it is
  // named.
  expect(listed.filter((name) => !asked.includes(name))).toEqual([]);
});

/**
 * The schema of a server that calls its records otherwise. A document can't do without the names of
 * those that it tells apart, as the members of a union; elsewhere they have other names.
 */
function renameRecords() {
  const { definitions: types } = parse(printSchema(schema));
  const records = types
    .filter((type) => type.kind === Kind.OBJECT_TYPE_DEFINITION)
    .filter(({ name }) => !NAMED_RECORDS.includes(name.value));
  const names = records.map(({ name }) => name.value);
  const rename = (name: NameNode) => ({ ...name, value: `${name.value}Elsewhere` });
  const twins = records.map((record) => ({ ...record, name: rename(record.name) }));
  // Returning `undefined` tells `visit` to leave the node alone, so scalars, enums and the named
  // records stay as they are.
  const renameType = (type: NamedTypeNode) =>
    names.includes(type.name.value) ? { ...type, name: rename(type.name) } : undefined;
  // The twins stand beside the originals, because unions and the root types still refer to the old
  // names. Only the types inside field definitions are changed: a field of type `Order`, say, now
  // gives `OrderElsewhere`, and a fragment on `Order` there no longer validates.
  const sdl: DocumentNode = { kind: Kind.DOCUMENT, definitions: [...types, ...twins] };
  return buildASTSchema(
    visit(sdl, { FieldDefinition: (field) => visit(field, { NamedType: renameType }) }),
  );
}

test('documents hold for a server whose records have other names', () => {
  // Joined into one document, so that a fragment defined under one constant is known to the
  // operations under another.
  const all: DocumentNode = {
    kind: Kind.DOCUMENT,
    definitions: definitions.map(({ definition }) => definition),
  };
  // Some operations share a name, and some fragments only read the cache.
  const rules = specifiedRules.filter(
    (rule) => rule !== UniqueOperationNamesRule && rule !== NoUnusedFragmentsRule,
  );
  const problems = validate(renameRecords(), all, rules);
  expect(problems.map(({ message }) => message)).toEqual([]);
});
