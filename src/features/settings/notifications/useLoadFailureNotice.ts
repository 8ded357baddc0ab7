import { useEffect, useEffectEvent } from 'react';
import { AlertCircle } from '#/quarl/icons/AlertCircle';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

/** Says why a card has gone: without what the server knows there is nothing to change. */
export function useLoadFailureNotice(error: Error | undefined, title: string) {
  const { show } = useSnackbar();
  const showFailure = useEffectEvent(() => show({ variant: 'negative', icon: AlertCircle, title }));
  useEffect(() => {
    if (error) showFailure();
  }, [error]);
}
