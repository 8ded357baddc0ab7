/*
 * Tests the activation card in a browser, against a sandbox that records the requests and events
 * it receives. Each test signs in as a demo person whose state brings up a certain card, then
 * checks its text and what a press does. Several tests poll the sandbox, because its records may
 * arrive after the press that caused them.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const getCard = (page: Page) => page.getByTestId(testId('activation-card'));

/**
 * Gives the screens in the order they were reported, so a test can tell where a press led without
 * knowing that screen's content.
 */
async function readScreens(sandbox: Sandbox) {
  const { events } = await sandbox.received();
  return events.filter(({ objectName }) => objectName === 'Screen').map(({ screen }) => screen);
}

// Each row holds a demo person, a part of the card's text and the screen that must be reported
// after a press. The first two share a text but lead to different forms.
for (const [person, text, screen] of [
  ['newOwner', 'Tell us a few details about your business', 'Activation Form'],
  ['webOwner', 'Tell us a few details about your business', 'Easy Signup'],
  ['askedForMore', 'resubmit the required details', 'Needs Clarification'],
  ['ownerOfTwo', 'Incomplete bank account', 'Self Serve Bank Account Needs Clarification'],
] as const) {
  test(`the card of ${person} leads to "${screen}"`, async ({ page, sandbox }) => {
    await signIn(page, demoSignIns[person]);
    await expect(getCard(page)).toContainText(text);
    await getCard(page).click();
    await expect.poll(() => readScreens(sandbox)).toContain(screen);
  });
}

test('a limit is told in its own currency', async ({ page, sandbox }) => {
  const limit = 'data.merchantById.activation.merchantEscalations.transactionLimit.paymentLimit';
  const changes = { [`${limit}.currency.code`]: 'MYR' };
  // Set before signing in, so that the first answer with a limit already has the changed currency.
  await sandbox.fail('merchantById', { kind: 'altered', changes, times: 20 });
  await signIn(page, demoSignIns.nearLimit);
  // The received figure is left open, but the limit must read 15000. \s also accepts a
  // non-breaking space after the sign.
  await expect(getCard(page)).toContainText(/RM\s[\d.]+\/RM\s15000/);
  await expect(getCard(page)).not.toContainText('₹');
});

test('the card does without knowing where the user signed up', async ({ page, sandbox }) => {
  // Only requests that mention signupCampaign are cut off; the others go on as usual. The card
  // must then stop waiting for the user's data and lead to the ordinary form.
  await page.route(/graphql/, (route) =>
    route.request().postData()?.includes('signupCampaign') ? route.abort() : route.fallback(),
  );
  await signIn(page, demoSignIns.newOwner);
  await getCard(page).click();
  await expect.poll(() => readScreens(sandbox)).toContain('Activation Form');
});

test('what a merchant has understood is not told again', async ({ page, sandbox }) => {
  const readUpdates = async () => {
    const { requests } = await sandbox.received();
    // Keeps one entry for each update in the order sent, so toEqual below also fails if an update
    // is sent twice.
    return requests
      .filter(({ field }) => field === 'merchantConfigurationUpdate')
      .map(({ variables }) => JSON.stringify(variables).match(/PENDING\w*|NO_BANNER/)?.[0]);
  };
  await signIn(page, demoSignIns.newlyActivated);
  await expect(getCard(page)).toContainText('We’re working on activating UPI payments');
  await expect.poll(readUpdates).toEqual(['PENDING_SEEN']);
  await getCard(page).click();
  await expect(getCard(page)).toBeHidden();
  await expect.poll(readUpdates).toEqual(['PENDING_SEEN', 'PENDING_ACK']);

  await page.reload();
  // Waits for other content first, since toBeHidden would also pass on a page that is still empty.
  await expect(page.getByText('Recent transactions')).toBeVisible();
  await expect(getCard(page)).toBeHidden();
});

test('the terms open by themselves, also by keyboard', async ({ page }) => {
  const terms = page.getByRole('heading', { name: 'Terms' });
  const support = page.getByRole('heading', { name: 'Support' });
  await signIn(page, demoSignIns.blocked);
  const link = getCard(page).getByRole('link', { name: 'Terms of Service' });
  for (const open of [() => link.click(), () => link.press('Enter')]) {
    await open();
    await expect(terms).toBeVisible();
    await page.goBack();
    await expect(terms).toBeHidden();
    // Shows that a press on the link didn't set off the card's own action too, which opens
    // Support.
    await expect(support).toBeHidden();
  }
  await getCard(page).getByText('Contact Us', { exact: true }).click();
  await expect(support).toBeVisible();
});
