/*
 * Drives the payment link form in a real browser and checks both what the user sees and which
 * requests reached the sandbox behind it. Tests usually sign in and open the form through a shared
 * helper, fill in an amount, and press through the sheet that makes the link. Failures and held
 * answers are set up on the sandbox before the press that sends the request, and a held answer is
 * released once the user has moved on. Amounts typed in major units come back from the sandbox in
 * minor ones, and notices are looked up by their wording.
 */
import type { Page } from '@playwright/test';
import { homeTab } from '../../../../tests/loginSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

// The first test reads the copied link back through navigator.clipboard, which the browser refuses
// to a page without these permissions.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

/**
 * A fixed moment, 06:30 in UTC, given to both the page's clock and the sandbox, so that ages such
 * as "20 minutes ago" don't depend on when the tests run.
 */
const NOON = new Date('2027-01-15T12:00:00+05:30');

/**
 * Without the exact match, "Create" would also fit "Create Payment Link", and Playwright throws
 * when a click finds more than one element.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const control = (page: Page, name: string) =>
  page.getByTestId(`com.kestrane.payments.app:id/${name}`);
/**
 * Pages opened earlier stay mounted beneath the current one, so rows that aren't visible are left
 * out; otherwise first() could pick one from a covered page.
 */
const rows = (page: Page) => page.getByTestId(/payment-links-item-/).filter({ visible: true });

/**
 * Waits for the amount field before it returns, so callers can start typing at once. It can't
 * serve an account that gets no form, because that wait would fail.
 */
async function openForm(page: Page, person: Parameters<typeof signIn>[1] = demoSignIns.owner) {
  await signIn(page, person);
  await page.goto('/app/paymentlinks/new');
  await expect(page.getByLabel('Amount')).toBeVisible();
}

/** Up to the button that makes the link. */
async function fillIn(page: Page, amount: string) {
  // fill replaces what the field held, so this helper can be called again on the same form to
  // correct an amount.
  await page.getByLabel('Amount').fill(amount);
  await press(page, 'Create');
}

/**
 * Counts requests, not links: a creation that was refused or whose answer got lost is in the list
 * as well.
 */
const readCreations = async (sandbox: Sandbox) =>
  (await sandbox.received()).requests.filter(({ field }) => field === 'paymentLinkCreate');

