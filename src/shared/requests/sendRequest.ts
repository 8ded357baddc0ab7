import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { formatApolloError } from '#/core/formats/text';
import { isServerFailure, NothingDoneError } from '#/core/graphql/plainFailureLink';
import { isSessionOver } from '#/core/graphql/unauthorisedResponse';
import i18n from '#/i18n/i18n';
import { reloadQueries } from './reloadQueries';

/** A mutation has one field. */
type AnswerOf<Data> = NonNullable<Data[keyof Data]>;

type Refusal = { __typename?: `${string}${'Failure' | 'Error' | 'Exist' | 'AuthUn'}${string}` };

/** What a mutation answers when it has done its work. */
export type SuccessOf<Data> = Exclude<AnswerOf<Data>, Refusal>;

export type Failure<Data> = {
  /** UNKNOWN is no failure yet: the answer was lost, and the work may be done all the same. */
  end: 'NOT_DONE' | 'UNKNOWN';
  /** As a person should read it. */
  message: string;
  /** What the server says in an error that leaves the end open. */
  errorText?: string;
  /** An error without a status may still come of work that was done: who can look, looks once. */
  isVague?: boolean;
  /** The id for news of it, if whoever has sent it takes these back at a new try. */
  newsId?: string;
  /** The answer that says no, unless it was a plain error. */
  answer?: AnswerOf<Data>;
  /** The server no longer knows the session: nothing can be asked for in it any more. */
  isSignedOut?: boolean;
  /** Nothing was sent, since there is more by now than the user had in view. */
  isOutdated?: boolean;
  /** What banks call the reason, where a plain error begins with it. */
  code?: string;
};

export type Outcome<Data, Result = SuccessOf<Data>> =
  { end: 'DONE'; result: Result } | Failure<Data>;

export type RequestOptions<Data, Result> = {
  /** Picks the record that the answer is about. An answer without it tells nothing. */
  pick?: (answer: SuccessOf<Data>) => Result | null | undefined;
  /** Names of the queries whose new answers the caller needs, wherever they are on show. */
  reload?: string[];
  /** "no-cache" for an answer that nothing may keep. */
  fetchPolicy?: 'no-cache';
  /** How it travels: with a session of its own, or with a signal that calls it back. */
  context?: {
    headers?: Record<string, string>;
    credentials?: 'omit';
    isFarewell?: true;
    fetchOptions?: { signal: AbortSignal };
  };
};

type ServerAnswer = { __typename?: string; success?: boolean | null; message?: string | null };

function isRefusal({ __typename = '', success }: ServerAnswer) {
  return success === false || /Failure|Error|Exist|AuthUn/.test(__typename);
}

/** For answers that only count with `success`, while others may come without it. */
export const pickSuccess = <Answer extends ServerAnswer>(answer: Answer) =>
  answer.success ? answer : null;

export const unknownEnd = (): Failure<never> => ({
  end: 'UNKNOWN',
  message: i18n.t('common.noAnswer'),
});

function readAnswer<Data, Result>(
  data: Data | null | undefined,
  pick: RequestOptions<Data, Result>['pick'],
): Outcome<Data, Result> {
  const [answer] = Object.values(data ?? {}) as (AnswerOf<Data> & ServerAnswer)[];
  if (!answer) return unknownEnd();
  if (isRefusal(answer)) {
    return { end: 'NOT_DONE', message: formatApolloError(answer.message ?? ''), answer };
  }
  const success = answer as SuccessOf<Data>;
  const result = pick ? pick(success) : (success as Result);
  return result == null ? unknownEnd() : { end: 'DONE', result };
}

/** "KC05: The account is blocked" */
const BANK_CODE = /^\s*([A-Z]{2}\d{2}|PENNY_TEST_FAILED)\s*(?::\s*|$)/;

/** Where an error names its status, or that of the answer. */
type StatusPlaces = {
  status?: unknown;
  response?: { status?: unknown };
  http?: { status?: unknown };
};

function readStatuses({ errors }: CombinedGraphQLErrors) {
  return errors
    .map((error): StatusPlaces => error?.extensions ?? {})
    .flatMap(({ status, response, http }) => [status, response?.status, http?.status])
    .filter((status) => status != null)
    .map(Number);
}

/** Tells by the error of a request what is known of its end. */
async function readError(error: unknown): Promise<Failure<never>> {
  const text = (error as Error).message;
  const message = formatApolloError(text.replace(BANK_CODE, ''));
  const isSignedOut = await isSessionOver(error);
  if (!CombinedGraphQLErrors.is(error)) {
    const end = error instanceof NothingDoneError ? 'NOT_DONE' : 'UNKNOWN';
    return { end, message, isSignedOut };
  }
  const code = BANK_CODE.exec(text)?.[1];
  const statuses = readStatuses(error);
  const hasData = Object.values(error.data ?? {}).some((answer) => answer != null);
  if (!code && (hasData || statuses.some(isServerFailure))) {
    return { ...unknownEnd(), errorText: message };
  }
  const isVague = !code && statuses.length === 0;
  return { end: 'NOT_DONE', message, code, isSignedOut, isVague };
}

/**
 * Sends a mutation, and tells by all that its answer says or lacks whether it has worked. Unless
 * that is a clear no, what is on show is loaded anew: it says what has come of it.
 */
export async function sendRequest<
  Data,
  Variables extends OperationVariables,
  Result = SuccessOf<Data>,
>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  { pick, reload, ...options }: RequestOptions<Data, Result> = {},
): Promise<Outcome<Data, Result>> {
  const outcome = await client
    .mutate<Data, OperationVariables>({ mutation, variables, ...options })
    .then(({ data }) => readAnswer(data, pick), readError);
  const isRefused = outcome.end === 'NOT_DONE' && !outcome.isVague;
  if (reload && !isRefused) await reloadQueries(client, reload);
  return outcome;
}
