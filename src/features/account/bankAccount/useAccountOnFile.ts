import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { useAppRoute } from '#/routes/useAppNavigation';
import { MERCHANT_BANK_ACCOUNT_DETAILS } from '../documents';

/** Which account the company pays to, and since when. Unknown before there is one to pay to. */
export function useAccountOnFile({ isPaidTo }: { isPaidTo: boolean }) {
  const { params } = useAppRoute<'Account' | 'BankAccountAndSettlements'>();
  const { data, refetch } = useQuery(MERCHANT_BANK_ACCOUNT_DETAILS, {
    fetchPolicy: 'network-only',
    skip: !isPaidTo,
  });

  const reload = useEffectEvent(() => {
    if (isPaidTo) refetch().catch(() => {});
  });
  useEffect(() => {
    if (params?.bankAccountUpdateVerificationStatus === 'success') reload();
  }, [params]);

  const answer = data?.merchantBankDetails;
  return answer && 'bank' in answer ? (answer.bank ?? undefined) : undefined;
}
