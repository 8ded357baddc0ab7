// @ts-check
import { control } from './control.js';
import { drawDevice } from './device.js';
import { find } from './elements.js';
import { drawMessages, drawReviews } from './happenings.js';
import { drawPeople, markWhoIsOnThePhone } from './people.js';
import { signInAs, startAfresh, startApp } from './phone.js';
import { drawScenarios, markScenario } from './scenarios.js';
import { countSwitches, drawSwitches } from './switches.js';

/**
 * @typedef {{
 *   scenario: string,
 *   scenarios: import('./scenarios.js').Scenario[],
 *   people: import('./people.js').Person[],
 *   signedIn?: { email: string, shop: string },
 *   isUntouched: boolean,
 *   messages: import('./happenings.js').Message[],
 *   reviews: import('./happenings.js').Review[],
 *   deviceAnswers: Record<string, unknown>,
 *   switches: import('./switches.js').Switch[],
 * }} State
 */

const POLL_INTERVAL = 1000;

/** What each part of the page was drawn from. */
const drawn = new Map();

/**
 * Draws a part again when there is something new, unless the person is just using it.
 * @param {string} selector
 * @param {unknown} data
 * @param {() => void} draw
 */
function keepCurrent(selector, data, draw) {
  const text = JSON.stringify(data);
  if (drawn.get(selector) === text || find(selector).contains(document.activeElement)) return;
  drawn.set(selector, text);
  draw();
}

async function refresh() {
  /** @type {State} */
  const state = await control('state');
  const { people, signedIn, reviews, deviceAnswers, switches, scenarios } = state;
  keepCurrent('#cards', people, () => drawPeople(people));
  markWhoIsOnThePhone(signedIn?.email);
  drawMessages(state.messages);
  keepCurrent('#reviews', [reviews, signedIn], () => drawReviews(reviews, signedIn?.shop));
  keepCurrent('#device', deviceAnswers, () => drawDevice(deviceAnswers));
  keepCurrent('#switches', switches, () => drawSwitches(switches));
  countSwitches(switches);
  keepCurrent('#scenarios', scenarios, () => drawScenarios(scenarios));
  markScenario(state.scenario);
  return state;
}

/** Whoever is here for the first time, or since the sandbox began anew, finds a shop on the phone. */
async function begin() {
  const { isUntouched, people } = await refresh();
  const [firstPerson] = people;
  const isNewPhone = localStorage.length === 0;
  if ((isUntouched || isNewPhone) && firstPerson) signInAs(firstPerson.email);
  else startApp();
}

/** A sandbox that was stopped is asked again until it is back, and then knows nothing of the app. */
async function follow(/** @type {() => Promise<unknown>} */ ask) {
  const isThere = await ask().then(
    () => true,
    () => false,
  );
  find('#stopped').hidden = isThere;
  setTimeout(follow, POLL_INTERVAL, isThere ? refresh : begin);
}

find('#restart').addEventListener('click', startApp);
find('#erase').addEventListener('click', startAfresh);
for (const form of document.forms) {
  form.addEventListener('submit', (event) => event.preventDefault());
}
follow(begin);
