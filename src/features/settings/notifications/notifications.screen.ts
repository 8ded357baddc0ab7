/*
 * Drives both versions of the notification settings in a browser against the sandbox, which can be
 * told to refuse, lose or hold an answer. Each test signs in, opens a version by its own way and
 * acts through the shared locators. Covered are saving, failing, leaving before the answer, what
 * each role sees, retries, calling codes and analytics.
 */
import type { Page } from '@playwright/test';
import type { DemoName } from '../../../../sandbox/demoSignIns';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const id = (name: string) => `com.kestrane.payments.app:id/${name}`;
const emails = (page: Page) => page.getByTestId(id('email-input'));
const save = (page: Page) => page.getByTestId(id('proceed-button')).click();
const smsSwitch = (page: Page) => page.getByTestId(id('sms-notification-switch'));
const whatsAppSwitch = (page: Page) => page.getByTestId(id('whatsapp-notification-switch'));

/**
 * Waits until the screen is gone, so that the next step can't still meet the old one.
 */
async function leave(page: Page) {
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByTestId(id('notification-settings-header'))).toBeHidden();
}

/** Both versions, each by the way that leads to it. */
const versions = {
  first: async (page: Page) => {
    await page.goto('/app/settings');
    await page.getByRole('button', { name: 'Notification settings' }).click();
  },
  second: async (page: Page) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Search' }).click();
    await page.getByTestId(id('search-input')).fill('sms notification');
    await page.getByTestId(id('quick-action-btn')).filter({ hasText: 'SMS notification' }).click();
  },
};

/**
 * Brings the hook's events and those of trackButton into one shape: action, screen, new value,
 * status. The new value is newValue in the former and toggleStatus in the latter; what an event
 * lacks is undefined.
 */
const readNotificationEvents = async (sandbox: Sandbox, objectName: RegExp) =>
  (await sandbox.received()).events
    .filter((event) => objectName.test(event.objectName ?? ''))
    .map(({ actionName, screen, properties }) => [
      actionName,
      screen,
      properties?.newValue ?? properties?.toggleStatus,
      properties?.status,
    ]);

for (const [version, open] of Object.entries(versions)) {
  test(`${version} version: the list of recipients is replaced as a whole`, async ({
    page,
    sandbox,
  }) => {
    await signIn(page);
    await open(page);
    await expect(emails(page)).toHaveValue('asha@lotusandloom.example');

    // Blank text gets its own message, and typing clears it before the next save judges the text
    // again. The semicolon makes the second text one invalid address.
    await emails(page).fill('  ');
    await save(page);
    await expect(page.getByText('Email is required')).toBeVisible();
    await emails(page).fill('till@lotusandloom.example; books@lotusandloom.example');
    await expect(page.getByText('Email is required')).toBeHidden();
    await save(page);
    await expect(page.getByText('Please enter valid email')).toBeVisible();

    const recipients = 'till@lotusandloom.example, books@lotusandloom.example';
    await emails(page).fill(` ${recipients} `);
    // Breaks a single answer: the same save goes through when pressed again. The user reads the
    // fixed text, not the server's message.
    await sandbox.fail('notificationEmailUpdate', { kind: 'refusal', message: 'Quota 7 exceeded' });
    await save(page);
    await expect(page.getByText('Failed to update emails')).toBeVisible();
    await save(page);
    await expect(page.getByText('Emails Updated')).toBeVisible();
    await leave(page);
    await open(page);
    await expect(emails(page)).toHaveValue(recipients);

    await emails(page).fill('books@lotusandloom.example');
    await save(page);
    await expect(page.getByText('Emails Updated')).toBeVisible();
    await page.reload();
    await open(page);
    await expect(emails(page)).toHaveValue('books@lotusandloom.example');
  });

  test(`${version} version: a switch moves at once, and back if the server doesn’t follow`, async ({
    page,
    sandbox,
  }) => {
    await signIn(page);
    await open(page);
    await expect(smsSwitch(page)).toBeChecked();
    await expect(whatsAppSwitch(page)).not.toBeChecked();

    // A refusal and a GraphQL error give the switch's own failure text; without an answer the
    // outcome is unknown and its message is shown instead. In each case the switch returns to on,
    // where it started.
    for (const [kind, news] of [
      ['refusal', 'Failed to save SMS preference'],
      ['graphql', 'Failed to save SMS preference'],
      ['network', 'We got no answer'],
    ] as const) {
      await sandbox.fail('smsNotificationToggle', { kind });
      await smsSwitch(page).click();
      await expect(page.getByText(news)).toBeVisible();
      await expect(smsSwitch(page)).toBeChecked();
    }

    // Holding the answer makes the time between press and reply visible: the switch is already off
    // and locked, while the WhatsApp switch, with a request of its own, can still be saved.
    const answer = await sandbox.hold('smsNotificationToggle');
    await smsSwitch(page).click();
    await expect(smsSwitch(page)).not.toBeChecked();
    await expect(smsSwitch(page)).toBeDisabled();
    await whatsAppSwitch(page).click();
    await expect(page.getByText('Your whatsapp preference was saved')).toBeVisible();
    await answer.release();
    await expect(page.getByText('Your SMS preference was saved')).toBeVisible();
    // Now off is what is saved, so a refused press has to end at off, not at the on with which the
    // test began.
    await sandbox.fail('smsNotificationToggle', { kind: 'refusal' });
    await smsSwitch(page).click();
    await expect(page.getByText('Failed to save SMS preference')).toBeVisible();
    await expect(smsSwitch(page)).not.toBeChecked();

    await leave(page);
    await open(page);
    await expect(whatsAppSwitch(page)).toBeChecked();
    await expect(smsSwitch(page)).not.toBeChecked();
  });
}

