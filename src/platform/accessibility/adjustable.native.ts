import type { AccessibilityActionEvent } from 'react-native';

/** For a control of the role "slider": a screen reader's swipes take it a step on or back. */
export function adjustBySteps(onStep: (step: 1 | -1) => void) {
  return {
    accessible: true,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
  };
}
