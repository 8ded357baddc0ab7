/*
 * Asks for the settlements under the UTR in the search text and passes the rows on as they are,
 * since the answer is a list already.
 */
import { useQuery } from '@apollo/client/react';
import { SETTLEMENT_BY_UTR_QUERY } from '#/features/settlements/documents';
import { type SearchResultProps, SettlementResultList } from './SettlementResultList';

export function SettlementsByUtrResult(props: SearchResultProps) {
  // With `no-cache` Apollo asks the server afresh and keeps the answer out of its cache.
  const { data, error, loading } = useQuery(SETTLEMENT_BY_UTR_QUERY, {
    variables: { utr: props.search.text },
    fetchPolicy: 'no-cache',
  });
  return (
    <SettlementResultList
      {...props}
      list={{ rows: data?.settlementByUtr, error, isLoading: loading }}
    />
  );
}