// Follows one link from the form through its customer details, the request, the messages and the
// copied address to the list of recent links. Optional parts are opened one after another, so that
// the request can be compared as a whole.
test('a link goes out as it was filled in, and heads the list from then on', async ({
  page,
  sandbox,
}) => {
  await openForm(page);
  // The space at the end is deliberate: the request below must carry the description without it.
  await page.getByLabel('Payment Link for?').pressSequentially('Handloom stole ');
  await page.getByLabel('Amount').fill('19.99');
  await press(
    page,
    'Additional settings Set reminders, link expiry time, or rules for partial payment',
  );
  await page.getByRole('switch', { name: 'Partial Payment' }).click();
  await page.getByRole('link', { name: '+ Add Reference ID' }).click();
  await page.getByLabel('Reference ID', { exact: true }).fill('INV 7');
  await page.getByRole('link', { name: '+ Add Internal Notes' }).click();
  await page.getByLabel('Title').fill('Batch');
  // Enter has to move the focus on from the title, since the keyboard types into whatever is
  // focused. "Monsoon" then becomes the value stored under "Batch".
  await page.getByLabel('Title').press('Enter');
  await page.keyboard.type('Monsoon');
  await press(page, 'Create');

  await control(page, 'pl-create-add-customer-link').click();
  // Both fields are wrong at once, so both messages must appear together, and the focus must go to
  // the upper one.
  await page.getByLabel('Mobile Number').fill('12');
  await page.getByLabel('Email').fill('anil');
  await press(page, 'Create And Send Payment Link');
  await expect(page.getByText('Please enter valid mobile number')).toBeVisible();
  await expect(page.getByText('Please enter valid email address')).toBeVisible();
  await expect(page.getByLabel('Mobile Number')).toBeFocused();
  // The country code and the spaces are dropped on the way: the request is expected to hold
  // 9876543210. The email below loses its outer spaces likewise.
  await page.getByLabel('Mobile Number').fill('+91 98765 43210');
  await page.getByLabel('Email').fill(' anil@mail.example ');
  await press(page, 'Create And Send Payment Link');

  await expect(page.getByRole('heading', { name: 'Payment Link Sent' })).toBeVisible();
  await expect(page.getByText('₹19.99')).toBeVisible();
  const [creation] = await readCreations(sandbox);
  // toEqual compares the whole set of variables, so an additional field with a value would fail
  // here too. The 19.99 that was typed is sent as 1999, in minor units.
  expect(creation?.variables).toEqual({
    amount: { value: 1999, currency: { code: 'INR' } },
    description: 'Handloom stole',
    customer: { phone: { number: '9876543210' }, email: 'anil@mail.example' },
    referenceId: 'INV 7',
    notes: { Batch: 'Monsoon' },
    isPartiallyPayable: true,
    notifyBy: { sms: true, email: true },
  });
  // Just the last two messages are compared, so whatever was sent before them doesn't matter. The
  // SMS comes before the email.
  const { messages } = await sandbox.received();
  expect(messages.map(({ to }) => to).slice(-2)).toEqual(['9876543210', 'anil@mail.example']);

  await press(page, 'Copy Link');
  await expect(page.getByText('Payment Link copied')).toBeVisible();
  const url = await page.evaluate(() => navigator.clipboard.readText());
  // The last message is the email checked above, so the copied address must be the one the
  // customer received.
  expect(messages.at(-1)?.text).toContain(url);

  await press(page, "I'll do it later");
  await expect(homeTab(page)).toBeVisible();
  await page.goto('/app/paymentlinks/new');
  await expect(rows(page).first()).toContainText('₹19.99');
});

// Goes through a refusal first and a success after it on the same form, with double clicks on both
// buttons of the second try.
test('a refused link can be tried again, and two presses make one', async ({ page, sandbox }) => {
  await openForm(page);
  await fillIn(page, '750');
  await sandbox.fail('paymentLinkCreate', { kind: 'refusal', message: 'Your limit is reached' });
  await press(page, 'Create Payment Link');
  await expect(page.getByText('Your limit is reached')).toBeVisible();

  // The second press is where the sheet has its own button.
  await page.getByRole('button', { name: 'Create', exact: true }).dblclick();
  // Held only now, after the refusal has been answered, so that the second request stays open long
  // enough to see the disabled button.
  const answer = await sandbox.hold('paymentLinkCreate');
  await page.getByRole('button', { name: 'Create Payment Link' }).dblclick();
  await expect(page.getByRole('button', { name: 'Creating Payment Link...' })).toBeDisabled();
  // One refused request and one from the double click make two. The count is polled because the
  // request may arrive a moment after the press.
  await expect.poll(async () => (await readCreations(sandbox)).length).toBe(2);
  // The reload of the list fails, which says nothing about the link.
  await sandbox.fail('paymentLinks', { kind: 'graphql' });
  await answer.release();
  await expect(page.getByRole('heading', { name: 'Payment Link Created' })).toBeVisible();
  // Counted once more after the answer, in case the second press had sent its request late.
  expect(await readCreations(sandbox)).toHaveLength(2);
});

