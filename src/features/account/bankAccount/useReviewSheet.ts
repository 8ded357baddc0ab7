import { useState } from 'react';
import { useAppRoute } from '#/routes/useAppNavigation';

/** Tells merchants who come back from a change that it went into review. */
export function useReviewSheet() {
  const { params } = useAppRoute<'Account' | 'BankAccountAndSettlements'>();
  const [readParams, setReadParams] = useState<typeof params>();
  return {
    visible:
      params?.bankAccountUpdateVerificationStatus === 'under_review' && params !== readParams,
    onClose: () => setReadParams(params),
  };
}
