import { useTranslation } from '#/i18n/i18n';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { ListSearch } from '#/shared/lists/ListSearch';
import { PaymentLinkByIdResult, PaymentLinksResult } from './PaymentLinkResults';
import { trackInTab } from './trackPaymentLinks';

/** Looks through all payment links of the merchant, in place of the list. */
export function PaymentLinksSearch() {
  const { t } = useTranslation();

  const trackSearch = ({ text, filter, searchTriggerSource }: SearchRequest) => {
    trackInTab('Search', 'Requested', {
      filterName: filter,
      filterValue: text,
      source: searchTriggerSource,
    });
    trackInTab('Search', 'Request', { searchingFor: searchTriggerSource });
  };

  return (
    <ListSearch
      type="paymentLinks"
      filters={[
        { value: 'phone', label: t('listViewSearch.filterOptionMobile') },
        { value: 'email', label: t('listViewSearch.filterOptionEmail') },
        { value: 'paymentLinkID', label: t('listViewSearch.filterOptionPaymentLinkID') },
        { value: 'notes', label: t('listViewSearch.filterOptionNotes') },
      ]}
      selectedTab="paymentLinks"
      hasRecentSearches
      onSearch={trackSearch}
      renderResults={(search) => {
        const Result =
          search.filter === 'paymentLinkID' ? PaymentLinkByIdResult : PaymentLinksResult;
        return <Result search={search} />;
      }}
    />
  );
}
