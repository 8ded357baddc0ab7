/**
 * Keeps the focus in a screen or window while the answer to a press takes away or disables the
 * control that had it. A browser would drop it, and start anew at the top of the page. Once enabled
 * again, a button gets it back; in the place of a control that has gone, the screen or window takes
 * it. Text fields get it from their form, which knows whether there is still something to type.
 */
export function keepFocusInside(container: HTMLElement) {
  let focused: HTMLElement | undefined;
  const remember = ({ target }: FocusEvent) => {
    focused = target as HTMLElement;
  };
  const observer = new MutationObserver((changes) => {
    if (!focused || document.activeElement !== document.body) return;
    const isButtonBack =
      focused instanceof HTMLButtonElement &&
      changes.some(({ type, target }) => type === 'attributes' && target === focused);
    if (!focused.isConnected) container.focus({ preventScroll: true });
    else if (isButtonBack) focused.focus({ preventScroll: true });
  });

  container.addEventListener('focusin', remember);
  observer.observe(container, {
    childList: true,
    subtree: true,
    attributeFilter: ['disabled'],
  });
  return () => {
    container.removeEventListener('focusin', remember);
    observer.disconnect();
  };
}
