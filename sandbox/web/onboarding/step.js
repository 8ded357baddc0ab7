// @ts-check
import { hear, leave } from './bridge.js';

/**
 * @typedef {{
 *   name: string, label: string, options?: Record<string, string>, onFocus?: () => void,
 * }} Field
 */

/** What the phone's Back does here. */
let stepBack = leave;
hear(({ eventType }) => {
  if (eventType === 'BACK') stepBack();
});

/**
 * @template {keyof HTMLElementTagNameMap} Tag
 * @param {Tag} tag
 * @param {object} [properties]
 * @param {(Node | string)[]} children
 */
export function make(tag, properties = {}, ...children) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
}

// The app gives the whole screen to this site, so the way out of it stands here.
const backButton = make('button', { ariaLabel: 'Back' }, '←');
backButton.addEventListener('click', () => stepBack());
document.querySelector('header')?.prepend(backButton);

/** @param {Field} field */
function makeField({ name, label, options, onFocus }) {
  const input = options
    ? make(
        'select',
        { name, required: true },
        make('option', { value: '' }),
        ...Object.entries(options).map(([each, words]) => make('option', { value: each }, words)),
      )
    : make('input', { name, required: true, autocomplete: 'off' });
  if (onFocus) input.addEventListener('focus', onFocus);
  return make('label', {}, label, input);
}

/**
 * Shows one step of the way, with its fields and buttons. What a button does may take a while,
 * and its complaint stands below.
 * @param {string} title
 * @param {{
 *   text?: string, fields?: Field[], goBack?: () => void,
 *   buttons: Record<string, (values: Record<string, string>) => unknown>,
 * }} step
 */
export function showStep(title, { text = '', fields = [], goBack = leave, buttons }) {
  stepBack = goBack;
  const complaint = make('p', { role: 'alert' });
  const choices = Object.keys(buttons).map((words) => make('button', { value: words }, words));
  const form = make(
    'form',
    {},
    make('p', {}, text),
    ...fields.map(makeField),
    make('p', { className: 'buttons' }, ...choices),
    complaint,
  );
  form.addEventListener('submit', async (event) => {
    event.preventDefault();
    const { value } = /** @type {HTMLButtonElement} */ (event.submitter);
    const values = Object.fromEntries(new FormData(form));
    complaint.textContent = '';
    for (const choice of choices) choice.disabled = true;
    try {
      await buttons[value]?.(/** @type {Record<string, string>} */ (values));
    } catch (error) {
      complaint.textContent = /** @type {Error} */ (error).message;
    }
    for (const choice of choices) choice.disabled = false;
  });
  document.title = title;
  document.querySelector('h1')?.replaceChildren(title);
  document.querySelector('#step')?.replaceChildren(form);
}
