import { useQuery } from '@apollo/client/react';
import { useCountry } from '#/core/country/CountryProvider';
import { getCountryFromCode } from '#/core/country/countries';
import {
  MOST_PAYMENT_LINKS,
  PAYMENT_LINKS_BY_ID_QUERY,
  PAYMENT_LINKS_BY_NOTES_QUERY,
  PAYMENT_LINKS_QUERY,
} from '#/features/paymentLinks/documents';
import { transformInvoiceIdToPaymentLinkId } from '#/features/paymentLinks/invoiceTerms';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { usePagedList } from '#/shared/lists/usePagedList';
import { PaymentLinkResultList } from './PaymentLinkResultList';
import { makeQueryVariables } from './searchVariables';

type SearchResultProps = { search: SearchRequest };

export function PaymentLinkByIdResult({ search }: SearchResultProps) {
  const { data, error, loading, refetch } = useQuery(PAYMENT_LINKS_BY_ID_QUERY, {
    variables: { id: transformInvoiceIdToPaymentLinkId(search.text) },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  // After a failed reload `data` still holds the old link.
  const answer = error ? undefined : data;
  const link = answer?.paymentLinkById;

  return (
    <PaymentLinkResultList
      search={search}
      list={{ rows: answer && (link ? [link] : []), error, isLoading: loading }}
      // A failure shows as `error`.
      reload={() => refetch().catch(() => {})}
    />
  );
}

/** Finds links by their notes or by the customer's contacts. */
export function PaymentLinksResult({ search }: SearchResultProps) {
  const { activeCountry } = useCountry();
  const { callingCode } = getCountryFromCode(activeCountry);
  const list = usePagedList(
    'paymentLinks',
    search.filter === 'notes' ? PAYMENT_LINKS_BY_NOTES_QUERY : PAYMENT_LINKS_QUERY,
    makeQueryVariables(search, callingCode),
    { mostRows: MOST_PAYMENT_LINKS },
  );
  return <PaymentLinkResultList search={search} list={list} reload={list.reload} />;
}
