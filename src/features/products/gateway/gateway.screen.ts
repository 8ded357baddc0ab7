/*
 * Drives the payment gateway screens in a browser, from the products tab through the website form
 * and the guide to the API keys. The helpers build on each other: openKeyGenerator signs in, opens
 * the form and adds a website, so tests that start with it needn't sign in. The sandbox makes
 * requests fail or holds their answers back; this has to be set up before the press that causes
 * the request.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../tests/catchUp';
import { leaveAppFor } from '../../../../tests/leaveApp';
import { homeTab } from '../../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

/**
 * exact also makes the match case-sensitive, which matters here: "Generate API key" opens the form
 * and "Generate API Key" makes the key.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function openProduct(page: Page) {
  await page.getByRole('tab', { name: 'Products' }).click();
  await page.getByRole('button', { name: /^Payment gateway/ }).click();
}

/** As the owner of a shop that takes payments since yesterday, and has no website yet. */
async function openWebsiteForm(page: Page) {
  await signIn(page, demoSignIns.justActivated);
  await openProduct(page);
  await press(page, 'Next');
  await press(page, 'Generate API key');
}

async function addWebsite(page: Page, address: string) {
  await page.getByLabel('Enter website link').fill(address);
  await press(page, 'Add Online Store');
}

async function openKeyGenerator(page: Page) {
  await openWebsiteForm(page);
  await addWebsite(page, 'lanterns.example');
  await press(page, 'Got It');
  await expect(page.getByText('http://lanterns.example')).toBeVisible();
}

/**
 * innerText waits for the element, so a call also serves as the check that a secret has appeared.
 * The label must have exactly one sibling after it, or the locator is ambiguous and throws.
 */
const readSecret = (page: Page) =>
  page.getByText('Key Secret').locator('xpath=following-sibling::*').innerText();

test('a website leads to a key, whose secret can be taken along and is kept nowhere', async ({
  page,
  context,
  sandbox,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  // Runs before the page's own scripts, so it has to be registered before openKeyGenerator loads
  // the app. Sharing now writes to the clipboard, where the same readClipboard can check it.
  await page.addInitScript(() => {
    navigator.share = async ({ text }: ShareData = {}) => navigator.clipboard.writeText(text ?? '');
  });
  const readClipboard = () => page.evaluate(() => navigator.clipboard.readText());
  await openKeyGenerator(page);
  await press(page, 'Generate API Key');
  const secret = await readSecret(page);
  const id = await page
    .getByRole('main')
    .getByText(/^kst_live_/)
    .innerText();

  await press(page, 'Copy Key Secret');
  await expect.poll(readClipboard).toBe(secret);
  await press(page, 'Share');
  await expect.poll(readClipboard).toBe(`Here is your secret API Key: \n ${secret}`);

  // The wait starts before the press; started afterwards, it could miss a quick download.
  const downloading = page.waitForEvent('download');
  await press(page, 'Download Key Details');
  const download = await downloading;
  expect(download.suggestedFilename()).toBe('kestrane-API-keys.csv');
  const file = await readFile(await download.path(), 'utf8');
  expect(file).toBe(`key_id,key_secret\n${id},${secret}\n`);
  await expect(page.getByText('API Key Details Downloaded Successfully.')).toBeVisible();

  const question = page.getByRole('heading', { name: 'Are you sure you have saved' });
  // Going back twice must leave the question standing: the second time neither closes it nor
  // leaves the secret.
  await page.goBack();
  await expect(question).toBeVisible();
  await page.goBack();
  await expect(question).toBeVisible();
  await press(page, 'No, Go Back');
  await expect(page.getByText(secret)).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Yes, Saved');
  await expect(page.getByText('New API')).toBeVisible();
  await expect(page.getByText(id)).toBeVisible();

  // Looks through both storages, the history state and the address, which could keep a secret
  // after its screen is closed.
  const kept = await page.evaluate(() =>
    JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state, location.href]),
  );
  expect(kept).not.toContain(secret);
  // Keeps the pop-up events of the API key screen and reduces each to its action and label, such
  // as Clicked and "Yes, Saved". The result is polled because events may arrive some time after
  // the press.
  const getPopUpEvents = async () =>
    (await sandbox.received()).events
      .filter(({ objectName, screen }) => /Pop Up/.test(objectName ?? '') && screen === 'API Keys')
      .map(({ actionName, properties }) => [
        actionName,
        properties?.ctaLabel ?? properties?.popUpLabel,
      ]);
  await expect.poll(getPopUpEvents).toContainEqual(['Clicked', 'Yes, Saved']);
  expect(JSON.stringify(await sandbox.received())).not.toContain(secret);
});

test('a key that is made after the merchant has gone on is shown all the same', async ({
  page,
  sandbox,
}) => {
  await openKeyGenerator(page);
  await sandbox.fail('merchantApiKeysCreate', { kind: 'refusal' });
  await press(page, 'Generate API Key');
  await expect(page.getByText(/^Sorry, something went wrong/)).toBeVisible();

  // Holding the answer lets the merchant leave for the guide while the key is still being made;
  // the secret must then appear although the generator was left.
  const answer = await sandbox.hold('merchantApiKeysCreate');
  await press(page, 'Generate API Key');
  await press(page, 'Back');
  await expect(page.getByText('Get familiar')).toBeVisible();
  await answer.release();
  const secret = await readSecret(page);

  const asking = page.waitForEvent('dialog');
  // The timeout lets evaluate return before the reload starts; called directly, the reload could
  // hold up evaluate behind the dialog that the test has yet to dismiss.
  await page.evaluate(() => setTimeout(() => location.reload()));
  const dialog = await asking;
  expect(dialog.type()).toBe('beforeunload');
  await dialog.dismiss();
  await expect(page.getByText(secret)).toBeVisible();

  await press(page, 'Close');
  await press(page, 'Yes, Saved');
  await expect(page.getByRole('button', { name: 'View Old Key' })).toBeVisible();
});

