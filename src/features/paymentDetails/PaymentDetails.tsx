/*
 * Shows one payment by its id with the best data at hand: the loaded payment, else the amount and
 * status the cache already has above a shimmer, else an error with a retry. PaymentDetails takes
 * the id from the route and remounts the screen when it changes. The query goes to the network on
 * opening, while the fragment reads just the cache. A payment object that arrives without an error
 * is reported to analytics, and the back button and the back press share one handler.
 */
import { useFragment, useQuery } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { getDetailsDisplayDateFormat } from '#/core/formats/dates';
import type { Payment } from '#/graphql/Payment';
import { PAYMENT_BY_ID_QUERY } from '#/graphql/paymentDocuments';
import { useTranslation } from '#/i18n/i18n';
import { useBackPress } from '#/platform/input/useBackPress';
import type { RouteParams } from '#/routes/RouteParams';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { DetailsViewContainer } from '#/shared/components/detailsView/DetailsViewContainer';
import { DetailsViewShimmer } from '#/shared/components/detailsView/DetailsViewShimmer';
import { Error as ErrorView } from '#/shared/components/placeholders/Error';
import { KNOWN_PAYMENT } from './documents';
import { LoadedPayment } from './LoadedPayment';
import { trackClick } from './trackClick';

/** The key resets the screen when a link opens another payment in it. */
export function PaymentDetails() {
  const { params } = useAppRoute<'PaymentDetails'>();
  // Without the remount, previousData could still hold the payment of the former id and show it
  // under the new one.
  return <PaymentScreen key={params.paymentId} {...params} />;
}

function PaymentScreen({ paymentId, refetchPaymentsList }: RouteParams['PaymentDetails']) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { trackSuccessEvent } = useSelfServeEvents(AppScreenNames.PAYMENT_DETAILS);
  const { data, previousData, error, loading, refetch } = useQuery(PAYMENT_BY_ID_QUERY, {
    variables: { id: paymentId },
    fetchPolicy: 'network-only',
    errorPolicy: 'all',
  });
  const row = useFragment({
    fragment: KNOWN_PAYMENT,
    from: { __typename: 'Payment', id: paymentId },
  });
  // A fragment with even one field uncached is incomplete, and its partial data is dropped here,
  // so amount and status are taken from the cache together or not at all.
  const known = row.complete ? row.data : undefined;
  // A reload that fails leaves the payment on show, and with it the outcome of what was done to it.
  const payment = data?.paymentById ?? previousData?.paymentById;

  // Reads the latest error without making it a trigger of the effect. With errorPolicy 'all' a
  // payment can arrive beside an error, and such a view isn't counted.
  const trackView = useEffectEvent(({ id, status, createdAt, amount, method }: Payment) => {
    if (error) return;
    AnalyticsTracker.track({
      objectName: 'Payment Details Page',
      actionName: 'Viewed',
      screen: AppScreenNames.PAYMENT_DETAILS,
      properties: {
        paymentId: id,
        status,
        createdOn: createdAt ? getDetailsDisplayDateFormat(createdAt) : undefined,
        paymentAmount: amount,
        method: method?.__typename,
      },
    });
    trackSuccessEvent('Payment Details Fetched');
  });
  useEffect(() => {
    if (payment) trackView(payment);
  }, [payment]);

  const handleBackButtonClick = () => {
    trackClick('Back');
    goBack();
  };
  const handleRetry = () => {
    // A failure shows as `error`.
    refetch().catch(() => {});
  };
  // By React Native's convention, true says that the press was handled, so the default back action
  // doesn't run on top of goBack. Focus is passed along because a screen can stay mounted beneath
  // another one.
  useBackPress(() => {
    handleBackButtonClick();
    return true;
  }, useIsFocused());

  // Comes before the loading check, so a payment already on show isn't replaced by the shimmer
  // while it reloads.
  if (payment) {
    return (
      <LoadedPayment
        payment={payment}
        onBackClick={handleBackButtonClick}
        reloadList={refetchPaymentsList}
      />
    );
  }
  if (loading) {
    return (
      <DetailsViewContainer
        title={t('detailsView.paymentAmount')}
        amount={known?.amount.charged}
        status={known?.status}
        loading={!known}
        onBackClick={handleBackButtonClick}
      >
        <DetailsViewShimmer />
      </DetailsViewContainer>
    );
  }
  return (
    <DetailsViewContainer
      title={t('detailsView.paymentAmount')}
      amount={known?.amount.charged}
      status={known?.status}
      onBackClick={handleBackButtonClick}
    >
      <ErrorView description={t('detailsView.errorSubHeading')} onRetry={handleRetry} />
    </DetailsViewContainer>
  );
}
