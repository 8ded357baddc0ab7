/*
 * Renders the page from which a person steers the sandbox: what the device answers, which scenario
 * runs, and which messages were sent. The server fills the form from the world's current state.
 * From then on the script posts each change to a control address under /sandbox/ and asks for the
 * messages again every two seconds. Starting a scenario reloads the page, so that the form shows
 * the new world.
 */
import { demoSignIns } from '../demoSignIns';
import { scenarioNames } from '../scenarios/scenarios';
import { type Exchange, sendHtml } from './http';
import { escapeHtml, renderPage } from './page';

function renderPeople() {
  const rows = Object.values(demoSignIns).map(
    ({ who, email, phone, password }) =>
      `<tr><td>${escapeHtml(who)}</td><td>${email}<br>${phone}<br>${password}</td></tr>`,
  );
  return `<table>${rows.join('')}</table>`;
}

/**
 * The options have no value attribute, so the form sends the scenario's name as it is shown.
 */
function renderScenarios(current: string) {
  const options = scenarioNames.map(
    (name) => `<option${name === current ? ' selected' : ''}>${name}</option>`,
  );
  return `<select name="scenario">${options.join('')}</select>`;
}

/**
 * Runs in the browser. The keys of deviceAnswers must match the names of the fields in the device
 * form, as each change looks up its answer by field name. An empty value stands for the refusing
 * choice: no biometrics, no account chosen, or a closed share sheet. Messages are written as
 * textContent, so markup in them shows as plain text.
 */
const SCRIPT = `
  const send = (control, body = {}) =>
    fetch('/sandbox/' + control, { method: 'POST', body: JSON.stringify(body) });

  const deviceAnswers = {
    biometrics: (choice) => ({ biometryKind: choice ? 'device' : 'none', biometricPrompt: choice === 'yes' }),
    google: (email) => ({ googleSignIn: email ? { email, idToken: 'sandbox' } : { reason: 'dismissed', message: 'Nobody chose an account' } }),
    share: (choice) => ({ share: choice === 'yes' }),
  };

  document.querySelector('#scenario').addEventListener('submit', async (event) => {
    event.preventDefault();
    await send('scenario', Object.fromEntries(new FormData(event.target)));
    location.reload();
  });

  for (const field of document.querySelectorAll('#device [name]')) {
    field.addEventListener('change', () => send('device', deviceAnswers[field.name](field.value)));
  }

  async function showMessages() {
    const { messages } = await (await send('received')).json();
    const rows = messages.reverse().map(({ to, text }) => {
      const row = document.createElement('tr');
      for (const value of [to, text]) row.insertCell().textContent = value;
      return row;
    });
    document.querySelector('#messages').replaceChildren(...rows);
    document.querySelector('#no-messages').hidden = rows.length > 0;
  }
  showMessages();
  setInterval(showMessages, 2000);
`;

/** Where a person sets what tests set through the control calls. */
export function serveSandboxPage({ response, world }: Exchange) {
  const { biometryKind, biometricPrompt, googleSignIn, share } = world.deviceAnswers;
  // The answer holds either an email or a reason for failing; without an email the field stays
  // empty, which is also what the script sends as dismissed.
  const google = (googleSignIn as { email?: string } | undefined)?.email ?? '';
  // Both undefined and none count as a device without biometrics. Neither later option is then
  // selected, and the browser shows the first.
  const hasBiometrics = biometryKind !== undefined && biometryKind !== 'none';
  // Gives the attribute with its leading space, so it can follow the value directly in the markup.
  const select = (isChosen: boolean) => (isChosen ? ' selected' : '');
  const body = `
    <p>The app is at <a href="/">this address</a>. Here you play the parts that a browser lacks.</p>
    <h2>Messages to your phone and inbox</h2>
    <table id="messages" aria-live="polite"></table>
    <p id="no-messages">Nothing was sent yet. One-time codes appear here.</p>
    <h2>Your device</h2>
    <form id="device">
      <label>Fingerprint, face or screen lock
        <select name="biometrics">
          <option value="">This device has none</option>
          <option value="yes"${select(hasBiometrics && biometricPrompt === true)}>Recognises you</option>
          <option value="no"${select(hasBiometrics && !biometricPrompt)}>Does not recognise you</option>
        </select>
      </label>
      <label>Google account that you choose
        <input name="google" type="email" placeholder="none" value="${escapeHtml(google)}">
      </label>
      <label>Share sheet
        <select name="share">
          <option value="">You close it</option>
          <option value="yes"${select(share === true)}>You share</option>
        </select>
      </label>
    </form>
    <h2>Start afresh</h2>
    <form id="scenario">
      <label>Scenario ${renderScenarios(world.scenario)}</label>
      <button>Start</button>
    </form>
    <h2>Who can sign in</h2>
    ${renderPeople()}
    <script>${SCRIPT}</script>`;
  sendHtml(response, renderPage({ site: 'Sandbox', title: 'Behind the app', body }));
}
