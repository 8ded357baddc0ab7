import {
  type GraphQLField,
  type GraphQLObjectType,
  getNamedType,
  isObjectType,
  isUnionType,
} from 'graphql';
import { refuse, refuseSession, type Visit } from './visit';
import type { ForcedFailure, World } from './world/world';

/** The failure that a test has ordered for this call, if any. */
export function takeFailure(world: World, field: string): ForcedFailure | undefined {
  const failure = world.failures.find((candidate) => candidate.field === field);
  if (!failure) return undefined;
  failure.times -= 1;
  world.failures = world.failures.filter(({ times }) => times > 0);
  return failure;
}

/** Some answers go wrong after the work was done. */
export const isWorkDone = ({ kind }: ForcedFailure) => kind === 'lost' || kind === 'altered';

/** Waits for as long as a test keeps this answer back. */
export async function awaitRelease(world: World, field: string) {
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

export function breakConnection({ response }: Visit): never {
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

export function fail(failure: ForcedFailure, field: GraphQLField<unknown, Visit>, visit: Visit) {
  const message = failure.message ?? 'Something went wrong';
  switch (failure.kind) {
    case 'network':
      return breakConnection(visit);
    case 'empty':
      return answerNothing(visit);
    case 'graphql':
    case 'foreign':
      return refuse(message);
    case 'unauthorised':
      return refuseSession(message);
    case 'refusal':
      return createRefusal(findRefusalType(field), failure);
  }
}
