/*
 * Assembles the executable GraphQL schema of the sandbox from the .graphql files and the resolvers
 * of each domain. Scalars and fields of ordinary types go in while the schema is built; the root
 * fields are attached afterwards, because createRootResolver needs the finished field. Any
 * mismatch between schema and root resolvers throws at once, so a gap shows at start-up and not at
 * the first request.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { type GraphQLSchema, isObjectType } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { aadhaarResolvers } from './resolvers/aadhaar';
import { activationResolvers } from './resolvers/activation';
import { apiKeyResolvers } from './resolvers/apiKeys';
import { fundsResolvers } from './resolvers/funds';
import { homeResolvers } from './resolvers/home';
import { insightResolvers } from './resolvers/insights';
import { merchantResolvers } from './resolvers/merchant';
import { notificationResolvers } from './resolvers/notifications';
import { offerResolvers } from './resolvers/offers';
import { paymentHandleResolvers } from './resolvers/paymentHandles';
import { paymentLinkResolvers } from './resolvers/paymentLinks';
import { paymentResolvers } from './resolvers/payments';
import { qrCodeResolvers } from './resolvers/qrCodes';
import { secondFactorResolvers } from './resolvers/secondFactor';
import { selfServeResolvers } from './resolvers/selfServe';
import { sessionResolvers } from './resolvers/session';
import { settlementResolvers } from './resolvers/settlements';
import { signUpResolvers } from './resolvers/signUp';
import { twoFactorSetupResolvers } from './resolvers/twoFactorSetup';
import { userResolvers } from './resolvers/user';
import { createRootResolver } from './rootField';
import { scalars } from './scalars';
import type { RootField, Visit } from './visit';

/**
 * The never parameters let each resolver declare its own source and arguments: a function that
 * takes any specific type is assignable here.
 */
export type DomainResolvers = {
  Query?: Record<string, RootField>;
  Mutation?: Record<string, RootField>;
  /** Fields of other types, where they are more than a property of the record behind them. */
  types?: Record<string, Record<string, (source: never, args: never, visit: Visit) => unknown>>;
};

/**
 * The order has no effect on who answers a field, because a field claimed twice throws instead of
 * the later one winning. A domain that is missing here answers nothing.
 */
const domains: DomainResolvers[] = [
  sessionResolvers,
  secondFactorResolvers,
  twoFactorSetupResolvers,
  signUpResolvers,
  userResolvers,
  merchantResolvers,
  activationResolvers,
  aadhaarResolvers,
  selfServeResolvers,
  homeResolvers,
  notificationResolvers,
  offerResolvers,
  paymentHandleResolvers,
  qrCodeResolvers,
  apiKeyResolvers,
  paymentResolvers,
  insightResolvers,
  fundsResolvers,
  settlementResolvers,
  paymentLinkResolvers,
];

const SCHEMA_FOLDER = path.join(__dirname, 'schema');

function readTypeDefinitions() {
  // Looks at the folder itself and not into subfolders.
  const files = readdirSync(SCHEMA_FOLDER).filter((file) => file.endsWith('.graphql'));
  return files.map((file) => readFileSync(path.join(SCHEMA_FOLDER, file), 'utf8'));
}

/** Several domains may answer fields of one type, but each field only one of them. */
function joinFields<Field>(type: string, parts: (Record<string, Field> | undefined)[]) {
  // A Map rather than spreading objects together, which would let a later domain silently replace
  // an earlier one's field.
  const fields = new Map<string, Field>();
  for (const [name, field] of parts.flatMap((part) => Object.entries(part ?? {}))) {
    if (fields.has(name)) throw new Error(`Two domains answer ${type}.${name}.`);
    fields.set(name, field);
  }
  return fields;
}

function joinTypes() {
  // A type that two domains extend, such as one with fields in both payments and refunds, must
  // appear once, with the fields of both joined.
  const names = new Set(domains.flatMap(({ types }) => Object.keys(types ?? {})));
  const entries = [...names].map((name) => {
    const parts = domains.map(({ types }) => types?.[name]);
    return [name, Object.fromEntries(joinFields(name, parts))];
  });
  return Object.fromEntries(entries);
}

/**
 * Checks both directions: each field of the schema needs an answer, and each answer needs a field.
 */
function attachRootFields(schema: GraphQLSchema, operation: 'Query' | 'Mutation') {
  const parts = domains.map((domain) => domain[operation]);
  const answers = joinFields(operation, parts);
  // The type is missing if no .graphql file defines it, and isObjectType rejects undefined as
  // well.
  const type = schema.getType(operation);
  if (!isObjectType(type)) throw new Error(`The schema lacks ${operation}.`);
  for (const field of Object.values(type.getFields())) {
    const answer = answers.get(field.name);
    if (!answer) throw new Error(`Nothing answers ${operation}.${field.name}.`);
    // Changes the built schema in place, which is why nothing is returned.
    field.resolve = createRootResolver(field, answer);
    // What remains after the loop are answers without a field, for example from a misspelt name;
    // the error below lists them.
    answers.delete(field.name);
  }
  if (answers.size > 0) throw new Error(`${operation} lacks ${[...answers.keys()].join(', ')}.`);
}

/**
 * The root fields have no resolver until both calls below are done, so the schema must not be used
 * earlier.
 */
export function createSandboxSchema() {
  const schema = createSchema<Visit>({
    typeDefs: readTypeDefinitions(),
    resolvers: { ...scalars, ...joinTypes() },
  });
  attachRootFields(schema, 'Query');
  attachRootFields(schema, 'Mutation');
  return schema;
}
