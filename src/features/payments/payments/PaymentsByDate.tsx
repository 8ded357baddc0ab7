import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { dateLocale } from '#/i18n/i18n';
import { PullToRefresh } from '#/platform/PullToRefresh';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { FlatListShimmer } from '#/shared/components/FlatListShimmer';
import { Header } from '#/shared/components/Header';
import { ListItem } from '#/shared/components/ListItem';
import { SafeAreaView } from '#/shared/components/SafeAreaView';
import { Spinner } from '#/shared/components/Spinner';
import { TouchableIcon } from '#/shared/components/TouchableIcon';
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

function getDetails({ createdAt, customer }: ListedPayment) {
  const time = createdAt && format(createdAt, 'h:mm aaa', { locale: dateLocale });
  return [time, customer?.email].filter(Boolean).join(' · ');
}

/** All payments of one day. */
export function PaymentsByDate() {
  const { t } = useTranslation();
  const { navigate, goBack } = useAppNavigation();
  const { createdAt } = useAppRoute<'AnalyticsPaymentList'>().params;
  const list = usePagedList('payments', PAYMENTS_QUERY, getPeriod(createdAt));

  const handleBack = () => {
    track('Back');
    goBack();
  };

  const openPayment = (paymentId: string) => {
    track('View Payments List', { paymentId });
    navigate(RouteNames.PAYMENT_DETAILS, {
      paymentId,
      refetchPaymentsList: () => list.reload(),
    });
  };

  const day = format(parseISO(createdAt), 'd MMM yyyy', { locale: dateLocale });

  return (
    <SafeAreaView color="background.200">
      <Header
        title={constructTranslatedSentence(t('payments.paymentsOn'), [day])}
        left={
          <TouchableIcon
            name={ChevronLeft}
            size="medium"
            fill="shade.960"
            accessibilityLabel="Back"
            onClick={handleBack}
            testID={testId('back-button')}
          />
        }
        testID={testId('payments-by-date-header')}
      />
      {list.isLoading && !list.rows ? (
        <FlatListShimmer testID={testId('payments-by-date-loading')} />
      ) : (
        <FlatList
          data={list.rows}
          keyExtractor={(payment) => payment.id}
          renderItem={({ item, index }) => (
            <ListItem
              amount={toAmount(item.amount.charged.value)}
              currency={item.amount.charged.currency.code}
              status={item.status}
              details={getDetails(item)}
              onClick={() => openPayment(item.id)}
              testID={testId(`payments-item-${index}`)}
            />
          )}
          onEndReached={list.loadMore}
          onEndReachedThreshold={0.01}
          refreshControl={
            <PullToRefresh refreshing={list.isLoading} onRefresh={() => list.reload()} />
          }
          ListFooterComponent={
            list.isLoading || list.isLoadingMore ? (
              <View margin={[3, 0, 0]}>
                <Spinner />
              </View>
            ) : null
          }
          style={styles.list}
          testID={testId('payments-by-date-list')}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
