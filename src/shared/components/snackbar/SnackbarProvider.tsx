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
  const [isVisible, setIsVisible] = useState(false);
  // A ref, because callers may keep these functions from an earlier render.
  const shown = useRef<SnackbarOptions & { since: number }>(undefined);
  const autoHideTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const replacementTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(
    () => () => {
      clearTimeout(autoHideTimer.current);
      clearTimeout(replacementTimer.current);
    },
    [],
  );

  const close = () => {
    clearTimeout(autoHideTimer.current);
    shown.current = undefined;
    setIsVisible(false);
  };

  const closeFailure = () => {
    const { variant, outlivesScreen } = shown.current ?? {};
    if ((variant === 'negative' || variant === 'warning') && !outlivesScreen) close();
  };

  const present = (nextOptions: SnackbarOptions) => {
    shown.current = { ...nextOptions, since: Date.now() };
    setOptions(nextOptions);
    setIsVisible(true);
    if (nextOptions.autoHide ?? true) autoHideTimer.current = setTimeout(close, AUTO_HIDE_DELAY);
  };

  const show = (nextOptions: SnackbarOptions) => {
    clearTimeout(replacementTimer.current);
    if (!shown.current) return present(nextOptions);
    close();
    replacementTimer.current = setTimeout(() => present(nextOptions), REPLACEMENT_DELAY);
  };

  const handleScreenChange = useEffectEvent(() => {
    if (!shown.current || shown.current.outlivesScreen) return;
    if (Date.now() - shown.current.since > LEAVING_TIME) close();
  });

  useEffect(() => onScreenChange(() => handleScreenChange()), []);

  return (
    <SnackbarContext value={{ show, close, closeFailure, isVisible }}>
      <NoticeLayer notice={<Snackbar {...options} />}>{children}</NoticeLayer>
    </SnackbarContext>
  );
}
