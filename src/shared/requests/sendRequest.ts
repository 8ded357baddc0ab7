import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { formatApolloError } from '#/core/formats/text';
import { withTimeLimit } from '#/core/timeLimit';

/** A mutation has one field. */
type AnswerOf<Data> = NonNullable<Data[keyof Data]>;

type Refusal = { __typename: `${string}${'Failure' | 'Error'}${string}` };

/** What a mutation answers when it has done its work. */
export type SuccessOf<Data> = Exclude<AnswerOf<Data>, Refusal>;

export type Failure<Data> = {
  isSuccess: false;
  /** As a person should read it. */
  message: string;
  /** Whether the server has said no. If not, the work may have been done all the same. */
  isAnswered: boolean;
  /** The answer that says no, unless it was a plain error. */
  answer?: AnswerOf<Data>;
};

export type Outcome<Data, Result = SuccessOf<Data>> =
  { isSuccess: true; result: Result } | Failure<Data>;

export type RequestOptions<Data, Result> = {
  /** Picks the record that the answer is about. An answer without it is a failure. */
  pick?: (answer: SuccessOf<Data>) => Result | null | undefined;
  /** Names of the queries whose new answers the caller needs, wherever they are on show. */
  reload?: string[];
  /** "no-cache" for an answer that nothing may keep. */
  fetchPolicy?: 'no-cache';
};

type ServerAnswer = { __typename?: string; success?: boolean | null; message?: string | null };

const LONGEST_RELOAD_MS = 10_000;

function isRefusal({ __typename = '', success = true }: ServerAnswer) {
  return !success || /Failure|Error/.test(__typename);
}

/** The work is done by then, so a reload that fails or takes too long changes nothing. */
export async function reloadQueries(client: ApolloClient, include: string[]) {
  await withTimeLimit(client.refetchQueries({ include }), LONGEST_RELOAD_MS).catch(() => {});
}

/** Sends a mutation, and tells by all that its answer says or lacks whether it has worked. */
export async function sendRequest<
  Data,
  Variables extends OperationVariables,
  Result = SuccessOf<Data>,
>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  { pick, reload, fetchPolicy }: RequestOptions<Data, Result> = {},
): Promise<Outcome<Data, Result>> {
  const fail = (refusal?: { message?: string | null }, answer?: AnswerOf<Data>) => ({
    isSuccess: false as const,
    message: formatApolloError(refusal?.message ?? ''),
    isAnswered: Boolean(answer) || CombinedGraphQLErrors.is(refusal),
    answer,
  });

  try {
    const { data } = await client.mutate<Data, OperationVariables>({
      mutation,
      variables,
      fetchPolicy,
    });
    const [answer] = Object.values(data ?? {}) as (AnswerOf<Data> & ServerAnswer)[];
    if (!answer) return fail();
    if (isRefusal(answer)) return fail(answer, answer);
    const success = answer as SuccessOf<Data>;
    const result = pick ? pick(success) : success;
    if (result == null) return fail();
    if (reload) await reloadQueries(client, reload);
    return { isSuccess: true, result: result as Result };
  } catch (error) {
    return fail(error as Error);
  }
}
