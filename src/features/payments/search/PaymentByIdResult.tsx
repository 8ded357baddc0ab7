/*
 * Looks up one payment by the searched id and hands it to `PaymentResultList` as a list of one or
 * none. A reload runs the same query again.
 */
import { useQuery } from '@apollo/client/react';
import { PAYMENT_BY_ID_QUERY } from '#/graphql/paymentDocuments';
import { PaymentResultList, type SearchResultProps } from './PaymentResultList';

export function PaymentByIdResult(props: SearchResultProps) {
  // `notifyOnNetworkStatusChange` makes `loading` turn true during a refetch too, so a retry is
  // seen as loading and not as a frozen error.
  const { data, error, loading, refetch } = useQuery(PAYMENT_BY_ID_QUERY, {
    variables: { id: props.search.text },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  // After a failed reload `data` still holds the old payment.
  const answer = error ? undefined : data;
  // No answer leaves `rows` undefined, while an answer without a payment gives []. That keeps a
  // failed lookup apart from an id that matches nothing.
  const payment = answer?.paymentById;

  return (
    <PaymentResultList
      {...props}
      list={{ rows: answer && (payment ? [payment] : []), error, isLoading: loading }}
      // A failure shows as `error`.
      reload={() => refetch().catch(() => {})}
    />
  );
}
