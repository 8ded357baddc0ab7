// @ts-check
import { control } from './control.js';
import { listsShownOnce, shownOnce } from './shownOnce.js';

const frame = /** @type {HTMLIFrameElement} */ (document.querySelector('#phone'));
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

/** Starts the app afresh in its frame. */
export function startApp() {
  show(appAddress);
}

/** Has the app ask anew for what it shows, as a person would who comes back to it. */
export const refreshApp = () => frame.contentWindow?.location.reload();

/** While it closes, the app may still write to the phone, and end the session that it had. */
export const closeApp = () => show('about:blank');

/** @param {string} address */
function openApp(address) {
  appAddress = address;
  startApp();
  // In a narrow window the phone is above whoever was pressed.
  frame.scrollIntoView();
}

/**
 * Leaves only these values on the phone, where an older version of the app kept them: the app
 * takes them over at its start.
 * @param {Record<string, string>} values
 */
function leaveOnPhone(values) {
  localStorage.clear();
  for (const [key, value] of Object.entries(values)) {
    localStorage.setItem(`previous-storage/${key}`, JSON.stringify(value));
  }
}

let lastStep = Promise.resolve();

/**
 * Two quick presses don't mix up two people's phones.
 * @param {() => Promise<void>} step
 */
function inTurn(step) {
  lastStep = lastStep.then(step, step);
  return lastStep;
}

/** @param {Record<string, string>} [values] */
async function forgetEverybody(values = {}) {
  await closeApp();
  await fetch('/session/expire', { method: 'POST' });
  leaveOnPhone(values);
}

/** The phone as it was before anybody opened the app. */
export const startAfresh = () =>
  inTurn(async () => {
    await forgetEverybody();
    appAddress = '/';
    startApp();
  });

/** Somebody has opened the app before, but nobody has signed in: its first windows are to come. */
export const openLogin = () =>
  inTurn(async () => {
    const { FIRST_TIME_APP_LAUNCH } = shownOnce;
    await forgetEverybody({ FIRST_TIME_APP_LAUNCH });
    openApp('/');
  });

/**
 * Opens the app for somebody who knows it, so that no introduction lies over what they are good for.
 * @param {string} email
 */
export const signInAs = (email, address = '/') =>
  inTurn(async () => {
    await closeApp();
    const identity = await control('session', { email });
    leaveOnPhone({
      ...identity,
      ...shownOnce,
      ...listsShownOnce,
      LAST_AUTHENTICATED_INTERACTION: new Date().toISOString(),
    });
    openApp(address);
  });
