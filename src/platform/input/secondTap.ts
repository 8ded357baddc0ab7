function dropIfSecond(event: MouseEvent) {
  if (event.detail > 1) event.stopPropagation();
}

/**
 * To be called when the press of a button has changed what stands there: the second tap of two
 * was meant for that button, and would hit what has taken its place.
 */
export function dropSecondTap() {
  window.addEventListener('click', dropIfSecond, { capture: true, once: true });
}