// Covers both ends of a missing answer: first the link was made and has to be found, then none was
// made and an older link with the same amount must not be taken for it.
test('a link whose answer got lost is found, and none that was there before passes for it', async ({
  page,
  sandbox,
}) => {
  await openForm(page);
  // The list must have loaded before the link is made: the link maker takes what is in the cache
  // as the links that existed earlier, and looks for one that isn't among them.
  await expect(rows(page).first()).toBeVisible();
  await fillIn(page, '640');
  await sandbox.fail('paymentLinkCreate', { kind: 'lost' });
  await press(page, 'Create Payment Link');
  await expect(page.getByText('₹640.00')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Payment Link Created' })).toBeVisible();

  await page.goto('/app/paymentlinks/new');
  await expect(rows(page).first()).toContainText('₹640.00');
  // Puts the page's timers under the test's control, so that the long search further down can be
  // skipped through instead of waited for.
  await page.clock.install();
  await fillIn(page, '640');
  // The ₹640.00 link from the first half now heads the list and matches in amount, yet it was
  // known before this request and so doesn't count as its result.
  await sandbox.fail('paymentLinkCreate', { kind: 'network' });
  await press(page, 'Create Payment Link');
  await expect(page.getByText("We're still finding out")).toBeVisible();
  // The same can't be sent again until the end of the first is known; a corrected form can.
  await press(page, 'Create');
  await press(page, 'Create Payment Link');
  await expect(page.getByText("We're still finding out")).toBeVisible();
  await fillIn(page, '64');
  await press(page, 'Create Payment Link');
  await expect(page.getByRole('heading', { name: 'Payment Link Created' })).toBeVisible();
  await expect(page.getByText('₹64.00')).toBeVisible();
  // The lost 640, the unanswered 640 and the corrected 64 make three. The repeated press for 640
  // sent nothing.
  expect(await readCreations(sandbox)).toHaveLength(3);
  // Each round moves the clock on by five seconds and looks briefly for the notice. The short
  // timeout leaves room for many rounds, as the app's requests need real time between the jumps.
  await expect(async () => {
    await page.clock.fastForward(5000);
    await expect(page.getByText("Payment link of ₹640.00: There's no sign")).toBeVisible({
      timeout: 200,
    });
  }).toPass({ intervals: [50] });
});

// The answer arrives while the list covers the form. The user gets a notice there, and the success
// page takes the form's place beneath, where going back finds it.
test('a link that is made late replaces its form, not what was opened meanwhile', async ({
  page,
  sandbox,
}) => {
  await openForm(page);
  await fillIn(page, '85');
  // Must be set before the press, or the answer could arrive before the list is open.
  const answer = await sandbox.hold('paymentLinkCreate');
  await press(page, 'Create Payment Link');
  await page.keyboard.press('Escape');
  await press(page, 'View all');
  await expect(control(page, 'status-filter')).toBeVisible();
  await answer.release();
  // A locator is looked up anew at each use, so the same one serves to see the notice come and,
  // after going back, to see it gone.
  const news = page.getByText('Payment link of ₹85.00: done');
  await expect(news).toBeVisible();
  await expect(page.getByText('Payment Link Created')).toBeHidden();
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'Payment Link Created' })).toBeVisible();
  await expect(news).toBeHidden();
  await expect(page.getByText('₹85.00')).toBeVisible();
});

test('a refusal names its link to who reads another one, and stands on the form after that', async ({
  page,
  sandbox,
}) => {
  const reason = 'Your limit is reached';
  await openForm(page);
  await fillIn(page, '85');
  // The two work together: the request is going to be refused, but the refusal reaches the page
  // only on release, when another link's details are open.
  await sandbox.fail('paymentLinkCreate', { kind: 'refusal', message: reason });
  const answer = await sandbox.hold('paymentLinkCreate');
  await press(page, 'Create Payment Link');
  await page.keyboard.press('Escape');
  await rows(page).first().click();
  await expect(page.getByText('Link URL')).toBeVisible();
  await answer.release();
  const news = page.getByText(`Payment link of ₹85.00: not done. ${reason}`);
  await expect(news).toBeVisible();
  await page.goBack();
  // The exact match tells the plain reason on the form from the notice, whose longer text contains
  // the same words.
  await expect(page.getByText(reason, { exact: true })).toBeVisible();
  await expect(news).toBeHidden();
});

