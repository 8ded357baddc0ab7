// @ts-check
import { control } from './control.js';
import { find, findInput, make } from './elements.js';
import { startApp } from './phone.js';

/** @typedef {{ key: string, value: boolean | number | string, isChanged: boolean }} Switch */

/** @param {Switch} remoteSwitch */
function makeSwitch({ key, value }) {
  const isToggle = typeof value === 'boolean';
  const field = make(
    'input',
    isToggle ? { type: 'checkbox', checked: value } : { value: String(value) },
  );
  field.addEventListener('change', async () => {
    await control('remote-config', { [key]: isToggle ? field.checked : field.value });
    // It asks for them at its start.
    startApp();
  });
  return make('label', {}, field, key);
}

function findSwitches() {
  const wanted = findInput('#find-switch').value.trim().toLowerCase();
  for (const label of /** @type {NodeListOf<HTMLElement>} */ (
    document.querySelectorAll('#switches div label')
  )) {
    label.hidden = !label.textContent?.toLowerCase().includes(wanted);
  }
}

/** @param {Switch[]} switches */
export function drawSwitches(switches) {
  find('#switches div').replaceChildren(...switches.map(makeSwitch));
  findSwitches();
}

/** @param {Switch[]} switches */
export function countSwitches(switches) {
  const changed = switches.filter(({ isChanged }) => isChanged).length;
  find('#switches-state').textContent =
    `${switches.length}, ${changed ? `${changed} changed` : 'all as at the company'}`;
}

findInput('#find-switch').addEventListener('input', findSwitches);
