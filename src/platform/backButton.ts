type BackPressHandler = () => boolean;

const GUARD = 'tolvane-back-guard';
const handlers: BackPressHandler[] = [];
let isListening = false;

function pressBack() {
  return [...handlers].reverse().some((handler) => handler());
}

/** The browser's Back leaves this extra history entry first, so that the app can answer the press. */
function guardHistory() {
  if (history.state !== GUARD) history.pushState(GUARD, '');
}

function handleHistoryMove() {
  if (history.state === GUARD) return;
  if (pressBack()) history.forward();
  else history.back();
}

function handleKeyDown(event: KeyboardEvent) {
  if (event.key !== 'Escape' || event.isComposing || event.repeat) return;
  if (pressBack()) event.preventDefault();
}

function listen() {
  if (isListening) return;
  isListening = true;
  window.addEventListener('popstate', handleHistoryMove);
  // Text fields keep their key events from bubbling.
  window.addEventListener('keydown', handleKeyDown, { capture: true });
}

/**
 * Hears the phone's back key; in a browser, Back and Escape. The newest handler
 * is asked first, and answers whether it consumed the press.
 */
export function onBackPress(handler: BackPressHandler) {
  handlers.push(handler);
  listen();
  guardHistory();
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}
