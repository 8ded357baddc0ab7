import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors';

type Status = number | string | null;

/** Where servers name an error's status. */
type Extensions = {
  status?: Status;
  statusCode?: Status;
  code?: Status;
  response?: { status?: Status } | null;
  http?: { status?: Status } | null;
};

const readExtensions = (error: unknown) =>
  (error as { extensions?: Extensions | null } | null)?.extensions;

/** Whether the server says for certain that it no longer knows the session. */
export const isUnauthorised = (error: unknown) => readExtensions(error)?.status === 401;

/** Whether one of an answer's errors may say that. */
export function mayRefuseSession(error: unknown) {
  const { status, statusCode, code, response, http } = readExtensions(error) ?? {};
  const statuses = [status, statusCode, code, response?.status, http?.status];
  return code === 'UNAUTHENTICATED' || statuses.some((each) => Number(each) === 401);
}

function readErrors(body: string): unknown[] {
  try {
    const { errors } = JSON.parse(body);
    return Array.isArray(errors) ? errors : [];
  } catch {
    return [];
  }
}

/** The same of a request that has failed, in whatever form the server has refused it. */
export function isSessionRefused(failure: unknown): boolean {
  if (CombinedGraphQLErrors.is(failure)) return failure.errors.some(mayRefuseSession);
  if (ServerError.is(failure)) {
    return failure.statusCode === 401 || readErrors(failure.bodyText).some(mayRefuseSession);
  }
  return failure instanceof Error && isSessionRefused(failure.cause);
}
