/*
 * Runs the payment link details in a browser against a sandbox backend. A test signs in, opens a
 * link from the list, arms the sandbox with a failure or a held answer, and then presses buttons.
 * What the page shows is compared with the requests, events and messages that the sandbox has
 * received. The order matters: a failure has to be armed before the press that sends its request.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../tests/catchUp';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

/**
 * Loads the list anew, which drops whatever the page held in memory, and opens the first row
 * containing the text, be it an email or a status. It returns once the details have loaded, so
 * callers can press buttons straight away.
 */
const openLink = async (page: Page, text: string) => {
  await page.goto('/app/paymentlinks');
  await page
    .getByTestId(/payment-links-item-/)
    .filter({ hasText: text })
    .first()
    .click();
  await expect(page.getByText('Link URL')).toBeVisible();
};

/**
 * Without `exact`, Playwright would accept a part of the label in any case, and a click fails when
 * two buttons match.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a link is cancelled once the server has agreed, in its list too', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await openLink(page, 'ravi.kumar@mail.example');
  await press(page, 'Cancel Link');
  await press(page, "No, Don't");
  await press(page, 'Cancel Link');
  // Armed after the dismissed question, so it meets the first cancel that is really sent.
  await sandbox.fail('paymentLinkCancel', { kind: 'refusal' });
  await press(page, 'Yes, Cancel');
  await expect(page.getByText(/something went wrong while cancelling/)).toBeVisible();

  await press(page, 'Cancel Link');
  // This hits the reload that follows the accepted cancel, so the screen has to offer a retry
  // instead of the link as it was.
  await sandbox.fail('paymentLinkById', { kind: 'network' });
  await press(page, 'Yes, Cancel');
  await press(page, 'Retry');
  await expect(page.getByText('Link URL')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Cancel Link' })).toBeHidden();
  await expect(page.getByRole('button', { name: 'Share Link' })).toBeHidden();
  await expect(page.getByText('Cancelled').filter({ visible: true })).toBeVisible();
  await press(page, 'Go back');
  await expect(page.getByTestId(/payment-links-item-0-0/)).toContainText('Cancelled');

  const { requests } = await sandbox.received();
  // The cancel button was pressed three times, but "No, Don't" sent nothing: one request was
  // refused and one accepted.
  expect(requests.filter(({ field }) => field === 'paymentLinkCancel')).toHaveLength(2);
  const readOutcomes = async () =>
    (await sandbox.received()).events
      .filter(({ objectName }) => objectName === 'Payment Link Detailed View')
      .map(({ properties }) => properties?.status);
  // One event for each finished read: the opening, the reload after the refusal, the reload that
  // the network broke, and the retry.
  await expect.poll(readOutcomes).toEqual(['success', 'success', 'failure', 'success']);
});

test('a link that a colleague has cancelled since the last look says so', async ({ page }) => {
  await signIn(page);
  await openLink(page, 'ravi.kumar@mail.example');
  await press(page, 'Go back');

  // A second page of the same context shares the sign-in but not the memory of the first, whose
  // list therefore still knows the link as open.
  const colleague = await page.context().newPage();
  await openLink(colleague, 'ravi.kumar@mail.example');
  await press(colleague, 'Cancel Link');
  await press(colleague, 'Yes, Cancel');
  await expect(colleague.getByText('Cancelled').filter({ visible: true })).toBeVisible();

  // openLink would load the app afresh and with it a current list; clicking the row keeps the
  // outdated one, so the details themselves must find out about the cancel.
  await page
    .getByTestId(/payment-links-item-/)
    .filter({ hasText: 'ravi.kumar@mail.example' })
    .first()
    .click();
  await expect(page.getByText('Link URL')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Cancel Link' })).toBeHidden();
});

test('a link stays as it was left while one of its payments or a duplicate is looked at', async ({
  page,
  sandbox,
}) => {
  // Counts the reads of link details that have reached the sandbox, including those whose answer
  // is still held back.
  const countLooks = async () =>
    (await sandbox.received()).requests.filter(({ field }) => field === 'paymentLinkById').length;
  await signIn(page);
  await openLink(page, 'Partially Paid');
  await press(page, 'Invoice ID and Notes');
  // Visible once its section has been unfolded, so finding it again later proves that the screen
  // was kept and not built anew.
  const linkId = page.getByText('Payment Link ID');
  await page.getByRole('button', { name: /^pay_/ }).click();
  await expect(page.getByText('Payment Amount')).toBeVisible();
  await press(page, 'Go back');
  await expect(linkId).toBeVisible();
  await catchUp(page);
  expect(await countLooks()).toBe(1);

  // The recent links know another currency by now, so the link is asked for anew.
  const changes = Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((row) => [
      `data.paymentLinks.paymentLinks.${row}.amount.generated.currency.code`,
      'EUR',
    ]),
  );
  await sandbox.fail('paymentLinks', { kind: 'altered', changes });
  // The second read stays unanswered until the release, so the check after leaving the form shows
  // that a loaded link isn't hidden by a read in the background.
  const refresh = await sandbox.hold('paymentLinkById');
  await press(page, 'Duplicate Link');
  await expect.poll(countLooks).toBe(2);
  await page.keyboard.press('Escape');
  await press(page, 'Leave');
  await expect(linkId).toBeVisible();
  await refresh.release();
});

const cancelFailure = (page: Page) => page.getByText(/something went wrong while cancelling/);
/**
 * Hidden elements with the same word are left out, as an expectation on a single element fails
 * when several match.
 */
