import { useEffect, useEffectEvent } from 'react';
import { isUnRegisteredBusinessUnderAsyncPanVerification } from '#/features/activation/record/activationRecord';
import type { ActivationData } from '#/graphql/ActivationData';

const WAIT_MS = 5000;
const MOST_RELOADS = 3;

/** In the whole run, however often Home opens. */
let reloadCount = 0;

/** Loads the record again a little later while the owner's PAN is still being checked. */
export function usePanCheckReload(activationData: ActivationData | undefined, reload: () => void) {
  const isPending = isUnRegisteredBusinessUnderAsyncPanVerification(activationData);

  const askAgain = useEffectEvent(() => {
    reloadCount += 1;
    reload();
  });

  useEffect(() => {
    if (!isPending || reloadCount >= MOST_RELOADS) return undefined;
    const timer = setTimeout(() => askAgain(), WAIT_MS);
    return () => clearTimeout(timer);
  }, [isPending]);
}
