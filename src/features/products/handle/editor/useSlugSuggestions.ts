/*
 * Queries slug suggestions and returns them with the loading state, while two effects report how
 * the query went. Suggestions lead to a success event; an error leads to a snackbar and a failure
 * event. Both events pass through report, which adds the activation status and the handle.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { formatApolloError } from '#/core/formats/text';
import { useUserRole } from '#/core/gates/useUserRole';
import {
  MERCHANT_PAYMENT_HANDLE_SUGGESTION_QUERY,
  SUGGESTIONS_DEFAULT_COUNT,
} from '#/features/products/handle/documents';
import { getPaymentHandleSuggestionsAnalyticsProperties } from '#/features/products/handle/paymentHandle';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

/** Slugs that go with the shop's name and are still free. */
export function useSlugSuggestions(paymentHandle: string) {
  const showFailure = useFailureSnackbar();
  const { merchantActivationStatus: activationStatus } = useUserRole();
  const { data, error, loading } = useQuery(MERCHANT_PAYMENT_HANDLE_SUGGESTION_QUERY, {
    variables: { suggestionsCountInput: SUGGESTIONS_DEFAULT_COUNT },
  });
  const suggestions = data?.merchantPaymentHandleSuggestions?.suggestions;

  // Being an effect event, it takes the status and handle of the latest render, and a later change
  // of either doesn't send the event again.
  const report = useEffectEvent((outcome: Record<string, unknown>) =>
    AnalyticsTracker.track({
      objectName: 'PH Suggestions',
      actionName: 'Generated',
      screen: AppScreenNames.PAYMENT_HANDLE_EDIT,
      properties: { activationStatus, paymentHandle, ...outcome },
    }),
  );
  useEffect(() => {
    // Undefined means no result yet, or none at all. An empty list passes this check and is
    // reported as a success.
    if (!suggestions) return;
    const properties = getPaymentHandleSuggestionsAnalyticsProperties(suggestions);
    report({ result: 'success', ...properties });
  }, [suggestions]);

  const reportFailure = useEffectEvent(({ message }: Error) => {
    showFailure(formatApolloError(message));
    report({ result: 'failure', failureReason: message });
  });
  useEffect(() => {
    if (error) reportFailure(error);
  }, [error]);

  return { suggestions, isLoading: loading };
}
