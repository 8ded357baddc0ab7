import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useBackPress } from '#/platform/input/useBackPress';
import { holdDraft } from '#/routes/navigationRef';

type LeaveQuestionOptions = { hasChanges: boolean; onLeave: () => void };

/**
 * `leave` is for the page's own way back; the system's back key asks by itself.
 * Spread `question` over a `LeaveQuestion`.
 */
export function useLeaveQuestion({ hasChanges, onLeave }: LeaveQuestionOptions) {
  /** Where the user was about to go. */
  const [departure, setDeparture] = useState<() => void>();
  const isFocused = useIsFocused();

  const { key } = useRoute();
  useEffect(() => {
    if (!hasChanges) return;
    return holdDraft(key, (goOn) => setDeparture(() => goOn));
  }, [hasChanges, key]);

  useBackPress(() => {
    setDeparture(() => onLeave);
    return true;
  }, hasChanges && isFocused);

  return {
    leave: () => (hasChanges ? setDeparture(() => onLeave) : onLeave()),
    question: {
      visible: departure !== undefined,
      onStay: () => setDeparture(undefined),
      onLeave: () => {
        setDeparture(undefined);
        departure?.();
      },
    },
  };
}
