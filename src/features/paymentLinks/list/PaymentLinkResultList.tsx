import { AppScreenNames } from '#/core/analytics/screenNames';
import { usePaymentLinkFlags } from '#/features/paymentLinks/usePaymentLinkFlags';
import { useTranslation } from '#/i18n/i18n';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import type { ListPages } from '#/shared/lists/PagedList';
import { SearchFailure } from '#/shared/lists/SearchFailure';
import { SearchResults } from '#/shared/lists/SearchResults';
import { useSearchOutcome } from '#/shared/lists/useSearchOutcome';
import { type ListedPaymentLink, PaymentLinkItem } from './PaymentLinkItem';
import { useOpenPaymentLink } from './useOpenPaymentLink';

interface PaymentLinkResultListProps {
  search: SearchRequest;
  list: ListPages<ListedPaymentLink>;
  reload: () => void;
}

export function PaymentLinkResultList(props: PaymentLinkResultListProps) {
  const { search, list, reload } = props;
  const { t } = useTranslation();
  const { isPLV2Compat } = usePaymentLinkFlags();
  const openPaymentLink = useOpenPaymentLink(AppScreenNames.PAYMENT_LINKS);

  useSearchOutcome({
    search,
    list,
    screen: AppScreenNames.PAYMENT_LINKS,
    listing: AppScreenNames.PAYMENT_LINKS,
    tab: 'Payment Links',
    namesTabWithMessage: true,
  });

  return (
    <SearchResults
      list={list}
      getDate={(link) => link.dates.createdAt}
      renderRow={(link, position) => (
        <PaymentLinkItem
          link={link}
          isPLV2Compat={isPLV2Compat}
          position={position}
          onClick={openPaymentLink}
        />
      )}
      errorState={
        <SearchFailure
          search={search}
          error={list.error}
          description={t('paymentLinks.paymentLinksFetchError')}
          onRetry={reload}
        />
      }
    />
  );
}
