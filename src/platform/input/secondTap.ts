function dropIfSecond(event: MouseEvent) {
  if (event.detail > 1) event.stopPropagation();
}

/**
 * Ignores the second tap of a double tap. Call it when a press puts another button in the same
 * place.
 */
export function dropSecondTap() {
  window.addEventListener('click', dropIfSecond, { capture: true, once: true });
}
