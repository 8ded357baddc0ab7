const STEPS: Record<string, 1 | -1> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** For a control of the role "slider": the arrow keys take it a step on or back. */
export function adjustBySteps(onStep: (step: 1 | -1) => void) {
  return {
    tabIndex: 0 as const,
    onKeyDown: (event: KeyboardEvent) => {
      const step = STEPS[event.key];
      if (!step) return;
      event.preventDefault();
      onStep(step);
    },
  };
}
