import { useEffect, useRef, useState } from 'react';
import { captureError } from '#/core/errors/ErrorReporter';
import { dropNews, leaveNews } from '#/core/news/news';
import { watchLock } from '#/core/presence';
import { getAsker } from '#/core/store/asker';
import i18n from '#/i18n/i18n';
import { useReturn } from '#/routes/useReturn';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { describeEnd } from './describeEnd';
import { type Failure, type Outcome, unknownEnd } from './sendRequest';

export type OutcomeCallbacks<Data, Result, Order extends unknown[] = []> = {
  /** Runs first, and also when the screen has gone: for the cache, for events, and for what must follow. */
  onEnd?: (outcome: Outcome<Data, Result>) => void;
  /** This and the next are for the screen, and wait while another one lies over it. */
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

/** Where nothing can be looked up, the user may ask again, and a server that gave a reason is heard. */
function endRepeatable<Data, Result>(outcome: Outcome<Data, Result>): Outcome<Data, Result> {
  if (outcome.end !== 'UNKNOWN') return outcome;
  const { errorText } = outcome;
  if (errorText) return { ...outcome, end: 'NOT_DONE', message: errorText };
  return { ...outcome, message: i18n.t('common.noAnswerToRepeatable') };
}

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
  const hasLeft = useRef(false);
  const getAbsence = useReturn();

  useEffect(() => {
    hasGone.current = false;
    return () => {
      hasGone.current = true;
    };
  }, []);

  async function start(order: Order) {
    if (hasStarted.current) return;
    hasStarted.current = true;
    hasLeft.current = false;
    setIsUnderWay(true);
    closeFailure();
    const asker = getAsker();
    // The news that the last try has failed are out of date from now on.
    const failureId = JSON.stringify([asker, subject?.(order, 'NOT_DONE')]);
    dropNews(failureId);
    const hasLocked = watchLock();
    const answer = await work(order).catch((error): Outcome<Data, Result> => {
      captureError(error);
      return unknownEnd();
    });
    const outcome = subject ? answer : endRepeatable(answer);
    onEnd?.(outcome);
    // Behind the lock and after a sign-out nobody sees the screen's message, so the user gets news
    // instead.
    const isSignedOut = subject && outcome.end !== 'DONE' && outcome.isSignedOut;
    const isMissed = (await hasLocked()) || hasLeft.current || hasGone.current || isSignedOut;
    const absence = isMissed ? undefined : getAbsence();
    const name = (isMissed || absence) && subject?.(order, outcome.end);
    const givenId = outcome.end === 'DONE' ? undefined : (outcome.newsId ?? failureId);
    // Why the server has turned it away is settled by the sign-in after which the news are read.
    const told =
      isSignedOut && outcome.end === 'NOT_DONE'
        ? { ...outcome, message: i18n.t('news.tryAgain') }
        : outcome;
    const newsId = name && leaveNews(asker, describeEnd(name, told), givenId);
    await absence;
    hasStarted.current = false;
    setIsUnderWay(false);
    if (isMissed || hasGone.current) return;
    if (newsId) dropNews(newsId);
    if (outcome.end === 'DONE') onSuccess?.(outcome.result, order);
    else onFailure?.(outcome, order);
  }

  return {
    start,
    isUnderWay,
    /** For who closes the window that waits for the end, and stays on the screen: news tell it then. */
    leave() {
      hasLeft.current = true;
    },
  };
}
