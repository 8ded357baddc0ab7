/*
 * Shows the payments of the day given in the route, loading page after page. `usePagedList` holds
 * the rows and their state, `PagedList` draws them, and `reload` serves the retry button, the pull
 * and the details screen alike. Opening a payment passes a reload callback along, so that the
 * details screen can refresh this list.
 */
import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { dateLocale, useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { Error as ErrorView } from '#/shared/components/placeholders/Error';
import { FlatListShimmer } from '#/shared/components/placeholders/FlatListShimmer';
import { ListItem } from '#/shared/components/rows/ListItem';
import { PagedList } from '#/shared/lists/PagedList';
import { getPeriod } from '#/shared/lists/period';
import { usePagedList } from '#/shared/lists/usePagedList';
import { testId } from '#/shared/theme/testIds';
import type { ListedPayment } from './PaymentListItem';

function track(objectName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName,
    actionName: 'Clicked',
    screen: AppScreenNames.PAYMENTS_BY_DATE,
    properties,
  });
}

/**
 * Joins the time and the customer's email, as in "3:07 pm · " followed by the address.
 * `filter(Boolean)` drops a missing part together with its separator, and with neither the result
 * is an empty string.
 */
function getDetails({ createdAt, customer }: ListedPayment) {
  const time = createdAt && format(createdAt, 'h:mm aaa', { locale: dateLocale });
  return [time, customer?.email].filter(Boolean).join(' · ');
}

/** All payments of one day. */
export function PaymentsByDate() {
  const { t } = useTranslation();
  const { navigate, goBack } = useAppNavigation();
  const { createdAt } = useAppRoute<'AnalyticsPaymentList'>().params;
  // With one date, `getPeriod` covers that single day: 9 March in +05:30 runs from 18:30 UTC on
  // the 8th to 18:29:59.999 UTC on the 9th.
  const list = usePagedList('payments', PAYMENTS_QUERY, getPeriod(createdAt));

  const handleBack = () => {
    // Reported before leaving, while this screen is still the current one.
    track('Back');
    goBack();
  };

  const openPayment = (paymentId: string) => {
    track('View Payments List', { paymentId });
    navigate(RouteNames.PAYMENT_DETAILS, {
      paymentId,
      // Wrapped so that arguments from the caller can't reach `reload`, which takes new filters.
      refetchPaymentsList: () => list.reload(),
    });
  };

  // `parseISO` reads a bare date as local midnight, where `new Date` would take it as UTC and
  // could show the day before in zones behind it.
  const day = format(parseISO(createdAt), 'd MMM yyyy', { locale: dateLocale });

  // A day without payments leaves the space below the header empty, while a failed load offers a
  // retry.
  return (
    <SafeAreaView color="background.200">
      <Header
        title={constructTranslatedSentence(t('payments.paymentsOn'), [day])}
        onBack={handleBack}
        backTestID={testId('back-button')}
        testID={testId('payments-by-date-header')}
      />
      <PagedList
        list={list}
        renderRow={(payment, position) => (
          <ListItem
            amount={toAmount(payment.amount.charged.value)}
            currency={payment.amount.charged.currency.code}
            status={payment.status}
            details={getDetails(payment)}
            onClick={() => openPayment(payment.id)}
            testID={testId(`payments-item-${position}`)}
          />
        )}
        placeholder={<FlatListShimmer testID={testId('payments-by-date-loading')} />}
        emptyState={null}
        errorState={
          <ErrorView description={t('payments.paymentsFetchError')} onRetry={() => list.reload()} />
        }
        onPullToRefresh={() => list.reload()}
        testID={testId('payments-by-date-list')}
      />
    </SafeAreaView>
  );
}
