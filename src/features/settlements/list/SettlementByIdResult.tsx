/*
 * Looks up a single settlement with the search text as its id and hands the answer to
 * SettlementResultList in the shape of a list.
 */
import { useQuery } from '@apollo/client/react';
import { SETTLEMENT_BY_ID_QUERY } from '#/features/settlements/documents';
import { type SearchResultProps, SettlementResultList } from './SettlementResultList';

export function SettlementByIdResult(props: SearchResultProps) {
  const { data, error, loading } = useQuery(SETTLEMENT_BY_ID_QUERY, {
    variables: { id: props.search.text },
    fetchPolicy: 'no-cache',
  });
  // `rows` below stays undefined until data comes, and is then an empty list for an unknown id or
  // a list of one.
  const settlement = data?.settlementById;
  return (
    <SettlementResultList
      {...props}
      list={{ rows: data && (settlement ? [settlement] : []), error, isLoading: loading }}
    />
  );
}
