import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import {
  buildSchema,
  getNamedType,
  isAbstractType,
  isObjectType,
  type OperationDefinitionNode,
  parse,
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

const root = import.meta.dirname;
const schema = buildSchema(
  readFileSync(path.join(root, 'graphql/generated/schema.graphql'), 'utf8'),
);

const sources = readdirSync(root, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.(test|screen|d))\.tsx?$/.test(file))
  .map((file) => readFileSync(path.join(root, file), 'utf8'));

/** All that the app asks the server, with the names that its code has for it. */
const documents = sources.flatMap((source) =>
  [...source.matchAll(/(\w+) = graphql\(\s*`([^`]+)`/g)].flatMap(([, constant = '', text = '']) =>
    parse(text)
      .definitions.filter((definition) => definition.kind === 'OperationDefinition')
      .map((operation) => ({ constant, operation })),
  ),
);
const operations = documents.map(({ operation }) => operation);

const getName = ({ name }: OperationDefinitionNode) => name?.value ?? '';

const readFields = ({ selectionSet }: OperationDefinitionNode) =>
  selectionSet.selections.flatMap((field) => (field.kind === 'Field' ? field.name.value : []));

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
      const signIn = new RegExp(`use(SignIn|Login)\\(\\s*${constant}\\b`);
      return !sources.some((source) => signIn.test(source));
    });
  expect(others.map(({ operation }) => getName(operation)).sort()).toEqual(WITHIN_A_SESSION);
});

test('no secret leaves with an error report', () => {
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
  expect(new Set(secrets)).toEqual(new Set(HARMLESS));
});

const names = operations.map(getName);
const fields = ['__typename', ...operations.flatMap(readFields)];

test.each([
  ['masked variables', [...PERSONAL_VARIABLES.keys()], names],
  ['known failures', [...BENIGN_MESSAGES.keys()], names],
  ['changes that wait as long as it takes', AWAITED_MUTATIONS, names],
  ['answers that outlive a switch of merchant', KEPT_ANSWERS, fields],
  ['answers that money changes', LISTS_AND_TOTALS, fields],
])('%s name what the app asks', (_, listed, asked) => {
  expect(listed.filter((name) => !asked.includes(name))).toEqual([]);
});
