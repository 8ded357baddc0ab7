import { useEffect, useEffectEvent, useState } from 'react';
import { awaitTurn } from '#/platform/windows/openWindows';
import { useIsInFront } from '#/routes/useIsInFront';

/**
 * Whether what opens without being asked may show by now: it waits until its screen is in
 * front, no other window is open, and those before it have gone. `onOpen` runs as it comes.
 */
export function usePopUp(isDue: boolean, onOpen?: () => void) {
  const isWanted = useIsInFront() && isDue;
  const [hasTurn, setHasTurn] = useState(false);

  const takeTurn = useEffectEvent(() => {
    setHasTurn(true);
    onOpen?.();
  });
  useEffect(() => {
    if (!isWanted) return undefined;
    const leave = awaitTurn(() => takeTurn());
    return () => {
      leave();
      setHasTurn(false);
    };
  }, [isWanted]);

  return isWanted && hasTurn;
}
