import { NetworkStatus } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { getRecentDisplayTimeFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import { PAYMENT_LINKS_QUERY, type PaymentLinkRow } from '#/features/paymentLinks/documents';
import { transformPaymentLinkStatusByVersion } from '#/features/paymentLinks/invoiceTerms';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { Caption } from '#/quarl/Caption';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Error } from '#/shared/components/placeholders/Error';
import { FlatListShimmer } from '#/shared/components/placeholders/FlatListShimmer';
import { ListItem } from '#/shared/components/rows/ListItem';
import { testId } from '#/shared/theme/testIds';
import { trackOnPage } from './creationEvents';
import { PaymentLinksEmpty } from './PaymentLinksEmpty';

/** More than are shown, to know whether there are more. */
const FIRST_LINKS = { offset: 0, limit: 7 };
const SHOWN_LINKS = 5;

type Row = ResultOf<typeof PaymentLinkRow>;

export function RecentPaymentLinks() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.PAYMENT_LINKS);
  const { isPLV2Compat } = usePaymentLinkFlags();
  const { data, error, networkStatus, refetch } = useQuery(PAYMENT_LINKS_QUERY, {
    variables: FIRST_LINKS,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const links = data?.paymentLinks.paymentLinks;
  const isReloading =
    networkStatus === NetworkStatus.refetch || networkStatus === NetworkStatus.setVariables;

  /** A failure shows in place of the links. */
  const reload = () => {
    refetch(FIRST_LINKS).catch(() => {});
  };

  const openLink = ({ id, status, amount, dates }: Row) => {
    addSuccessPoints(SuccessPoints.DETAILS_VIEW_OPENED);
    navigate(RouteNames.PAYMENT_LINK_DETAILS, { id, refetchPaymentLinks: reload });
    trackInitiatedEvent('PL Details Fetched');
    trackOnPage('Item', 'Clicked', {
      tab: 'Payment Links',
      itemId: id,
      itemStatus: status,
      itemAmount: toAmount(amount.generated.value),
      itemDate: dates.createdAt,
    });
  };

  const viewAll = () => {
    trackOnPage('View All Payment Links', 'Clicked');
    navigate(RouteNames.PAYMENT_LINK_LIST);
  };

  if (error && !isReloading) {
    return (
      <View padding={[0, 0, 10]}>
        <Error description={t('paymentLinks.paymentLinksFetchError')} onRetry={reload} />
      </View>
    );
  }
  if (!links || isReloading) {
    return (
      <View padding={[0, 0, `${bottom + 48}px`]}>
        <FlatListShimmer count={7} scrollEnabled={false} />
      </View>
    );
  }
  return (
    <View margin={[1, 0, 4]}>
      <View height={2.5} backgroundColor="background.400" />
      <View minHeight="400px">
        <View padding={[3, 3, 1]}>
          <Caption>{t('createPaymentLink.titleRecentPaymentLinks')}</Caption>
        </View>
        {links.length === 0 && <PaymentLinksEmpty />}
        {links.slice(0, SHOWN_LINKS).map((link, index) => {
          const { id, status, amount, customer, dates } = link;
          const time = getRecentDisplayTimeFormat(dates.createdAt);
          return (
            <ListItem
              key={id}
              amount={toAmount(amount.generated.value)}
              currency={amount.generated.currency.code}
              status={transformPaymentLinkStatusByVersion({ isPLV2Compat, status })}
              details={[time, customer?.email].filter(Boolean).join(' · ')}
              onClick={() => openLink(link)}
              testID={testId(`payment-links-item-${index}`)}
            />
          );
        })}
      </View>
      {links.length > SHOWN_LINKS && (
        <Button variant="tertiary" block onClick={viewAll}>
          {t('createPaymentLink.viewAllPaymentLinks')}
        </Button>
      )}
    </View>
  );
}