const cancelledBadge = (page: Page) => page.getByText('Cancelled').filter({ visible: true });

async function cancel(page: Page) {
  await press(page, 'Cancel Link');
  await press(page, 'Yes, Cancel');
}

// In both cases the server has carried out the cancel and just its answer is unusable, so the
// result has to come from reading the link again.
for (const [answer, failure] of [
  ['got lost', { kind: 'lost' }],
  ['is unclear', { kind: 'altered', changes: { data: null, errors: [{ message: 'Oh' }] } }],
] as const) {
  test(`a cancel whose answer ${answer} counts`, async ({ page, sandbox }) => {
    await signIn(page);
    await openLink(page, 'ravi.kumar@mail.example');
    await sandbox.fail('paymentLinkCancel', failure);
    await cancel(page);
    await expect(cancelledBadge(page)).toBeVisible();
    // A message that hasn't appeared yet counts as hidden too, so the page gets time to show it
    // before its absence is checked.
    await catchUp(page);
    await expect(cancelFailure(page)).toBeHidden();
  });
}

test('whoever has left a link is told that it was cancelled, also after an unclear error', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await openLink(page, 'ravi.kumar@mail.example');
  const changes = { data: null, errors: [{ message: 'Oh' }] };
  await sandbox.fail('paymentLinkCancel', { kind: 'altered', changes });
  // Together with the failure above, the answer is both late and unclear, which leaves time to go
  // back while the cancel is still under way.
  const answer = await sandbox.hold('paymentLinkCancel');
  await cancel(page);
  await press(page, 'Go back');
  await answer.release();
  await expect(page.getByText('Cancel Link: done')).toBeVisible();
});

test('until it is known whether a link was cancelled it can’t be shared', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await openLink(page, 'meera.nair@mail.example');
  await sandbox.fail('paymentLinkCancel', { kind: 'lost' });
  // The search for the cancel's result and the screen's own reload both read this field. If one of
  // these reads succeeded, the result would be known and the doubt gone.
  await sandbox.fail('paymentLinkById', { kind: 'network', times: 3 });
  await cancel(page);
  await expect(page.getByText('We got no answer')).toBeVisible();
  await expect(page.getByRole('main').getByText('$1,499.00')).toBeVisible();
  // The amount stays, but the last known status must not: the server may have cancelled the link
  // already.
  await expect(page.getByText('Created', { exact: true }).filter({ visible: true })).toBeHidden();
  await press(page, 'Retry');
  await expect(cancelledBadge(page)).toBeVisible();
  await expect(cancelFailure(page)).toBeHidden();
});

