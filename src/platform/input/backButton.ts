import { whenIdle } from '../whenIdle';

type BackPressHandler = () => boolean;

/**
 * A page can't refuse the browser's Back. So the app adds spare entries to the history, and each
 * press of Back uses up one. Refilling after each press would lose a second quick one.
 */
const SPARE_ENTRIES = 10;
/** The spare entries are refilled once there are no more than this. */
const FEW_ENTRIES = 5;

const handlers: BackPressHandler[] = [];
let isListening = false;
let spareEntries = readSpareEntries();
/** The number of entries when the last refill began, for presses that happened during it. */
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
  // Several quick presses may arrive as one event. After the browser's Forward the number is
  // negative.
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
  // Adding history entries takes time, so it waits until the first screen is drawn.
  whenIdle(fillHistory);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}
