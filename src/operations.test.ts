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
import { SIGN_INS } from './core/graphql/currentSession';
import { KEPT_ANSWERS } from './core/graphql/forgetMerchantAnswers';
import { LISTS_AND_TOTALS } from './core/graphql/forgetMoneyAnswers';
import { AWAITED_MUTATIONS } from './core/graphql/uploadFetch';

/** These answer a user, too, and the session that there is goes on. */
const WITHIN_A_SESSION = [
  'loginEmailVerify',
  'loginTwoFactor',
  'loginTwoFactorPassword',
  'registerEmailVerify',
  'twoFactorAddMobileOtpVerify',
  'twoFactorPasswordCreate',
];

/** Named like secrets, and none. */
const HARMLESS = ['captchaMode', 'pincode', 'tokenIdentifier'];

const root = import.meta.dirname;
const schema = buildSchema(
  readFileSync(path.join(root, 'graphql/generated/schema.graphql'), 'utf8'),
);

function readOperations(file: string) {
  const documents = readFileSync(path.join(root, file), 'utf8').matchAll(/graphql\(\s*`([^`]+)`/g);
  return [...documents]
    .flatMap(([, text = '']) => parse(text).definitions)
    .filter((definition) => definition.kind === 'OperationDefinition');
}

/** All that the app asks the server. */
const operations = readdirSync(root, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.(test|screen|d))\.tsx?$/.test(file))
  .flatMap(readOperations);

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

test('whatever signs somebody in ends the session before', () => {
  const answering = operations.filter((operation) => readFields(operation).some(answersUser));
  expect(answering.map(getName).sort()).toEqual([...SIGN_INS, ...WITHIN_A_SESSION].sort());
});

test('no secret leaves with an error report', () => {
  const shown = operations.flatMap((operation) => {
    const names = operation.variableDefinitions?.map(({ variable }) => variable.name.value) ?? [];
    const variables = JSON.stringify(Object.fromEntries(names.map((name) => [name, name])));
    const data = { operationName: getName(operation), variables };
    const kept = filterSentryBreadcrumbs({ category: 'graphql.mutation', data });
    return names.filter((name) => JSON.parse(String(kept?.data?.variables))[name] === name);
  });
  const secrets = shown.filter((name) => /password|otp|token|captcha|code|pin|secret/i.test(name));
  expect(new Set(secrets)).toEqual(new Set(HARMLESS));
});

const names = operations.map(getName);
const fields = ['__typename', ...operations.flatMap(readFields)];

test.each([
  ['sign-ins', SIGN_INS, names],
  ['masked variables', [...PERSONAL_VARIABLES.keys()], names],
  ['known failures', [...BENIGN_MESSAGES.keys()], names],
  ['changes that wait as long as it takes', AWAITED_MUTATIONS, names],
  ['answers that outlive a switch of merchant', KEPT_ANSWERS, fields],
  ['answers that money changes', LISTS_AND_TOTALS, fields],
])('%s name what the app asks', (_, listed, asked) => {
  expect(listed.filter((name) => !asked.includes(name))).toEqual([]);
});
