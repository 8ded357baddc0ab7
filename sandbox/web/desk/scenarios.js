// @ts-check
import { control } from './control.js';
import { find, make } from './elements.js';
import { closeApp, signInAs, startAfresh } from './phone.js';

/** @typedef {{ name: string, about: string }} Scenario */

/** @param {string} scenario */
async function start(scenario) {
  /** @type {import('./desk.js').State} */
  const { people, signedIn } = await control('state');
  // The app is closed before the scenario changes, so that what it still sends while closing does
  // not reach the new one. Who is signed in has to be read before that, since closing may end the
  // session.
  await closeApp();
  await control('scenario', { scenario });
  // Without a session the email is undefined and matches nobody, so the phone starts afresh.
  // Otherwise the same person is signed in again under the new scenario.
  const person = people.find(({ email }) => email === signedIn?.email);
  if (person) await signInAs(person.email, person.address);
  else await startAfresh();
}

/** @param {Scenario[]} scenarios */
export function drawScenarios(scenarios) {
  const buttons = scenarios.map(({ name, about }) => {
    const button = make('button', { type: 'button', className: 'scenario', value: name }, about);
    button.addEventListener('click', () => start(name));
    return button;
  });
  find('#scenarios').replaceChildren(...buttons);
}

/** @param {string} current */
export function markScenario(current) {
  for (const button of /** @type {NodeListOf<HTMLButtonElement>} */ (
    document.querySelectorAll('#scenarios button')
  )) {
    button.ariaPressed = String(button.value === current);
    if (button.value === current) find('#scenario-state').textContent = button.textContent;
  }
}
