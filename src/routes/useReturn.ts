import { useEffect, useRef } from 'react';
import { useIsInFront } from './useIsInFront';

/**
 * The returned function gives a promise while another screen lies over the calling one. It is kept
 * once that is over, or the calling one has gone.
 */
export function useReturn() {
  const isInFront = useIsInFront();
  const absence = useRef<Promise<void>>(undefined);

  useEffect(() => {
    if (isInFront) return undefined;
    let end = () => {};
    absence.current = new Promise((resolve) => {
      end = resolve;
    });
    return () => {
      absence.current = undefined;
      end();
    };
  }, [isInFront]);

  return () => absence.current;
}
