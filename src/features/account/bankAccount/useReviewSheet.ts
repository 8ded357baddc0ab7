import { useEffect, useEffectEvent, useState } from 'react';
import { useAppRoute } from '#/routes/useAppNavigation';

/** Tells merchants who come back from a change that it went into review, and asks how it stands. */
export function useReviewSheet(reloadStatus: () => void) {
  const { params } = useAppRoute<'Account' | 'BankAccountAndSettlements'>();
  const [readParams, setReadParams] = useState<typeof params>();
  const visible =
    params?.bankAccountUpdateVerificationStatus === 'under_review' && params !== readParams;

  const reload = useEffectEvent(reloadStatus);
  useEffect(() => {
    if (visible) reload();
  }, [visible]);

  return { visible, onClose: () => setReadParams(params) };
}
