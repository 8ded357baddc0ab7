/*
 * Wraps the answer of a root field so that each call is recorded and can be made to fail on
 * request.
 */
import type { GraphQLField, GraphQLFieldResolver } from 'graphql';
import { awaitRelease, breakConnection, fail, isWorkDone, takeFailure } from './forcedFailures';
import { isFile } from './scalars';
import type { RootField, Visit } from './visit';

/**
 * Most names match anywhere and in any case, so confirmPassword is hidden too. otp and code must
 * be the whole name, which leaves countryCode readable.
 */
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

/** Notes the call, lets it fail when a test asked for that, and otherwise answers it. */
export function createRootResolver(
  field: GraphQLField<unknown, Visit>,
  answer: RootField,
): GraphQLFieldResolver<unknown, Visit> {
  return async (_root, args, visit, { operation }) => {
    const { world, headers } = visit;
    // Recorded before any failure is looked at, so calls that fail are on the list too.
    world.requests.push({
      operationName: operation.name?.value ?? '',
      field: field.name,
      variables: hideSecrets(visit.params.variables ?? {}),
      headers,
    });

    const failure = takeFailure(world, field.name);
    await awaitRelease(world, field.name);
    if (failure?.kind === 'altered' || failure?.kind === 'foreign')
      visit.answerChanges.push(failure);
    // Stops before the answer runs, so a failure of this kind leaves the field's work undone.
    if (failure && !isWorkDone(failure)) return fail(failure, field, visit);

    const result = await answer(args as never, visit);
    // For 'lost' the work has been done by now, but the caller never gets the result.
    return failure?.kind === 'lost' ? breakConnection(visit) : result;
  };
}
