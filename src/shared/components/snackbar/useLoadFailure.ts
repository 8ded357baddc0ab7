import { useEffect, useEffectEvent } from 'react';
import { formatApolloError } from '#/core/formats/text';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { useIsInFront } from '#/routes/useIsInFront';
import { useFailureSnackbar } from './useFailureSnackbar';

type Options = {
  /** In place of what went wrong. */
  title?: string;
  icon?: OldIcon;
};

/**
 * Tells that something couldn't be loaded, unless another screen is in front: whoever is there
 * hasn't asked for it, and would take it for the answer to what they do.
 */
export function useLoadFailure(error: Error | undefined, { title, icon }: Options = {}) {
  const showFailure = useFailureSnackbar(icon);
  const isInFront = useIsInFront();

  const tell = useEffectEvent(({ message }: Error) => {
    if (isInFront) showFailure(title ?? formatApolloError(message));
  });
  useEffect(() => {
    if (error) tell(error);
  }, [error]);
}
