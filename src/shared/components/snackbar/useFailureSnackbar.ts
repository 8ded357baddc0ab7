import type { OldIcon } from '#/quarl/icons/drawIcon';
import { useSnackbar } from './useSnackbar';

/** Tells at the foot of the screen what went wrong. */
export function useFailureSnackbar(icon?: OldIcon) {
  const { show } = useSnackbar();
  return (title: string) => show({ variant: 'negative', icon, title });
}