// Leaving is asked about twice: the first time the user stays and the form goes on working, the
// second time the user leaves.
test('the form asks before it goes, and offers the merchant’s own currency', async ({ page }) => {
  await openForm(page, demoSignIns.malaysianOwner);
  await expect(page.getByRole('button', { name: 'Currency, MYR (RM)' })).toBeVisible();
  await page.keyboard.press('Escape');
  await press(page, 'Stay');
  await press(page, 'Currency, MYR (RM)');
  await page.getByText('US Dollar').click();
  // Eleven digits before the point and two after it make 13, which is one too many. The next
  // amount has 12 and gets through to the sheet.
  await fillIn(page, '12345678901.00');
  await expect(page.getByText('Enter an amount less than 13 digits only')).toBeVisible();
  await fillIn(page, '1234567890.00');
  await expect(page.getByText('To send the link as SMS and Email via Ondrel')).toBeVisible();
  await page.keyboard.press('Escape');
  await press(page, 'Close');
  await press(page, 'Leave');
  await expect(homeTab(page)).toBeVisible();
});

// This account's form has no list of recent links, and here the form is left altogether, so the
// notice has to appear without it.
test('whoever leaves while the link is being made is told of it', async ({ page, sandbox }) => {
  await openForm(page, demoSignIns.sellerApp);
  await fillIn(page, '85');
  await expect(page.getByText('RECENT PAYMENT LINKS')).toBeHidden();
  const answer = await sandbox.hold('paymentLinkCreate');
  await press(page, 'Create Payment Link');
  await page.keyboard.press('Escape');
  await press(page, 'Close');
  await press(page, 'Leave');
  // The form must be gone before the answer is released, or the notice would not prove that it
  // reaches someone who has left.
  await expect(page.getByRole('button', { name: 'Close' })).toBeHidden();
  await answer.release();
  await expect(page.getByText('Payment link of ₹85.00: done')).toBeVisible();
});

test('the keyboard leaves the note that is typed to be seen', async ({ page }) => {
  await openForm(page);
  await page.getByRole('button', { name: 'Additional settings' }).click();
  await control(page, 'pl-create-add-note').click();
  const note = control(page, 'pl-create-note-description_0');
  await note.click();
  // A desktop browser has no on-screen keyboard, so its effect is imitated: the visual viewport
  // reports a height of 500, and the resize event makes listeners read it.
  await page.evaluate(() => {
    Object.defineProperty(visualViewport, 'height', { value: 500 });
    visualViewport?.dispatchEvent(new Event('resize'));
  });
  const create = page.getByRole('button', { name: 'Create', exact: true });
  // Gives the lower edge of an element, measured from the top of the viewport.
  const getBottom = async (element: typeof note) => {
    const { y = 0, height = 0 } = (await element.boundingBox()) ?? {};
    return y + height;
  };
  await expect.poll(() => getBottom(create)).toBeLessThan(500);
  // Read only after the button has settled above the keyboard, because this value is taken once
  // and not polled. The note has to end above the button, not merely above the keyboard.
  const { y: footerTop = 0 } = (await create.boundingBox()) ?? {};
  await expect.poll(() => getBottom(note)).toBeLessThan(footerTop);
});

test('a form waits beneath what is opened from it, and a new link begins empty', async ({
  page,
}) => {
  await openForm(page);
  // A lookup by role passes over hidden elements, so with two forms mounted this finds the one on
  // top. That is why it can stand for the new form first and the older one later.
  const amount = page.getByRole('textbox', { name: 'Amount', exact: true });
  await amount.fill('777');
  await press(page, 'View all');
  await control(page, 'create-pl-button-logs').click();
  await expect(amount).toHaveValue('');
  await press(page, 'Close');
  await press(page, 'Leave');
  await expect(control(page, 'status-filter')).toBeVisible();
  await page.goBack();
  // The older form kept its amount, which was given its two decimals after typing.
  await expect(amount).toHaveValue('777.00');
});