test('a link goes to its customer again, and to other apps in words', async ({ page, sandbox }) => {
  // Replaces the browser's share dialog by one that writes the text into the page title, where the
  // test can read it. An init script works for later page loads, so it has to precede the sign-in.
  await page.addInitScript(() => {
    navigator.share = async ({ text }: ShareData = {}) => {
      document.title = text ?? '';
    };
  });
  await signIn(page);
  await openLink(page, 'meera.nair@mail.example');

  await press(page, 'Share Link');
  // One failure for two requests: the other medium gets through, and which one it is depends on
  // their order. Hence the pattern for the next button.
  await sandbox.fail('paymentLinkNotify', { kind: 'refusal' });
  await press(page, 'Resend Via Email & SMS');
  await expect(page.getByText(/something went wrong while resending/)).toBeVisible();

  const countMessages = async () => (await sandbox.received()).messages.length;
  const before = await countMessages();
  await press(page, 'Share Link');
  // One of the two has arrived.
  await page.getByRole('button', { name: /^Resend Via (SMS|Email)$/ }).click();
  await expect(page.getByText('Link has been sent')).toBeVisible();
  expect(await countMessages()).toBe(before + 1);

  await press(page, 'Share Link');
  await press(page, 'Share Via Other Apps');
  // The shared text has the bare number, 1499, where the screen writes $1,499.00.
  await expect(page).toHaveTitle(
    /^Payment of \$1499 requested by Lotus & Loom.* Click the link to pay: https:/,
  );

  await press(page, 'Duplicate Link');
  await expect(page.getByTestId('pl-create-amount-input')).toHaveValue('1499.00');
});

/**
 * The actions are those for a partially paid link, which can't be cancelled any more, so "Cancel
 * Link" is missing even for the owner.
 */
const RIGHTS = [
  { who: 'owner', seesPayments: true, actions: ['Duplicate Link', 'Share Link'] },
  { who: 'support', seesPayments: true, actions: [] },
  { who: 'sellerApp', seesPayments: false, actions: ['Duplicate Link', 'Share Link'] },
] as const;

for (const { who, seesPayments, actions } of RIGHTS) {
  test(`a link shows what it has and what can be done with it to: ${who}`, async ({ page }) => {
    await signIn(page, demoSignIns[who]);
    await page.goto('/app/paymentlinks');
    // A seller's home, which comes first, has the same filters.
    await expect(page.getByRole('heading', { name: 'Payment Links', exact: true })).toBeVisible();
    await press(page, 'Status');
    await page.getByRole('radio', { name: 'Partially Paid' }).click();
    // The filter on the text makes the click wait until the first row belongs to the filtered
    // list.
    await page
      .getByTestId(/payment-links-item-0-0/)
      .filter({ hasText: 'Partially Paid' })
      .click();
    await expect(page.getByText('Amount Paid')).toBeVisible();
    // A list of texts must match in number and order, so the empty one for support demands that no
    // such button is visible.
    await expect(page.getByRole('button', { name: /Link$/ }).filter({ visible: true })).toHaveText([
      ...actions,
    ]);

    await expect(page.getByText('Paid On')).toHaveCount(seesPayments ? 1 : 0);
    if (!seesPayments) return;
    await page.getByRole('button', { name: /^pay_/ }).click();
    await expect(page.getByText('Payment Amount')).toBeVisible();
  });
}

// The status CREATED reads "Issued" here, yet the link can still be cancelled: the wording
// changes, not the state. The failed first read takes the test through the error view and its
// retry as well.
test('who knows links as invoices finds the old words and ids', async ({ page, sandbox }) => {
  await signIn(page, demoSignIns.ownerOfTwo);
  await sandbox.fail('paymentLinkById', { kind: 'graphql' });
  await page.goto('/app/paymentlinks');
  await page
    .getByTestId(/payment-links-item-/)
    .filter({ hasText: 'Issued' })
    .first()
    .click();
  await expect(page.getByText('We were unable to fetch the details.')).toBeVisible();
  await press(page, 'Retry');
  await press(page, 'Invoice ID and Notes');
  await expect(page.getByText(/^inv_TeaHou/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'Cancel Link' })).toBeVisible();
});