test('a new secret waits behind the lock for whoever has made the key, and so does a late one', async ({
  page,
  sandbox,
}) => {
  // The clock is replaced before the app loads, so that timers the app sets run on it.
  await page.clock.install();
  await openKeyGenerator(page);
  await sandbox.device('biometryKind', 'device');
  await sandbox.device('biometricPrompt', false);
  const unlock = async () => {
    await page.getByLabel('Password', { exact: true }).fill(demoSignIns.justActivated.password);
    await press(page, 'Continue');
  };

  const answer = await sandbox.hold('merchantApiKeysCreate');
  await press(page, 'Generate API Key');
  await leaveAppFor(page, 70);
  await expect(page.getByRole('heading', { name: 'Enter your password' })).toBeVisible();
  // The answer is released while the lock is shown. catchUp comes before the check, as toBeHidden
  // would pass at once if the answer hadn't been handled yet.
  await answer.release();
  await catchUp(page);
  await expect(page.getByText('Key Secret')).toBeHidden();
  await unlock();
  const secret = await readSecret(page);

  await leaveAppFor(page, 70);
  await unlock();
  await expect(page.getByText(secret)).toBeVisible();
  await press(page, 'Close');
  await press(page, 'Yes, Saved');
  await leaveAppFor(page, 70);
  await unlock();
  await expect(homeTab(page)).toBeVisible();
  await expect(page.getByText(secret)).toBeHidden();
});

test('no key is offered before it is known that there is none', async ({ page, sandbox }) => {
  const generate = page.getByRole('button', { name: 'Generate API Key', exact: true });
  await signIn(page);
  await openProduct(page);
  await expect(page.getByRole('button', { name: 'View Old Key' })).toBeVisible();
  await sandbox.fail('merchantById', { kind: 'network', times: 2 });
  await press(page, 'View Old Key');
  await press(page, 'Retry');
  // The button is checked last, after a key is visible; on a screen still loading it could be
  // hidden anyway.
  await expect(page.getByRole('main').getByText(/_new$/)).toBeVisible();
  await expect(generate).toBeHidden();
});

test('a key whose secret got lost makes way for another', async ({ page, sandbox }) => {
  // The answer about the website gets lost as well, and the form isn't shown again.
  await sandbox.fail('merchantBusinessWebsiteDetailsUpdate', { kind: 'lost' });
  await openKeyGenerator(page);
  await sandbox.fail('merchantApiKeysCreate', { kind: 'lost' });
  await press(page, 'Generate API Key');
  await expect(page.getByText('We got no answer. Please try again.')).toBeVisible();
  await expect(page.getByText('its secret got lost on the way')).toBeVisible();
  // The list can't be read meanwhile, which says nothing about the key.
  await sandbox.fail('merchantById', { kind: 'network' });
  // A second press makes a key even though the list can't be read, and the alert must be gone by
  // the end.
  await press(page, 'Generate API Key');
  await readSecret(page);
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a website that is none, or that the company refuses, leads no further', async ({
  page,
  sandbox,
}) => {
  await openWebsiteForm(page);
  // A name without a dot is refused with a message. Switching to the app option then clears both
  // the message and the field, which leaves the button disabled.
  await addWebsite(page, 'lanterns');
  await expect(page.getByText(/^Please enter a valid url/)).toBeVisible();
  await page.getByRole('radio', { name: 'Accept payments on app' }).click();
  await expect(page.getByText(/^Please enter a valid url/)).toBeHidden();
  await expect(page.getByLabel('Enter app link')).toHaveValue('');
  await expect(page.getByRole('button', { name: 'Add Online Store' })).toBeDisabled();

  await page.getByLabel('Enter app link').fill('lanterns.example');
  await sandbox.fail('merchantBusinessWebsiteDetailsUpdate', { kind: 'refusal' });
  await press(page, 'Add Online Store');
  await expect(page.getByText(/^Sorry, something went wrong/)).toBeVisible();
  // Back with a filled form asks first: staying keeps the typed link, and Exit leads to the guide.
  await press(page, 'Back');
  await press(page, 'Continue Filling Details');
  await expect(page.getByLabel('Enter app link')).toHaveValue('lanterns.example');
  await press(page, 'Back');
  await press(page, 'Exit');
  await expect(page.getByText('Get familiar')).toBeVisible();
});

test('the guide opens the company’s pages, and leads to the keys', async ({ page }) => {
  await signIn(page);
  await openProduct(page);
  await press(page, 'Types of Integration');
  await page.getByTestId(/ecommerce-plugins-card$/).click();
  await expect(page.getByRole('heading', { name: 'Ecommerce Plugins' })).toBeVisible();
  await press(page, 'Close');
  await press(page, 'View Old Key');
  // An array makes toHaveText check number and order: exactly two keys, the newest first.
  await expect(page.getByRole('main').getByText(/^kst_live_/)).toHaveText([/_new$/, /_old$/]);
});

test('only owners and admins are led to the keys', async ({ page }) => {
  await signIn(page, demoSignIns.manager);
  await page.getByRole('tab', { name: 'Products' }).click();
  // Payment link must be visible first; on a list not yet drawn, the missing gateway button would
  // prove nothing.
  await expect(page.getByRole('button', { name: /^Payment link/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Payment gateway/ })).toBeHidden();
});
