/** Has the browser ask before the page is closed or loaded anew, until the answered function is called. */
export function askBeforeExit() {
  const ask = (event: BeforeUnloadEvent) => event.preventDefault();
  window.addEventListener('beforeunload', ask);
  return () => window.removeEventListener('beforeunload', ask);
}
