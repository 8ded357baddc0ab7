/*
 * Browser tests for the first login page: judging what is typed, getting through by keyboard,
 * changing the country and signing in with Google. A country other than India needs a lookup of
 * its organisation, and several tests hold or fail that lookup to see the page while it waits,
 * after it has failed and when its answer comes too late. Google's account chooser is replaced by
 * an arranged result from sandbox.device, which must be set before the button is clicked.
 */
import { catchUp } from '../../../../tests/catchUp';
import { enterIdentifier, homeTab, logInByPassword } from '../../../../tests/loginSteps';
import { demoSignIns, expect, test } from '../../../../tests/screenTest';

const { owner, malaysianOwner } = demoSignIns;

test('an entry is judged once it is long enough, and at the latest by Next', async ({ page }) => {
  await page.goto('/');
  const entry = page.getByLabel('Mobile number or email ID');
  const next = page.getByRole('button', { name: 'Next' });
  const mistake = page.getByText('Invalid email ID / Mobile');
  await expect(next).toBeDisabled();

  // Five digits are too few to be judged while typing, so the mistake shows only once the user
  // tries to go on, by the button in the first round and by Enter in the second. The two numbers
  // differ so that the second fill really changes the text and thereby clears the first mistake.
  for (const [typed, goOn] of [
    ['98765', () => next.click()],
    ['98766', () => entry.press('Enter')],
  ] as const) {
    await entry.fill(typed);
    await expect(mistake).toBeHidden();
    await goOn();
    await expect(mistake).toBeVisible();
    await expect(next).toBeDisabled();
    await expect(entry).toBeFocused();
  }

  // Ten digits are fine, an eleventh is reported at once without pressing Next, and ten digits
  // with a trailing space are fine again because the space does not count.
  await entry.fill('9876500001');
  await expect(mistake).toBeHidden();
  await entry.fill('98765000012');
  await expect(mistake).toBeVisible();
  await entry.fill('9876500001 ');
  await expect(mistake).toBeHidden();
});

test('the whole way in can be gone by keyboard', async ({ page }) => {
  await page.goto('/');
  const entry = page.getByLabel('Mobile number or email ID');
  // Keys go to whatever has focus, so the page must be drawn before the first Tab, or the key
  // would be lost.
  await expect(entry).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Select your country: India' })).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(entry).toBeFocused();
  await page.keyboard.type(owner.email);
  await page.keyboard.press('Enter');
  // The password field takes the focus by itself, which lets the typing below go on without a
  // click or another Tab.
  await expect(page.getByLabel('Password', { exact: true })).toBeFocused();
  await page.keyboard.type(owner.password);
  await page.keyboard.press('Enter');
  await expect(homeTab(page)).toBeVisible();
});

test('a merchant in Malaysia signs in at the second brand, once it is found', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  // With India still selected this account is refused. The very same credentials work further
  // down, after the switch to Malaysia, so the difference lies in the organisation the login is
  // sent to.
  await logInByPassword(page, malaysianOwner);
  await expect(page.getByText('Your email or password is not correct.')).toBeVisible();
  await page.goBack();

  const answer = await sandbox.hold('organisationInformationByDomain');
  await page.getByRole('button', { name: /^Select your country/ }).click();
  await page.getByRole('radio', { name: /Malaysia/ }).click();
  // The Google button is closed twice over here: by the lookup still running and by a country
  // other than India.
  await expect(page.getByRole('button', { name: 'Login With Google' })).toBeDisabled();
  await answer.release();
  await logInByPassword(page, malaysianOwner);
  await expect(homeTab(page)).toBeVisible();
  // Events reach the sandbox some time after the click, hence the polling. The tracked country has
  // to be exactly its code and name, with no further fields.
  await expect
    .poll(async () => (await sandbox.received()).events.map((event) => event.properties?.country))
    .toContainEqual({ code: 'MY', name: 'Malaysia' });
});

