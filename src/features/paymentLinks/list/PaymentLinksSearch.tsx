import { useState } from 'react';
import { isValidEmail } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { Search } from '#/shared/components/search/Search';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import type { SearchContextValue } from '#/shared/lists/SearchContext';
import { PaymentLinkByIdResult, PaymentLinksResult } from './PaymentLinkResults';
import { trackInTab } from './trackPaymentLinks';

interface PaymentLinksSearchProps extends Pick<SearchContextValue, 'handleSearchVisibility'> {
  isPLV2Compat: boolean;
}

/** Looks through all payment links of the merchant, in place of the list. */
export function PaymentLinksSearch(props: PaymentLinksSearchProps) {
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  const [search, setSearch] = useState<SearchRequest & { attempt: number }>();

  const handleSearch = (request: SearchRequest) => {
    const { text, filter, searchTriggerSource } = request;
    if (filter === 'email' && !isValidEmail(text)) {
      showFailure(t('listViewSearch.emailValidationErrorMessage'));
      return;
    }
    trackInTab('Search', 'Requested', {
      filterName: filter,
      filterValue: text,
      source: searchTriggerSource,
    });
    trackInTab('Search', 'Request', { searchingFor: searchTriggerSource });
    setSearch({ ...request, attempt: (search?.attempt ?? 0) + 1 });
  };

  const Result = search?.filter === 'paymentLinkID' ? PaymentLinkByIdResult : PaymentLinksResult;

  return (
    <View flex={1}>
      <Search
        type="paymentLinks"
        filters={[
          { value: 'phone', label: t('listViewSearch.filterOptionMobile') },
          { value: 'email', label: t('listViewSearch.filterOptionEmail') },
          { value: 'paymentLinkID', label: t('listViewSearch.filterOptionPaymentLinkID') },
          { value: 'notes', label: t('listViewSearch.filterOptionNotes') },
        ]}
        onSearch={handleSearch}
        handleSearchVisibility={props.handleSearchVisibility}
        selectedTab="paymentLinks"
        showRecentSearches={!search}
      />
      {/* Each attempt asks the server anew, also for the same text. */}
      {search && <Result key={search.attempt} search={search} isPLV2Compat={props.isPLV2Compat} />}
    </View>
  );
}
