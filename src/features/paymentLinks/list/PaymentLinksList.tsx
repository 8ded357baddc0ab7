import { View } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { MOST_PAYMENT_LINKS, PAYMENT_LINKS_QUERY } from '#/features/paymentLinks/documents';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { useTranslation } from '#/i18n/i18n';
import { Error as ErrorView } from '#/shared/components/placeholders/Error';
import { NoMatchFound } from '#/shared/lists/NoMatchFound';
import { PagedList } from '#/shared/lists/PagedList';
import { SectionListShimmer } from '#/shared/lists/SectionListShimmer';
import { useFilterOutcome } from '#/shared/lists/useFilterOutcome';
import { usePagedList } from '#/shared/lists/usePagedList';
import { testId } from '#/shared/theme/testIds';
import { FloatingNewLinkButton } from './FloatingNewLinkButton';
import { NoPaymentLinksFound } from './NoPaymentLinksFound';
import { PaymentLinkFilters } from './PaymentLinkFilters';
import { type ListedPaymentLink, PaymentLinkItem } from './PaymentLinkItem';
import { trackInTab } from './trackPaymentLinks';
import { useFilterAnimation } from './useFilterAnimation';
import { useOpenPaymentLink } from './useOpenPaymentLink';

export function PaymentLinksList() {
  const { t } = useTranslation();
  const { isPLV2Compat } = usePaymentLinkFlags();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.PAYMENT_LINKS);
  const list = usePagedList('paymentLinks', PAYMENT_LINKS_QUERY, undefined, {
    mostRows: MOST_PAYMENT_LINKS,
  });
  const { rows, error, filters, reload } = list;
  const { filtersVisible, onScroll } = useFilterAnimation();
  const openPaymentLink = useOpenPaymentLink(AppScreenNames.PAYMENT_LINKS);
  const isFiltered = Boolean(filters.status || filters.fromDate);
  const hasFilters = !error && (isFiltered || rows?.length !== 0);

  useFilterOutcome({ list, screen: AppScreenNames.PAYMENT_LINKS, tab: 'Payment Links' });

  const handleItemClick = (link: ListedPaymentLink) => {
    openPaymentLink(link);
    trackInitiatedEvent('PL Details Fetched');
  };

  const handlePullToRefresh = () => {
    trackInTab('Listview', 'Refreshed');
    return reload();
  };

  return (
    <View style={{ flex: 1, overflow: 'hidden' }}>
      {hasFilters && filtersVisible && <PaymentLinkFilters list={list} />}
      <PagedList
        list={list}
        getDate={(link) => link.dates.createdAt}
        renderRow={(link, position) => (
          <PaymentLinkItem
            link={link}
            isPLV2Compat={isPLV2Compat}
            position={position}
            onClick={handleItemClick}
          />
        )}
        placeholder={<SectionListShimmer testID={testId('pl-list-shimmer')} />}
        emptyState={isFiltered ? <NoMatchFound /> : <NoPaymentLinksFound />}
        errorState={
          <ErrorView
            description={t('paymentLinks.paymentLinksFetchError')}
            onRetry={() => reload()}
          />
        }
        onPullToRefresh={handlePullToRefresh}
        onScroll={onScroll}
        spaceBelow={250}
        testID={testId('payment-links-scroll-list')}
      />
      {!error && <FloatingNewLinkButton isVisible={filtersVisible} />}
    </View>
  );
}