test('the latest links grow older while the form stays open', async ({ page, sandbox }) => {
  // Installed before the form opens, so that the page starts with this time and its timers can be
  // run by hand.
  await page.clock.install({ time: NOON });
  await sandbox.use('everyday', { startAt: NOON });
  await openForm(page);
  await expect(rows(page).first()).toContainText('20 minutes ago');
  // Ten minutes, with the timers due in them fired, which turns 20 minutes into 30 without a
  // reload.
  await page.clock.runFor('10:00');
  await expect(rows(page).first()).toContainText('30 minutes ago');
});

test('a form asks before a press on the app’s icon leads away, also from beneath', async ({
  page,
  sandbox,
}) => {
  await sandbox.device('quickAction', 'recentTransactions');
  let letGo = () => {};
  // Keeps the resolver outside the promise, so that the test itself decides when the request for
  // the quick action may go on.
  const isFilledIn = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  // Registered before the app is opened; the quick action would otherwise lead away before there
  // is a filled form to ask about.
  await page.route(/quickAction$/, async (route) => {
    await isFilledIn;
    await route.continue();
  });
  await openForm(page);
  await fillIn(page, '777');
  await page.keyboard.press('Escape');
  await press(page, 'View all');
  await expect(control(page, 'status-filter')).toBeVisible();
  // The list is on top by now, so the question must come from the form beneath it.
  letGo();
  await press(page, 'Leave');
  await expect(page.getByRole('tab', { name: 'Transactions', selected: true })).toBeVisible();
});

test('a copy is its link’s alone, and keeps what was changed in it', async ({ page, sandbox }) => {
  // Just after midnight the link in dollars is another customer's.
  await page.clock.install({ time: NOON });
  await sandbox.use('everyday', { startAt: NOON });
  await openForm(page);
  // Every form that was left open waits beneath.
  const amount = page.getByRole('textbox', { name: 'Amount', exact: true });
  // Opens a link from the recent ones and duplicates it, which puts another form above those
  // already open.
  const copy = async (link: string) => {
    await rows(page).filter({ hasText: link }).click();
    await press(page, 'Duplicate Link');
  };
  await amount.fill('777');
  await copy('$1,499.00');
  await expect(amount).toHaveValue('1499.00');
  await press(page, 'Create');
  await expect(page.getByLabel('Email')).toHaveValue('meera.nair@mail.example');
  await page.keyboard.press('Escape');

  // Made while the first copy is still open beneath, to show that neither its amount nor its
  // customer carries over.
  await copy('$120.00');
  await expect(amount).toHaveValue('120.00');
  await amount.fill('130');
  await rows(page).first().click();
  await expect(page.getByRole('button', { name: 'Duplicate Link' })).toBeVisible();
  await page.goBack();
  await expect(amount).toHaveValue('130.00');
  await press(page, 'Create');
  await press(page, 'Create And Send Payment Link');
  await expect(page.getByRole('heading', { name: 'Payment Link Sent' })).toBeVisible();
  const [creation] = await readCreations(sandbox);
  // The changed 130 is sent as 13000, not the 120 of the copied link. Email is off although the
  // first copy had an address, so that customer wasn't taken along.
  expect(creation?.variables).toMatchObject({
    amount: { value: 13000, currency: { code: 'USD' } },
    notifyBy: { sms: true, email: false },
  });
});

test('a shop without payment links gets no form for one', async ({ page }) => {
  // Signs in directly, because openForm waits for an amount field that this shop doesn't get.
  await signIn(page, demoSignIns.twoFactorOwner);
  await page.goto('/app/paymentlinks/new');
  await expect(control(page, 'payment-links-disabled')).toBeVisible();
  await expect(page.getByTestId('pl-create-amount-input')).toBeHidden();
});
