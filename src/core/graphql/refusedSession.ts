import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';

type Status = number | string | null;

/** Where servers name an error's status. */
type Extensions = {
  status?: Status;
  statusCode?: Status;
  code?: Status;
  response?: { status?: Status; statusCode?: Status } | null;
  http?: { status?: Status } | null;
};

const readExtensions = (place: unknown) =>
  (place as { extensions?: Extensions | null } | null)?.extensions;

/** Whether the server says for certain that it no longer knows the session. */
export const isUnauthorised = (error: unknown) => readExtensions(error)?.status === 401;

function namesRefusal(place: unknown) {
  const { status, statusCode, code, response, http } = readExtensions(place) ?? {};
  const statuses = [status, statusCode, code, response?.status, response?.statusCode, http?.status];
  return code === 'UNAUTHENTICATED' || statuses.some((each) => Number(each) === 401);
}

/** Whether an answer may say that, in whatever form. */
export const refusesSession = (answer: { errors?: readonly unknown[] }) =>
  Boolean(answer.errors) && [answer, ...(answer.errors ?? [])].some(namesRefusal);

function readAnswer(body: string) {
  try {
    return JSON.parse(body) ?? {};
  } catch {
    return {};
  }
}

/** The same of a request that has failed. */
export function isSessionRefused(failure: unknown): boolean {
  if (CombinedGraphQLErrors.is(failure)) return refusesSession(failure);
  if (ServerError.is(failure)) {
    return failure.statusCode === 401 || refusesSession(readAnswer(failure.bodyText));
  }
  return failure instanceof Error && isSessionRefused(failure.cause);
}
