// @ts-check
import { control } from './control.js';
import { shownOnce } from './shownOnce.js';

const frame = /** @type {HTMLIFrameElement} */ (document.querySelector('#phone'));
const hasRoom = matchMedia('(min-width: 900px)');
let isRunning = false;
let appAddress = '/';

/** @param {string} address */
function show(address) {
  const shown = new Promise((resolve) => {
    frame.addEventListener('load', resolve, { once: true });
  });
  // Back stays with what the person did in the app.
  frame.contentWindow?.location.replace(address);
  return shown;
}

/** Starts the app afresh in its frame, if this window has room for one. */
export function startApp() {
  isRunning = hasRoom.matches;
  if (isRunning) show(appAddress);
}

/** A window that grows gets its phone then. */
hasRoom.addEventListener('change', () => {
  if (!isRunning) startApp();
});

/**
 * Leaves only these values on the phone, where an older version of the app kept them: the app
 * takes them over at its start.
 * @param {Record<string, string>} values
 */
async function erasePhone(values) {
  // The app would write again while it closes.
  if (isRunning) await show('about:blank');
  localStorage.clear();
  for (const [key, value] of Object.entries(values)) {
    localStorage.setItem(`previous-storage/${key}`, JSON.stringify(value));
  }
}

/** The phone as it was before anybody opened the app. */
export async function startAfresh() {
  appAddress = '/';
  await erasePhone({});
  startApp();
}

/** @param {string} email */
export async function signInAs(email, address = '/') {
  appAddress = address;
  const identity = await control('session', { email });
  await erasePhone({
    ...identity,
    ...shownOnce,
    LAST_AUTHENTICATED_INTERACTION: new Date().toISOString(),
  });
  if (hasRoom.matches) startApp();
  else location.assign(appAddress);
}
