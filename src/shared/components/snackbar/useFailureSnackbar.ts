import { useSnackbar, useSnackbarPosition } from './useSnackbar';

/** Tells at the foot of the screen what went wrong. */
export function useFailureSnackbar() {
  const { show } = useSnackbar();
  const position = useSnackbarPosition();
  return (title: string) => show({ variant: 'negative', title, position });
}
