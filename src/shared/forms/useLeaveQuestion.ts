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
  const [isAsking, setIsAsking] = useState(false);
  const isFocused = useIsFocused();

  const { key } = useRoute();
  useEffect(() => (hasChanges ? holdDraft(key) : undefined), [hasChanges, key]);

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
