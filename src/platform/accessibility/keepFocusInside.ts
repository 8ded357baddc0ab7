/**
 * Gives the focus to a screen or window when the control that had it is taken away, as by
 * the answer to its press. A browser would drop it, and start anew at the top of the page.
 */
export function keepFocusInside(container: HTMLElement) {
  let focused: Element | undefined;
  const remember = ({ target }: FocusEvent) => {
    focused = target as Element;
  };
  const observer = new MutationObserver(() => {
    if (!focused || focused.isConnected || document.activeElement !== document.body) return;
    focused = undefined;
    container.focus({ preventScroll: true });
  });

  container.addEventListener('focusin', remember);
  observer.observe(container, { childList: true, subtree: true });
  return () => {
    container.removeEventListener('focusin', remember);
    observer.disconnect();
  };
}
