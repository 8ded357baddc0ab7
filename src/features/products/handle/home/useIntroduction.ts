import { useEffect, useEffectEvent, useState } from 'react';
import { useStorageBoolean } from '#/core/store/storageHooks';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { usePopUp } from '#/shared/components/sheets/usePopUp';

/**
 * Opens the introduction for merchants who haven't seen their payment handle yet. A handle that is
 * created only now appears after that, and `onReveal` is called.
 */
export function useIntroduction(paymentHandleSlug: string, onReveal: () => void) {
  const { navigate, isFocused } = useAppNavigation();
  const [isIntroduced] = useStorageBoolean('PAYMENT_HANDLE_ONBOARDING_INITITATED', false);
  const [isNewlyActivated] = useStorageBoolean('PAYMENT_HANDLE_NEW_USER', false);
  const [isRevealed, setIsRevealed] = useState(paymentHandleSlug !== '');
  const [due, setDue] = useState<'sheet' | 'screen'>();

  const reveal = () => {
    if (isRevealed) return;
    setIsRevealed(true);
    onReveal();
  };

  const introduce = useEffectEvent(() => {
    if (!isFocused() || isIntroduced) {
      reveal();
    } else if (isNewlyActivated) {
      reveal();
      setDue('screen');
    } else {
      setDue('sheet');
    }
  });

  useEffect(() => {
    if (paymentHandleSlug) introduce();
  }, [paymentHandleSlug]);

  // A screen, too, would take away what is open on Home.
  const hasTurn = usePopUp(due !== undefined, () => {
    if (due !== 'screen') return;
    setDue(undefined);
    navigate(RouteNames.ACTIVATION_SUCCESS, { paymentHandleSlug });
  });

  const endIntroduction = () => {
    setDue(undefined);
    reveal();
  };

  return { isRevealed, isIntroducing: hasTurn && due === 'sheet', endIntroduction };
}
