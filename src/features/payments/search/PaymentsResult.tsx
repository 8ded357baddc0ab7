/*
 * Turns a search text into a paged payments query and gives the pages to `PaymentResultList`.
 */
import { PAYMENTS_BY_NOTES_QUERY } from '#/features/payments/documents';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { usePagedList } from '#/shared/lists/usePagedList';
import { PaymentResultList, type SearchResultProps } from './PaymentResultList';

/** Finds payments by their customer's e-mail address or by their notes. */
export function PaymentsResult(props: SearchResultProps) {
  const { text, filter } = props.search;
  // The query and its variables are chosen by the same test and must stay paired. 'LL-1004' under
  // 'notes' gives { notes: 'LL-1004' }; under any other filter the text is taken for an e-mail
  // address.
  const list = usePagedList(
    'payments',
    filter === 'notes' ? PAYMENTS_BY_NOTES_QUERY : PAYMENTS_QUERY,
    filter === 'notes' ? { notes: text } : { customer: { email: text } },
  );

  // `reload` can take filters, so the wrapper calls it without arguments and keeps whatever a
  // button passes from arriving as one.
  return <PaymentResultList {...props} list={list} reload={() => list.reload()} />;
}