test('a late answer for a country left again changes nothing', async ({ page, sandbox }) => {
  const lateAnswer = await sandbox.hold('organisationInformationByDomain');
  await page.goto('/');
  const countryButton = page.getByRole('button', { name: /^Select your country/ });
  await countryButton.click();
  await page.getByRole('radio', { name: /Malaysia/ }).click();
  await countryButton.click();
  await page.getByRole('radio', { name: /India/ }).click();
  // The answer for Malaysia arrives after India has been chosen again, so it must not switch the
  // organisation.
  await lateAnswer.release();
  // The page gets time to work through the late answer. Without this the login could go out first,
  // and the test would pass whatever the answer did.
  await catchUp(page);

  // Waiting starts before the login, since a request that has already gone out would be missed.
  // Its header then shows which organisation the login was meant for, and that must be India's.
  const request = page.waitForRequest((sent) => Boolean(sent.postData()?.includes('loginEmail')));
  await logInByPassword(page, owner);
  expect((await request).headers()['x-org-id']).toBe('org_Kestrane000001');
});

for (const end of ['has failed', 'gets no answer'] as const) {
  test(`a lookup of the country that ${end} can be tried again`, async ({ page, sandbox }) => {
    // The clock has to be replaced before the page loads, so that the timers the page starts run
    // on it and eight seconds can pass at once further down.
    await page.clock.install();
    const lookup = 'organisationInformationByDomain';
    if (end === 'has failed') await sandbox.fail(lookup, { kind: 'network' });
    else await sandbox.hold(lookup);
    await page.goto('/');
    // Next stays disabled for an empty field, so without this entry the last check could not tell
    // whether the retry had worked.
    await page.getByLabel('Mobile number or email ID').fill(malaysianOwner.email);
    await page.getByRole('button', { name: /^Select your country/ }).click();
    await page.getByRole('radio', { name: /Malaysia/ }).click();
    if (end === 'gets no answer') {
      await expect(page.getByRole('button', { name: 'Loading...' })).toBeDisabled();
      // A held lookup never fails by itself. Retry appears because the page gives up waiting, at
      // the latest after these 8000 milliseconds.
      await page.clock.runFor(8000);
    }
    await page.getByRole('button', { name: 'Retry' }).click();
    await expect(page.getByText('Something went wrong, Try again')).toBeHidden();
    await expect(page.getByRole('button', { name: 'Next' })).toBeEnabled();
  });
}

test('Google signs in whom the server knows, and leads others to the sign-up', async ({
  page,
  sandbox,
}) => {
  const google = page.getByRole('button', { name: 'Login With Google' });
  await page.goto('/');

  // Closing Google's chooser is the user's own choice, so the button opens again and no error is
  // shown.
  await sandbox.device('googleSignIn', { reason: 'dismissed', message: 'Cancelled' });
  await google.click();
  await expect(google).toBeEnabled();
  await expect(page.getByText(/^We couldn't login using Google/)).toBeHidden();

  await sandbox.device('googleSignIn', { email: 'nobody@example.com', idToken: 'token' });
  await google.click();
  await expect(page.getByText('No account found for nobody@example.com.')).toBeVisible();
  await page.getByRole('button', { name: 'Okay, Got it!' }).click();
  // Closing the message about the missing account leads away from the login, so its Google button
  // is gone.
  await expect(google).toBeHidden();

  await page.reload();
  await sandbox.device('googleSignIn', { email: owner.email, idToken: 'token' });
  await google.click();
  await expect(homeTab(page)).toBeVisible();
});

test('Google sign-in that never reaches the server leaves the login as it was', async ({
  page,
  sandbox,
}) => {
  await sandbox.device('googleSignIn', { email: owner.email, idToken: 'token' });
  await sandbox.fail('loginOAuth', { kind: 'network' });
  await sandbox.fail('userLogout', { kind: 'network' });
  await page.goto('/');
  await page.getByLabel('Mobile number or email ID').fill(owner.email);
  // Waiting starts before the click so that the event cannot slip by. Once the logout has failed,
  // the clean-up after the lost login is over, and the checks below see the page as it stays.
  const logout = page.waitForEvent('requestfailed', (request) =>
    Boolean(request.postData()?.includes('userLogout')),
  );
  await page.getByRole('button', { name: 'Login With Google' }).click();
  await logout;
  await expect(page.getByLabel('Mobile number or email ID')).toHaveValue(owner.email);
  // The page has to be usable as well as unchanged, so the login is carried on by e-mail from
  // here.
  await enterIdentifier(page, owner.email);
  await expect(page.getByText('Enter your password')).toBeVisible();
});
