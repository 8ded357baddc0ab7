/*
 * Derives the merchant's slug on each render from the card's data or the handle already known, and
 * runs two effects around it. One queries the server when Home has only fallback data, the other
 * creates a handle when an allowed merchant has none. A finished creation goes into the Apollo
 * cache through rememberPaymentHandle and not into state of this hook.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useActivationStatus } from '#/features/activation/record/useActivationStatus';
import { findHandle, useKnownHandle } from '#/features/products/handle/currentAddress';
import { MERCHANT_PAYMENT_HANDLE_CREATE_MUTATION } from '#/features/products/handle/documents';
import { removePaymentHandleSlugPrefix } from '#/features/products/handle/paymentHandle';
import {
  type PaymentHandle,
  rememberPaymentHandle,
} from '#/features/products/handle/rememberPaymentHandle';
import type { ResultOf } from '#/graphql/graphql';
import { MERCHANT_PAYMENT_HANDLE_QUERY } from '#/graphql/merchantDocuments';
import type { HomeWidgetProps } from '#/shared/homeWidgets/HomeWidgetProps';
import { type Outcome, sendRequest } from '#/shared/requests/sendRequest';

type Creation = Outcome<ResultOf<typeof MERCHANT_PAYMENT_HANDLE_CREATE_MUTATION>, PaymentHandle>;
type Finding = Promise<{ data?: ResultOf<typeof MERCHANT_PAYMENT_HANDLE_QUERY> }>;

type HomeCard = Pick<HomeWidgetProps, 'widgetData' | 'activationData' | 'isWidgetFallbackData'>;

/** The merchant's slug. Who may have one and has none is given one; it is empty until then. */
export function usePaymentHandle(
  { widgetData, activationData, isWidgetFallbackData }: HomeCard,
  isAllowed: boolean,
) {
  const client = useApolloClient();
  const activationStatus = useActivationStatus(activationData);
  // The card's data contains the handle only if the server has chosen Home's cards.
  const known = useKnownHandle();
  const named = 'paymentHandle' in widgetData ? widgetData.paymentHandle : undefined;
  // The card wins only if its slug is filled; a null or empty one there gives way to the known
  // handle.
  const handle = named?.paymentHandleSlug ? named : known;
  const slug = isAllowed ? removePaymentHandleSlugPrefix(handle?.paymentHandleSlug) : '';
  // Needs isAllowed too, because the slug is also empty for merchants who may have none, and they
  // would otherwise be given one.
  const isMissing = isAllowed && slug === '';
  const isLookedFor = isAllowed && isWidgetFallbackData;

  const track = (objectName: string, actionName: string, properties: Record<string, unknown>) =>
    AnalyticsTracker.track({
      objectName,
      actionName,
      screen: AppScreenNames.HOME,
      properties: { activationStatus, ...properties },
    });

  // An effect event, so that activationStatus can go into the report without being a dependency of
  // the effect, where its change would send the query again. An answer without a slug is not
  // reported.
  const reportFinding = useEffectEvent((finding: Finding) =>
    finding.then(
      (answer) => {
        const paymentHandle = findHandle(answer.data)?.paymentHandleSlug;
        if (paymentHandle) track('PH Fetch', 'Request', { result: 'success', paymentHandle });
      },
      ({ message }: Error) =>
        track('PH Fetch', 'Request', { result: 'failure', failureReason: message }),
    ),
  );

  // Called when the answer arrives, so it reads the values of the latest render by then. Only a
  // result with a slug reaches the cache.
  const finishCreation = useEffectEvent((creation: Creation) => {
    if (creation.end !== 'DONE') {
      // A refusal is no failure: the server has its reasons.
      if (creation.answer) return;
      const failureReason = creation.message;
      track('PH Creation', 'Result', { status: 'failure', failureReason });
      return;
    }
    const paymentHandle = creation.result.paymentHandleSlug;
    if (!paymentHandle) return;
    track('PH Creation', 'Result', { status: 'success', paymentHandle });
    rememberPaymentHandle(client.cache, creation.result);
  });

  useEffect(() => {
    if (!isLookedFor) return;
    // 'network-only' passes over the cached answer but still writes the new one to the cache, so
    // the query refreshes it besides being reported.
    reportFinding(
      client.query({ query: MERCHANT_PAYMENT_HANDLE_QUERY, fetchPolicy: 'network-only' }),
    );
  }, [client, isLookedFor]);

  useEffect(() => {
    if (!isMissing) return;
    // Ignores the answer once Home is closed, because Home may show another merchant by then.
    let isWanted = true;
    sendRequest(
      client,
      MERCHANT_PAYMENT_HANDLE_CREATE_MUTATION,
      {},
      { pick: ({ paymentHandle }) => paymentHandle },
    ).then((creation) => {
      if (isWanted) finishCreation(creation);
    });
    // Runs on unmounting and also when isMissing turns false, so a slug that turns up from
    // elsewhere makes a late creation's answer count for nothing.
    return () => {
      isWanted = false;
    };
  }, [client, isMissing]);

  return slug;
}
