// @ts-check
import { control } from './control.js';
import { chooseGoogleAccount, deviceChoices } from './deviceAnswers.js';
import { signInAs, startAfresh, startApp } from './phone.js';

/**
 * @typedef {{
 *   who: string, email: string, phone: string, password: string, address?: string,
 * }} Person
 * @typedef {{
 *   to: string, text: string, code: string | null, link?: string, sentAt: string,
 * }} Message
 * @typedef {{ about: string, change?: string }} Review
 * @typedef {{ key: string, value: boolean | number | string }} Switch
 * @typedef {{
 *   scenario: string, scenarios: string[], people: Person[], messages: Message[],
 *   reviews: Review[], deviceAnswers: Record<string, unknown>, switches: Switch[],
 * }} State
 */

const POLL_INTERVAL = 1000;
const DECISIONS = {
  Accept: 'ACTIVATED',
  'Ask back': 'NEEDS_CLARIFICATION',
  'Turn down': 'REJECTED',
};

/** @param {string} selector */
const find = (selector) => /** @type {HTMLElement} */ (document.querySelector(selector));

/**
 * @param {string} tag
 * @param {object} [properties]
 * @param {(Node | string)[]} children
 */
function make(tag, properties = {}, ...children) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
}

/** @param {Message} message */
function makeMessage({ to, text, code, link, sentAt }) {
  const time = new Date(sentAt).toLocaleTimeString([], { hour: '2-digit', minute: '2-digit' });
  return make(
    'li',
    {},
    make('div', {}, text, make('small', {}, `${to}, ${time}`)),
    ...(code ? [make('strong', { title: 'The code' }, code)] : []),
    ...(link ? [make('a', { href: link, target: '_blank' }, 'Open')] : []),
  );
}

/** @param {Person} person */
function makePerson({ who, email, phone, password, address }) {
  const details = [email, phone, password].filter(Boolean).join(' · ');
  const button = make('button', { ariaLabel: `Sign in as ${email}` }, 'Sign in');
  button.addEventListener('click', () => signInAs(email, address));
  return make('li', {}, make('div', {}, who, make('small', {}, details)), button);
}

/** @param {{ scenarios: string[], scenario: string }} state */
function fillScenarios({ scenarios, scenario }) {
  const options = scenarios.map((name) => make('option', { selected: name === scenario }, name));
  find('#scenario select').replaceChildren(...options);
}

/** @param {Record<string, unknown>} deviceAnswers */
function fillDevice(deviceAnswers) {
  const google = /** @type {{ email?: string } | undefined} */ (deviceAnswers.googleSignIn);
  const email = make('input', { type: 'email', placeholder: 'none', value: google?.email ?? '' });
  email.addEventListener('change', () =>
    control('device', chooseGoogleAccount(/** @type {HTMLInputElement} */ (email).value.trim())),
  );
  const fields = Object.entries(deviceChoices).map(([ability, choices]) => {
    const isGiven = (/** @type {object} */ answers) =>
      Object.entries(answers).every(([name, answer]) => deviceAnswers[name] === answer);
    const select = /** @type {HTMLSelectElement} */ (make('select'));
    for (const [words, answers] of Object.entries(choices)) {
      select.append(make('option', { selected: isGiven(answers) }, words));
    }
    select.addEventListener('change', () => control('device', choices[select.value]));
    return make('label', {}, ability, select);
  });
  find('#device').replaceChildren(
    ...fields,
    make('label', {}, 'Google account that you choose', email),
  );
}

/** @param {Switch} remoteSwitch */
function makeSwitch({ key, value }) {
  const isToggle = typeof value === 'boolean';
  const field = /** @type {HTMLInputElement} */ (
    make('input', isToggle ? { type: 'checkbox', checked: value } : { value: String(value) })
  );
  field.addEventListener('change', async () => {
    await control('remote-config', { [key]: isToggle ? field.checked : field.value });
    startApp();
  });
  return make('label', {}, field, key);
}

function findSwitches() {
  const wanted = /** @type {HTMLInputElement} */ (find('#find')).value.trim().toLowerCase();
  for (const label of /** @type {NodeListOf<HTMLElement>} */ (
    document.querySelectorAll('#switches label')
  )) {
    label.hidden = !label.textContent?.toLowerCase().includes(wanted);
  }
}

/** What each part of the page was drawn from. */
const drawn = new Map();

/**
 * Draws a part again when there is something new, unless the person is just using it.
 * @template Data
 * @param {string} selector
 * @param {Data} data
 * @param {(data: Data) => void} draw
 */
function keepCurrent(selector, data, draw) {
  const text = JSON.stringify(data);
  if (drawn.get(selector) === text || find(selector).contains(document.activeElement)) return;
  drawn.set(selector, text);
  draw(data);
}

/** @param {Message[]} messages */
function fillMessages(messages) {
  find('#messages').replaceChildren(...messages.toReversed().map(makeMessage));
  find('#no-messages').hidden = messages.length > 0;
}

/** @param {Review} review */
function makeReview({ about, change }) {
  const buttons = Object.entries(DECISIONS).map(([words, decision]) => {
    const button = make('button', {}, words);
    button.addEventListener('click', async () => {
      await control('review', { decision, change });
      button.blur();
    });
    return button;
  });
  return make('li', {}, make('div', {}, about, make('p', { className: 'buttons' }, ...buttons)));
}

/** @param {Review[]} reviews */
function fillReviews(reviews) {
  find('#reviews').replaceChildren(...reviews.map(makeReview));
}

/** @param {Person[]} people */
function fillPeople(people) {
  find('#people').replaceChildren(...people.map(makePerson));
}

/** @param {Switch[]} switches */
function fillSwitches(switches) {
  find('#switches').replaceChildren(...switches.map(makeSwitch));
  findSwitches();
}

async function refresh() {
  /** @type {State} */
  const state = await control('state');
  keepCurrent('#messages', state.messages, fillMessages);
  keepCurrent('#reviews', state.reviews, fillReviews);
  keepCurrent('#people', state.people, fillPeople);
  keepCurrent('#device', state.deviceAnswers, fillDevice);
  keepCurrent('#switches', state.switches, fillSwitches);
  const { scenario, scenarios } = state;
  keepCurrent('#scenario select', { scenario, scenarios }, fillScenarios);
}

async function follow() {
  // A sandbox that was stopped is asked again until it is back.
  await refresh().catch(() => {});
  setTimeout(follow, POLL_INTERVAL);
}

find('#restart').addEventListener('click', startApp);
find('#erase').addEventListener('click', startAfresh);
find('#find').addEventListener('input', findSwitches);
for (const form of document.forms) {
  form.addEventListener('submit', (event) => event.preventDefault());
}
find('#scenario').addEventListener('submit', async () => {
  const { value } = /** @type {HTMLSelectElement} */ (find('#scenario select'));
  await control('scenario', { scenario: value });
  await startAfresh();
});

if (localStorage.length) startApp();
else startAfresh();
follow();
