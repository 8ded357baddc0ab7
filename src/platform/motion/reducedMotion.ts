/** Whether the person asked the device for less movement on the screen. */
export function isMotionReduced() {
  return matchMedia('(prefers-reduced-motion: reduce)').matches;
}
