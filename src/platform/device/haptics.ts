/** One short tick that confirms a touch, where the device can give it. */
export function hapticVibrate() {
  navigator.vibrate?.(10);
}
