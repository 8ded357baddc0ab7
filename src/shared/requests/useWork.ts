import { useEffect, useRef, useState } from 'react';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import type { Failure, Outcome } from './sendRequest';

export type OutcomeCallbacks<Data, Result> = {
  /** Runs first, and also when the screen has gone: for the cache and for events. */
  onEnd?: (outcome: Outcome<Data, Result>, hasGone: boolean) => void;
  onSuccess?: (result: Result) => void;
  onFailure?: (failure: Failure<Data>) => void;
};

/** What a screen has the server do, once at a time. Each callback is that of the render that started it. */
export function useWork<Data, Result, Order = void>(
  work: (order: Order) => Promise<Outcome<Data, Result>>,
  { onEnd, onSuccess, onFailure }: OutcomeCallbacks<Data, Result>,
) {
  const { closeFailure } = useSnackbar();
  const [isUnderWay, setIsUnderWay] = useState(false);
  // A second press can come before the button is drawn disabled.
  const hasStarted = useRef(false);
  const hasGone = useRef(false);

  useEffect(() => {
    hasGone.current = false;
    return () => {
      hasGone.current = true;
    };
  }, []);

  async function start(order: Order) {
    if (hasStarted.current) return;
    hasStarted.current = true;
    setIsUnderWay(true);
    closeFailure();
    const outcome = await work(order);
    hasStarted.current = false;
    onEnd?.(outcome, hasGone.current);
    if (hasGone.current) return;
    setIsUnderWay(false);
    if (outcome.isSuccess) onSuccess?.(outcome.result);
    else onFailure?.(outcome);
  }

  return { start, isUnderWay };
}
