import { useEffect, useRef, useState } from 'react';
import { leaveNews } from '#/core/news/news';
import { watchLock } from '#/core/presence';
import { getAsker } from '#/core/store/asker';
import i18n from '#/i18n/i18n';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { describeEnd } from './describeEnd';
import type { Failure, Outcome } from './sendRequest';

export type OutcomeCallbacks<Data, Result, Order extends unknown[] = []> = {
  /** Runs first, and also when the screen has gone: for the cache, for events, and for what must follow. */
  onEnd?: (outcome: Outcome<Data, Result>, hasGone: boolean) => void;
  onSuccess?: (result: Result, ...order: Order) => void;
  onFailure?: (failure: Failure<Data>, ...order: Order) => void;
};

export type Subject<Order> = {
  /**
   * What the work is about ("New QR code"), for the news that reach whoever has left the screen.
   * Null for what nobody would miss then, and anybody may simply ask for again (a lookup, a login,
   * a code that was sent). It returns null for an end of which something else tells.
   */
  subject: ((order: Order, end: Outcome<unknown>['end']) => string | null) | null;
};

/** What a screen has the server do, once at a time. Each callback is that of the render that started it. */
export function useWork<Data, Result, Order = void>(
  work: (order: Order) => Promise<Outcome<Data, Result>>,
  {
    subject,
    onEnd,
    onSuccess,
    onFailure,
  }: OutcomeCallbacks<Data, Result, [Order]> & Subject<Order>,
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
    const asker = getAsker();
    const hasLocked = watchLock();
    let outcome = await work(order);
    if (subject === null && outcome.end === 'UNKNOWN') {
      outcome = { ...outcome, message: i18n.t('common.noAnswerToRepeatable') };
    }
    onEnd?.(outcome, hasGone.current);
    // Behind the lock nobody sees the screen's message, so the user gets news instead.
    const isUnseen = await hasLocked();
    hasStarted.current = false;
    if (hasGone.current || isUnseen) {
      const name = subject?.(order, outcome.end);
      if (name) leaveNews(asker, describeEnd(name, outcome));
      return;
    }
    setIsUnderWay(false);
    if (outcome.end === 'DONE') onSuccess?.(outcome.result, order);
    else onFailure?.(outcome, order);
  }

  return { start, isUnderWay };
}
