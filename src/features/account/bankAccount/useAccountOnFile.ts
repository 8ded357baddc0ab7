import { useQuery } from '@apollo/client/react';
import { MERCHANT_BANK_ACCOUNT_DETAILS } from '../documents';

/**
 * The bank account that receives the settlements, and since when. It is only asked for if there is
 * one.
 */
export function useAccountOnFile({ isPaidTo }: { isPaidTo: boolean }) {
  const { data } = useQuery(MERCHANT_BANK_ACCOUNT_DETAILS, {
    fetchPolicy: 'network-only',
    skip: !isPaidTo,
  });

  const answer = data?.merchantBankDetails;
  return answer && 'bank' in answer ? (answer.bank ?? undefined) : undefined;
}
