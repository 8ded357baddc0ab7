import {
  type GraphQLField,
  type GraphQLFieldResolver,
  type GraphQLObjectType,
  getNamedType,
  isObjectType,
  isUnionType,
} from 'graphql';
import { isFile } from './scalars';
import { type RootField, refuse, refuseSession, type Visit } from './visit';
import type { ForcedFailure, World } from './world/world';

const SECRET_VARIABLES = /password|idToken|fcmToken|accountNumber|aadhaarNumber|^otp$|^code$/i;

function hideSecrets(variables: Record<string, unknown>) {
  return Object.fromEntries(
    Object.entries(variables).map(([name, value]) => {
      if (SECRET_VARIABLES.test(name)) return [name, '***'];
      return [
        name,
        isFile(value) ? { name: value.name, type: value.type, size: value.size } : value,
      ];
    }),
  );
}

function takeFailure(world: World, field: string): ForcedFailure | undefined {
  const failure = world.failures.find((candidate) => candidate.field === field);
  if (!failure) return undefined;
  failure.times -= 1;
  world.failures = world.failures.filter(({ times }) => times > 0);
  return failure;
}

/** Waits for as long as a test keeps this answer back. */
async function awaitRelease(world: World, field: string) {
  const held = world.heldAnswers.find((answer) => answer.field === field && !answer.letGo);
  if (!held) return;
  await new Promise<void>((resolve) => {
    held.letGo = resolve;
  });
}

function findRefusalType(field: GraphQLField<unknown, Visit>): GraphQLObjectType {
  const answerType = getNamedType(field.type);
  const type = isUnionType(answerType)
    ? answerType.getTypes().find(({ name }) => /Error|Failure|Unauthenticated/.test(name))
    : answerType;
  if (!isObjectType(type)) return refuse(`${field.name} has no way to refuse.`);
  return type;
}

/** A refusal as the server sends it: every flag is false, and the message says why. */
function createRefusal(type: GraphQLObjectType, { message, errorCode }: ForcedFailure) {
  const reasons: Record<string, unknown> = { message, errorCode };
  const values = Object.values(type.getFields()).map(({ name, type: fieldType }) => {
    const isFlag = getNamedType(fieldType).name === 'Boolean';
    return [name, isFlag ? false : reasons[name]];
  });
  return { __typename: type.name, ...Object.fromEntries(values) };
}

function breakConnection({ response }: Visit): never {
  // A browser repeats a request by itself when the connection just closes, but reports an answer
  // that isn't HTTP.
  response.socket?.end('This is no HTTP answer.\r\n\r\n');
  return refuse('The connection broke.');
}

/**
 * The schema allows no field to be null, so this empty answer is written to the socket directly.
 */
function answerNothing({ response }: Visit): never {
  const body = '{"data":null}';
  const head = `HTTP/1.1 200 OK\r\nContent-Type: application/json\r\nContent-Length: ${body.length}`;
  response.socket?.end(`${head}\r\nConnection: close\r\n\r\n${body}`);
  return refuse('The answer was empty.');
}

function fail(failure: ForcedFailure, field: GraphQLField<unknown, Visit>, visit: Visit) {
  const message = failure.message ?? 'Something went wrong';
  switch (failure.kind) {
    case 'network':
      return breakConnection(visit);
    case 'empty':
      return answerNothing(visit);
    case 'graphql':
      return refuse(message);
    case 'unauthorised':
      return refuseSession(message);
    case 'refusal':
      return createRefusal(findRefusalType(field), failure);
  }
}

/** Notes the call, lets it fail when a test asked for that, and otherwise answers it. */
export function createRootResolver(
  field: GraphQLField<unknown, Visit>,
  answer: RootField,
): GraphQLFieldResolver<unknown, Visit> {
  return async (_root, args, visit, { operation }) => {
    const { world, headers } = visit;
    world.requests.push({
      operationName: operation.name?.value ?? '',
      field: field.name,
      variables: hideSecrets(visit.params.variables ?? {}),
      headers,
    });

    const failure = takeFailure(world, field.name);
    await awaitRelease(world, field.name);
    if (failure && failure.kind !== 'lost') return fail(failure, field, visit);

    const result = await answer(args as never, visit);
    return failure?.kind === 'lost' ? breakConnection(visit) : result;
  };
}
