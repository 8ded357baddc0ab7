import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { formatApolloError } from '#/core/formats/text';
import type { VariablesOf } from '#/graphql/graphql';
import { useIsInFront } from '#/routes/useIsInFront';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { reloadQueries } from '#/shared/requests/reloadQueries';
import { MERCHANT_SELF_SERVE_WORKFLOW_QUERY } from './documents';

type Kind = VariablesOf<typeof MERCHANT_SELF_SERVE_WORKFLOW_QUERY>['workflow'];

type Options = {
  /** The query waits until this is true. */
  isEnabled: boolean;
  /** Shown when the server refuses without a message. */
  failureText: string;
};

/** The merchant's latest request of this kind, null when there is none, undefined until that is known. */
export function useSelfServeWorkflow(kind: Kind, { isEnabled, failureText }: Options) {
  const client = useApolloClient();
  const showFailure = useFailureSnackbar();
  const isInFront = useIsInFront();
  const { data, error, ...query } = useQuery(
    MERCHANT_SELF_SERVE_WORKFLOW_QUERY,
    isEnabled
      ? { variables: { workflow: kind }, fetchPolicy: 'cache-and-network' as const }
      : skipToken,
  );
  // A query that is turned off keeps its answer, and goes on loading if it has none.
  const isLoading = isEnabled && query.loading;
  const answer = isEnabled ? data?.merchantSelfServeWorkflowStatus : undefined;
  const isSuccess = answer?.__typename === 'MerchantSelfServeWorkflowStatusSuccessResponse';

  // A repeated failure leaves the cached answer unchanged, so the effect follows `isLoading` to
  // report it again.
  const tellFailure = useEffectEvent(() => {
    if (!isInFront) return;
    if (error) showFailure(formatApolloError(error.message));
    else if (answer && !isSuccess) showFailure(formatApolloError(answer.message ?? failureText));
  });
  useEffect(() => {
    if (!isLoading) tellFailure();
  }, [isLoading]);

  const workflow = isSuccess ? (answer.selfServeWorkflow ?? null) : undefined;
  const isMade = workflow === undefined ? undefined : workflow?.workflowStatus === 'EXECUTED';
  const wasMade = useRef(isMade);
  useEffect(() => {
    // An approved change is also in the merchant's record, which is loaded again.
    if (isMade && wasMade.current === false) {
      reloadQueries(client, ['merchantById', 'merchantBankDetails']);
    }
    wasMade.current = isMade;
  }, [client, isMade]);

  return { workflow, isLoading };
}
