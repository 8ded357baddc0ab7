// @ts-check
import { control } from './control.js';
import { chooseGoogleAccount, deviceChoices } from './deviceAnswers.js';
import { find, make } from './elements.js';

/**
 * The words for what the phone answers now; the first ones where nobody has said anything.
 * @param {Record<string, object>} choices
 * @param {Record<string, unknown>} deviceAnswers
 */
function findChoice(choices, deviceAnswers) {
  const isGiven = (/** @type {object} */ answers) =>
    Object.entries(answers).every(([name, answer]) => deviceAnswers[name] === answer);
  const given = Object.entries(choices).find(([, answers]) => isGiven(answers));
  return given?.[0] ?? Object.keys(choices)[0];
}

/** @param {Record<string, unknown>} deviceAnswers */
export function drawDevice(deviceAnswers) {
  const google = /** @type {{ email?: string } | undefined} */ (deviceAnswers.googleSignIn);
  const email = make('input', { type: 'email', placeholder: 'none', value: google?.email ?? '' });
  email.addEventListener('change', () =>
    control('device', chooseGoogleAccount(email.value.trim())),
  );

  const changes = [];
  const fields = [];
  for (const [ability, choices] of Object.entries(deviceChoices)) {
    const chosen = findChoice(choices, deviceAnswers);
    if (chosen !== Object.keys(choices)[0]) changes.push(`${ability}: ${chosen}`);
    const options = Object.keys(choices).map((words) =>
      make('option', { selected: words === chosen }, words),
    );
    const select = make('select', {}, ...options);
    select.addEventListener('change', () => control('device', choices[select.value]));
    fields.push(make('label', {}, ability, select));
  }
  find('#device').replaceChildren(
    ...fields,
    make('label', {}, 'Google account that you choose', email),
  );
  find('#device-state').textContent =
    changes.join(' · ') || 'Fingerprint, camera, Google account, sharing';
}
