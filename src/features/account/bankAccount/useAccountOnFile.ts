import { useQuery } from '@apollo/client/react';
import { MERCHANT_BANK_ACCOUNT_DETAILS } from '../documents';

/** Which account the company pays to, and since when. Unknown before there is one to pay to. */
export function useAccountOnFile({ isPaidTo }: { isPaidTo: boolean }) {
  const { data } = useQuery(MERCHANT_BANK_ACCOUNT_DETAILS, {
    fetchPolicy: 'network-only',
    skip: !isPaidTo,
  });

  const answer = data?.merchantBankDetails;
  return answer && 'bank' in answer ? (answer.bank ?? undefined) : undefined;
}
