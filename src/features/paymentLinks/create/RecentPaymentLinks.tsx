/*
 * Loads the newest payment links and lists a few of them, with a button to the full list if there
 * are more. The paged list hook supplies rows, a loading flag and a reload, and these decide
 * between an error with a retry, a shimmer and the list itself. A press on a row opens that link's
 * details.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { getRecentDisplayTimeFormat } from '#/core/formats/dates';
import { PAYMENT_LINKS_QUERY } from '#/features/paymentLinks/documents';
import {
  type ListedPaymentLink,
  PaymentLinkItem,
} from '#/features/paymentLinks/list/PaymentLinkItem';
import { useOpenPaymentLink } from '#/features/paymentLinks/list/useOpenPaymentLink';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { useTranslation } from '#/i18n/i18n';
import { Caption } from '#/quarl/Caption';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Error } from '#/shared/components/placeholders/Error';
import { FlatListShimmer } from '#/shared/components/placeholders/FlatListShimmer';
import { usePagedList } from '#/shared/lists/usePagedList';
import { trackOnPage } from './creationEvents';
import { PaymentLinksEmpty } from './PaymentLinksEmpty';

/**
 * With six or seven rows loaded, five are shown and the button for all appears; with five or fewer
 * there is no button.
 */
const SHOWN_LINKS = 5;
/** More than are shown, to know whether there are more. */
const ASKED_LINKS = 7;

/** Below the form for a new link: those that were made last. */
export function RecentPaymentLinks() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { navigate } = useAppNavigation();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.PAYMENT_LINKS);
  const { isPLV2Compat } = usePaymentLinkFlags();
  const openPaymentLink = useOpenPaymentLink(AppScreenNames.CREATE_PAYMENT_LINK);
  const { rows, isLoading, reload } = usePagedList('paymentLinks', PAYMENT_LINKS_QUERY, undefined, {
    pageSize: ASKED_LINKS,
  });

  // Opens the details first and reports the event afterwards.
  const handleItemClick = (link: ListedPaymentLink) => {
    openPaymentLink(link);
    trackInitiatedEvent('PL Details Fetched');
  };

  // Reported as an event of the creation page, since the list is opened from there.
  const viewAll = () => {
    trackOnPage('View All Payment Links', 'Clicked');
    navigate(RouteNames.PAYMENT_LINK_LIST);
  };

  // No rows although nothing is loading means that the request failed. An empty result is an
  // array, which is truthy, so it passes this check and gets the empty state below.
  if (!rows && !isLoading) {
    return (
      <View padding={[0, 0, 10]}>
        <Error description={t('paymentLinks.paymentLinksFetchError')} onRetry={() => reload()} />
      </View>
    );
  }
  // Still loading for the first time. The padding adds 48 pixels to the bottom inset, so an inset
  // of 34 gives 82.
  if (!rows) {
    return (
      <View padding={[0, 0, `${bottom + 48}px`]}>
        <FlatListShimmer count={ASKED_LINKS} scrollEnabled={false} />
      </View>
    );
  }
  // The minimum height keeps the section from shrinking when there are few links or none.
  return (
    <View margin={[1, 0, 4]}>
      <View height={2.5} backgroundColor="background.400" />
      <View minHeight="400px">
        <View padding={[3, 3, 1]}>
          <Caption>{t('createPaymentLink.titleRecentPaymentLinks')}</Caption>
        </View>
        {rows.length === 0 && <PaymentLinksEmpty />}
        {rows.slice(0, SHOWN_LINKS).map((link, index) => (
          <PaymentLinkItem
            key={link.id}
            link={link}
            isPLV2Compat={isPLV2Compat}
            position={String(index)}
            formatTime={getRecentDisplayTimeFormat}
            onClick={handleItemClick}
          />
        ))}
      </View>
      {rows.length > SHOWN_LINKS && (
        <Button variant="tertiary" block onClick={viewAll}>
          {t('createPaymentLink.viewAllPaymentLinks')}
        </Button>
      )}
    </View>
  );
}
