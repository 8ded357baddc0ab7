/*
 * Queues the app's notices and draws one at a time. `notices` holds those still wanted, `drawn` is
 * the one on the screen, and `due` is worked out from the list on every render. When the two
 * differ, `shown` is empty and the drawn one is told to leave; the due one replaces it once it has
 * left or after REPLACEMENT_DELAY, whichever comes first. Taking a notice off the list is thus
 * what starts its leaving.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { NoticeLayer } from '#/platform/windows/NoticeLayer';
import { navigationRef } from '#/routes/navigationRef';
import { Snackbar } from './Snackbar';
import SnackbarContext, { type SnackbarOptions } from './useSnackbar';

const AUTO_HIDE_DELAY = 3000;
/** In ms: after this time a message gives way to one that waits for its place. */
const READING_TIME = 2000;
const REPLACEMENT_DELAY = 200;
/** In ms: a message that was shown just before its screen closes stays for the next screen. */
const LEAVING_TIME = 500;

type Notice = SnackbarOptions & { since: number };

const hidesItself = ({ autoHide = true, isStanding }: Notice) => autoHide && !isStanding;

/**
 * Navigation state also changes without a change of screen, as when only params are set, so route
 * keys are compared before the listener runs.
 */
function onScreenChange(listener: () => void) {
  let shownRoute = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  return navigationRef.addListener('state', () => {
    const route = navigationRef.getCurrentRoute()?.key;
    if (route !== shownRoute) listener();
    shownRoute = route;
  });
}

/** Shows one message after the other, and below them whatever stays. */
export function SnackbarProvider({ children }: { children: ReactNode }) {
  /** The oldest first. */
  const [notices, setNotices] = useState<readonly Notice[]>([]);
  /** It is on the screen until it has slid out, when the next one may be due already. */
  const [drawn, setDrawn] = useState<Notice>();
  const shownSince = useRef(0);

  const messages = notices.filter(hidesItself);
  const isAnotherWaiting = messages.length > 1;
  // The oldest message goes first, but of those that stay the newest: with A and B staying and
  // messages C and D, the order is C, D, B.
  const due = messages[0] ?? notices.at(-1);
  if (due && !drawn) setDrawn(due);
  const shown = due === drawn ? due : undefined;

  // Compares by identity, so what `show` returned for a notice can't take away a later one with
  // the same title.
  const takeAway = (notice: Notice) =>
    setNotices((present) => present.filter((other) => other !== notice));

  const show = (options: SnackbarOptions) => {
    const notice = { ...options, since: Date.now() };
    const { title, variant } = options;
    setNotices((present) => [
      ...present.filter((other) => other.title !== title || other.variant !== variant),
      notice,
    ]);
    return () => takeAway(notice);
  };

  const end = (isOver: (notice: Notice) => boolean) =>
    setNotices((present) => present.filter((notice) => notice.isStanding || !isOver(notice)));

  const close = () => end(() => true);

  const closeFailure = () =>
    end(
      ({ variant, outlivesScreen }) =>
        (variant === 'negative' || variant === 'warning') && !outlivesScreen,
    );

  const handleScreenChange = useEffectEvent(() =>
    end(({ since, outlivesScreen }) => Date.now() - since > LEAVING_TIME && !outlivesScreen),
  );
  useEffect(() => onScreenChange(() => handleScreenChange()), []);

  useEffect(() => {
    // This effect must stand before the timeout's, which reads the start time in the same commit.
    shownSince.current = Date.now();
    if (shown || !due) return;
    const timer = setTimeout(() => setDrawn(due), REPLACEMENT_DELAY);
    return () => clearTimeout(timer);
  }, [shown, due]);

  const handleTimeout = useEffectEvent(takeAway);
  useEffect(() => {
    if (!shown || !hidesItself(shown)) return;
    const time = isAnotherWaiting ? READING_TIME : AUTO_HIDE_DELAY;
    // Counts from the start, even if another message joins later: after 1200 ms, 2000 - 1200 = 800
    // ms remain; after 2500 ms it goes at once.
    const timer = setTimeout(() => handleTimeout(shown), shownSince.current + time - Date.now());
    return () => clearTimeout(timer);
  }, [shown, isAnotherWaiting]);

  return (
    <SnackbarContext value={{ show, close, closeFailure, isVisible: Boolean(shown) }}>
      <NoticeLayer
        notice={
          <Snackbar
            notice={drawn}
            isVisible={Boolean(shown)}
            onHide={() => drawn && takeAway(drawn)}
            onLeft={() => setDrawn(undefined)}
          />
        }
      >
        {children}
      </NoticeLayer>
    </SnackbarContext>
  );
}
