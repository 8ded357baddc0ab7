import { useState } from 'react';
import type { Tracker } from '#/core/analytics/createTracker';
import type { SignedInUser } from './authAnswer';
import { canUserLogin, getBlockingReason, type LoginRefusal } from './canUserLogin';
import { useLogout } from './useLogout';

type RoleCheckOptions = { track: Tracker; onDismiss?: () => void };

/**
 * Stands between a sign-in answer and `login`: a user whose roles the app doesn't
 * serve is signed out again and told why, by the `LoginBlockModal` that takes `blockModal`.
 */
export function useRoleCheck({ track, onDismiss }: RoleCheckOptions) {
  const logout = useLogout();
  const [refusal, setRefusal] = useState<LoginRefusal>();

  function isAllowed(user: SignedInUser) {
    const decision = canUserLogin(user.merchants);
    if (decision.canLogin) return true;

    logout({ isBestEffort: true });
    setRefusal(decision.description);
    track('Login', 'Blocked', { blockingReason: getBlockingReason(decision.description) });
    return false;
  }

  function dismiss() {
    setRefusal(undefined);
    onDismiss?.();
  }

  return {
    isAllowed,
    blockModal: { visible: refusal !== undefined, description: refusal, onDismiss: dismiss },
  };
}
