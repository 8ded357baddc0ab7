import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { formatApolloError } from '#/core/formats/text';
import type { VariablesOf } from '#/graphql/graphql';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { MERCHANT_SELF_SERVE_WORKFLOW_QUERY } from './documents';

type Kind = VariablesOf<typeof MERCHANT_SELF_SERVE_WORKFLOW_QUERY>['workflow'];

type Options = {
  /** Nothing is asked of the server before. */
  isEnabled: boolean;
  /** For a failure that doesn't say what went wrong. */
  failureText: string;
};

/** The merchant's latest request of this kind, null when there is none, undefined until that is known. */
export function useSelfServeWorkflow(kind: Kind, { isEnabled, failureText }: Options) {
  const showFailure = useFailureSnackbar();
  const { data, error, loading } = useQuery(
    MERCHANT_SELF_SERVE_WORKFLOW_QUERY,
    isEnabled
      ? { variables: { workflow: kind }, fetchPolicy: 'cache-and-network' as const }
      : skipToken,
  );
  const answer = data?.merchantSelfServeWorkflowStatus;
  const isSuccess = answer?.__typename === 'MerchantSelfServeWorkflowStatusSuccessResponse';

  // The same failure twice is one answer to the cache, so each end of a request counts.
  const tellFailure = useEffectEvent(() => {
    if (error) showFailure(formatApolloError(error.message));
    else if (answer && !isSuccess) showFailure(formatApolloError(answer.message ?? failureText));
  });
  useEffect(() => {
    if (!loading) tellFailure();
  }, [loading]);

  return {
    workflow: isSuccess ? (answer.selfServeWorkflow ?? null) : undefined,
    isLoading: loading,
  };
}
