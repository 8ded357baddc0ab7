import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useBackPress } from '#/platform/input/useBackPress';

type LeaveQuestionOptions = { hasChanges: boolean; onLeave: () => void };

/**
 * `leave` is for the page's own way back; the system's back key asks by itself.
 * Spread `question` over a `LeaveQuestion`.
 */
export function useLeaveQuestion({ hasChanges, onLeave }: LeaveQuestionOptions) {
  const [isAsking, setIsAsking] = useState(false);
  const isFocused = useIsFocused();

  useBackPress(() => {
    setIsAsking(true);
    return true;
  }, hasChanges && isFocused);

  return {
    leave: () => (hasChanges ? setIsAsking(true) : onLeave()),
    question: {
      visible: isAsking,
      onStay: () => setIsAsking(false),
      onLeave: () => {
        setIsAsking(false);
        onLeave();
      },
    },
  };
}
