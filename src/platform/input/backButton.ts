import { whenIdle } from '../whenIdle';

type BackPressHandler = () => boolean;

/**
 * A press of the browser's Back can't be refused, only spent: on one of these entries that
 * stand above the app's own. Going forward again after each press loses the next quick one.
 */
const SPARE_ENTRIES = 10;
/** With more left there is no hurry to refill. */
const FEW_ENTRIES = 5;

const handlers: BackPressHandler[] = [];
let isListening = false;
let spareEntries = readSpareEntries();
/** Where the last refill began: a press that was under way by then counts from there. */
let filledFrom = spareEntries;

function pressBack() {
  return [...handlers].reverse().some((handler) => handler());
}

function readSpareEntries(): number {
  return history.state?.spareEntries ?? 0;
}

function fillHistory() {
  if (spareEntries > FEW_ENTRIES) return;
  filledFrom = spareEntries;
  while (spareEntries < SPARE_ENTRIES) {
    spareEntries += 1;
    history.pushState({ spareEntries }, '');
  }
}

function handleHistoryMove() {
  // Quick presses may arrive as one move, and the browser's Forward as one of less than none.
  const left = readSpareEntries();
  let presses = (left < filledFrom ? filledFrom : spareEntries) - left;
  spareEntries = left;
  filledFrom = left;
  for (; presses > 0; presses -= 1) {
    if (!pressBack()) {
      history.go(-spareEntries - 1);
      return;
    }
  }
  if (spareEntries === 0) fillHistory();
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
  // Browsers take their time over each entry, and the first screen is waiting.
  whenIdle(fillHistory);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}