// The change is made but its answer gets lost; the hooks read the value back, find what was sent
// and report success. The e-mail step sends the untouched list.
test('what was saved without an answer counts as saved', async ({ page, sandbox }) => {
  await signIn(page);
  await versions.second(page);
  for (const [mutation, change, news] of [
    ['smsNotificationToggle', () => smsSwitch(page).click(), 'Your SMS preference was saved'],
    [
      'whatsappNotificationToggle',
      () => whatsAppSwitch(page).click(),
      'Your whatsapp preference was saved',
    ],
    ['notificationEmailUpdate', () => save(page), 'Emails Updated'],
  ] as const) {
    await sandbox.fail(mutation, { kind: 'lost' });
    await change();
    await expect(page.getByText(news)).toBeVisible();
  }
  await expect(smsSwitch(page)).not.toBeChecked();
  await expect(whatsAppSwitch(page)).toBeChecked();
});

test('a failure that comes after the merchant has left is told', async ({ page, sandbox }) => {
  await signIn(page);
  await versions.second(page);
  // The answer is held first and refused on release, so the screen is already closed when the
  // failure comes. The news then names its subject and gives the server's message, unlike the
  // card's fixed text.
  const answer = await sandbox.hold('notificationEmailUpdate');
  await sandbox.fail('notificationEmailUpdate', { kind: 'refusal', message: 'Not now' });
  await save(page);
  await leave(page);
  await answer.release();
  await expect(page.getByText('Email Notifications: not done. Not now')).toBeVisible();
});

test('who comes back before the server has answered sees what it has saved', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await versions.second(page);
  const answers = [
    await sandbox.hold('notificationEmailUpdate'),
    await sandbox.hold('smsNotificationToggle'),
  ];
  await emails(page).fill('till@lotusandloom.example');
  await save(page);
  await smsSwitch(page).click();
  await leave(page);
  // Opens the screen inside the running app. versions.second begins with goto, which would load
  // the page anew and drop the requests still on their way.
  await page.getByTestId(id('quick-action-btn')).filter({ hasText: 'SMS notification' }).click();
  // The old values show until the answers are released; then onEnd reads them again, and the open
  // screen follows without a reload.
  await expect(emails(page)).toHaveValue('asha@lotusandloom.example');
  await expect(smsSwitch(page)).toBeChecked();
  for (const answer of answers) await answer.release();
  await expect(emails(page)).toHaveValue('till@lotusandloom.example');
  await expect(smsSwitch(page)).not.toBeChecked();
});

test('an answer without the merchant is no empty list', async ({ page }) => {
  await signIn(page);
  // Only requests that mention transactionReportEmail get the empty merchant. Others, such as the
  // phone query with the same operation name, go on as usual.
  await page.route('**/graphql', async (route) => {
    const isAsked = route.request().postData()?.includes('transactionReportEmail');
    if (!isAsked) return route.fallback();
    await route.fulfill({ json: { data: { merchantById: null } } });
  });
  await versions.second(page);
  await expect(page.getByText('We were unable to fetch the email')).toBeVisible();
  await expect(emails(page)).toBeHidden();
});

