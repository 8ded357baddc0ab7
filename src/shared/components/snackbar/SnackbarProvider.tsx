import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { NoticeLayer } from '#/platform/windows/NoticeLayer';
import { navigationRef } from '#/routes/navigationRef';
import { Snackbar } from './Snackbar';
import SnackbarContext, { type SnackbarOptions } from './useSnackbar';

const AUTO_HIDE_DELAY = 3000;
const REPLACEMENT_DELAY = 200;
/** In ms: a message that was shown just before its screen closes stays for the next screen. */
const LEAVING_TIME = 500;

function onScreenChange(listener: () => void) {
  let shownRoute = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  return navigationRef.addListener('state', () => {
    const route = navigationRef.getCurrentRoute()?.key;
    if (route !== shownRoute) listener();
    shownRoute = route;
  });
}

export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [options, setOptions] = useState<SnackbarOptions>({ title: '' });
  /** While it is changing, the last message slides out before the next one slides in. */
  const [place, setPlace] = useState<'free' | 'taken' | 'changing'>('free');
  // A ref, because callers may keep these functions from an earlier render.
  const shown = useRef<{ options: SnackbarOptions; since: number }>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const close = () => {
    clearTimeout(timer.current);
    shown.current = undefined;
    setPlace('free');
  };

  const closeFailure = () => {
    const { variant, outlivesScreen } = shown.current?.options ?? {};
    if ((variant === 'negative' || variant === 'warning') && !outlivesScreen) close();
  };

  const present = (nextOptions: SnackbarOptions) => {
    setOptions(nextOptions);
    setPlace('taken');
    if (nextOptions.autoHide ?? true) timer.current = setTimeout(close, AUTO_HIDE_DELAY);
  };

  const show = (nextOptions: SnackbarOptions) => {
    const isReplacement = Boolean(shown.current);
    clearTimeout(timer.current);
    shown.current = { options: nextOptions, since: Date.now() };
    if (isReplacement) {
      setPlace('changing');
      timer.current = setTimeout(() => present(nextOptions), REPLACEMENT_DELAY);
    } else {
      present(nextOptions);
    }
    return () => {
      if (shown.current?.options === nextOptions) close();
    };
  };

  const handleScreenChange = useEffectEvent(() => {
    if (!shown.current || shown.current.options.outlivesScreen) return;
    if (Date.now() - shown.current.since > LEAVING_TIME) close();
  });

  useEffect(() => onScreenChange(() => handleScreenChange()), []);

  return (
    <SnackbarContext
      value={{ show, close, closeFailure, isVisible: place === 'taken', isFree: place === 'free' }}
    >
      <NoticeLayer notice={<Snackbar {...options} />}>{children}</NoticeLayer>
    </SnackbarContext>
  );
}
