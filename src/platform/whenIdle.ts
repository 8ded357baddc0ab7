/** In ms. After a press, a page that has nothing to draw may not count as idle for long. */
const LONGEST_WAIT = 2000;

/** Runs a task once running interactions and animations leave time for it. */
export function whenIdle(task: () => void) {
  if (typeof requestIdleCallback === 'function') {
    requestIdleCallback(task, { timeout: LONGEST_WAIT });
  } else {
    setTimeout(task, 200); // Safari has no idle callbacks.
  }
}