/**
 * Lists the full set of controls for a person and version; the count below also catches one too
 * many.
 */
const cards: [DemoName, keyof typeof versions, string[]][] = [
  ['underReview', 'first', ['email-input', 'sms-notification-switch']],
  ['underReview', 'second', ['email-input', 'sms-notification-switch']],
  ['admin', 'first', ['sms-notification-switch', 'whatsapp-notification-switch']],
  ['admin', 'second', ['sms-notification-switch', 'whatsapp-notification-switch']],
  ['manager', 'first', ['sms-notification-switch']],
  ['support', 'second', ['sms-notification-switch']],
  // Where there is no phone number, there is nothing to switch.
  ['newOwner', 'second', ['email-input']],
];

for (const [who, version, controls] of cards) {
  test(`${version} version: what is there for ${who}`, async ({ page, sandbox }) => {
    await signIn(page, demoSignIns[who]);
    await versions[version](page);
    for (const control of controls) await expect(page.getByTestId(id(control))).toBeVisible();
    const all = page.getByTestId(/(email-input|-notification-switch)$/);
    await expect(all).toHaveCount(controls.length);
    // Among these people only the admin's screen asks for the WhatsApp status: for the others the
    // query is spared, not just the card hidden.
    const asked = (await sandbox.received()).requests.map(({ field }) => field);
    expect(asked.includes('whatsappNotificationStatus')).toBe(who === 'admin');
  });
}

test('without a phone of their own, people have no WhatsApp messages to switch', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.noPhone);
  await versions.second(page);
  await expect(smsSwitch(page)).toBeVisible();
  // Waits until the status has been asked for, so the switch is missing for want of a number, not
  // because its hook didn't run.
  await expect
    .poll(async () => (await sandbox.received()).requests.map(({ field }) => field))
    .toContain('whatsappNotificationStatus');
  await expect(whatsAppSwitch(page)).toBeHidden();
});

for (const [version, open] of Object.entries(versions)) {
  test(`${version} version: what didn’t load is asked for again, card by card`, async ({
    page,
    sandbox,
  }) => {
    await signIn(page);
    for (const [query, kind, control] of [
      ['smsNotificationStatus', 'SMS', smsSwitch(page)],
      ['whatsappNotificationStatus', 'whatsapp', whatsAppSwitch(page)],
    ] as const) {
      // Breaks one query once: that card alone offers Retry, and the second request succeeds. With
      // two Retry buttons the click would fail, since Playwright insists on a single match.
      await sandbox.fail(query, { kind: 'graphql' });
      await open(page);
      const failure = page.getByText(`unable to fetch the ${kind} notification status`);
      await expect(failure).toBeVisible();
      await expect(emails(page)).toBeVisible();
      await expect(control).toBeHidden();
      await page.getByRole('button', { name: 'Retry' }).click();
      await expect(control).toBeVisible();
      await expect(failure).toBeHidden();
    }
  });
}

test('a number stands behind the code of its own country', async ({ page }) => {
  await signIn(page, demoSignIns.malaysianOwner);
  await versions.first(page);
  // Two cards show a number, SMS and WhatsApp. Playwright folds white space when it matches text,
  // so the plain spaces here meet the no-break ones in SwitchCard.
  await expect(page.getByText('+60 - 1123450005')).toHaveCount(2);
  await versions.second(page);
  await expect(page.getByText('On +60-1123450005')).toHaveCount(2);
});

test('the second version counts each press once more, under its own name', async ({
  page,
  sandbox,
}) => {
  await signIn(page);
  await versions.second(page);
  await smsSwitch(page).click();
  await expect(page.getByText('Your SMS preference was saved')).toBeVisible();
  // The pattern takes in the names used by the hook and by the second version. 'Result' still says
  // 'Disable' though the switch has moved: it reports the change as it was at the press.
  await expect
    .poll(() => readNotificationEvents(sandbox, /^SMS Notification/))
    .toEqual([
      ['Toggled', 'Notification Settings V2', 'Disable', undefined],
      ['Toggled', 'Notification Settings V2', 'disabled', undefined],
      ['Result', 'Notification Settings', 'Disable', 'success'],
    ]);
});
