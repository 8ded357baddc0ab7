/** Runs a task once running interactions and animations leave time for it. */
export function whenIdle(task: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task);
  else setTimeout(task, 200); // Safari has no idle callbacks.
}
