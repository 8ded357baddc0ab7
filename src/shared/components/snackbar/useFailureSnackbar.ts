import { useSnackbar } from './useSnackbar';

/** Tells at the foot of the screen what went wrong. */
export function useFailureSnackbar() {
  const { show } = useSnackbar();
  return (title: string) => show({ variant: 'negative', title });
}
