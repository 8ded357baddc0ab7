import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Snackbar } from './Snackbar';
import SnackbarContext, { type SnackbarOptions } from './useSnackbar';

const AUTO_HIDE_DELAY = 3000;
const REPLACEMENT_DELAY = 200;

export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [options, setOptions] = useState<SnackbarOptions>({ title: '' });
  const [isVisible, setIsVisible] = useState(false);
  // Callers keep `show` across renders, so what it decides by can't be a render's copy.
  const isShowing = useRef(false);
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
    isShowing.current = false;
    setIsVisible(false);
  };

  const present = (nextOptions: SnackbarOptions) => {
    isShowing.current = true;
    setOptions(nextOptions);
    setIsVisible(true);
    if (nextOptions.autoHide ?? true) autoHideTimer.current = setTimeout(close, AUTO_HIDE_DELAY);
  };

  const show = (nextOptions: SnackbarOptions) => {
    clearTimeout(replacementTimer.current);
    if (!isShowing.current) return present(nextOptions);
    close();
    replacementTimer.current = setTimeout(() => present(nextOptions), REPLACEMENT_DELAY);
  };

  return (
    <SnackbarContext value={{ show, close, isVisible }}>
      {children}
      <Snackbar {...options} />
    </SnackbarContext>
  );
}
