/*
 * Plays a merchant's use of the app on a simulated phone: a test opens the app, presses and types
 * by the texts on screen, then checks what is shown, shared, saved or reported. Most journeys go
 * through signIn, which leaves the tour and hands over to logIn, and so begin signed in.
 * `phone.control` prepares failures, scenarios and remote settings, and also reads back what was
 * received. What is prepared for the start has to be set before `phone.open`. `inject('os')`
 * chooses where iPhone and Android differ.
 */
import path from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { describe, expect, inject, vi } from 'vitest';
import { type DemoSignIn, demoSignIns } from '../../sandbox/demoSignIns';
import { sandboxAddress } from '../../scripts/sandboxSettings.mjs';
import { testId } from '../../src/shared/theme/testIds';
import { type Phone, test } from './phoneTest';

/**
 * The page names the merchant whose session loads it, so its text tells whether a session is open
 * and whose it is.
 */
const DASHBOARD_PAGE = `${sandboxAddress}/dashboard/app/settings`;

type Received = { requests: { variables: { offset?: number } }[] };

/**
 * Expects the login form on screen, which is why signInAgain calls it directly. It ends once
 * 'Transactions' shows, so callers may go on from a signed-in app.
 */
async function logIn(phone: Phone, { email, password }: DemoSignIn = demoSignIns.owner) {
  await phone.type('Mobile number or email ID', email);
  await phone.press('Next');
  await phone.type('Password', password);
  await phone.press('Login');
  await phone.see('Transactions');
}

/** As on a new phone, where the app begins with its tour. */
async function signIn(phone: Phone, user?: DemoSignIn) {
  // This 'Login' belongs to the tour and opens the form; logIn presses its own at the end. Without
  // a `user`, logIn's default applies, the owner.
  await phone.press('Login');
  await logIn(phone, user);
}

async function openPayments(phone: Phone) {
  await phone.press('Transactions');
  await phone.press('Explore payment products');
  await phone.see('Authorized');
}

// One expectation serves both phones: on iOS the right side is true, so the button must be
// disabled; on Android it is false, so the button must work.
test('only a build with a client id of Google’s offers to sign in there', async ({ phone }) => {
  phone.open();
  await phone.press('Login');
  // The iPhone's build has none.
  expect(await phone.isDisabled('Login With Google')).toBe(inject('os') === 'ios');
});

/**
 * Hides the DOM's global `Event` within this module. `properties` stays a bare object, as its keys
 * differ from event to event.
 */
type Event = { objectName: string; actionName: string; screen: string; properties: object };

/** The first of its kind that the app has told the company of. */
const waitForEvent = (phone: Phone, objectName: string, actionName: string) =>
  vi.waitFor(async () => {
    // Events may arrive some time after the press that causes them, so the list is fetched anew on
    // each try.
    const { events } = await phone.control<{ events: Event[] }>('received');
    const event = events.find(
      (each) => each.objectName === objectName && each.actionName === actionName,
    );
    // Throwing makes `vi.waitFor` try again; after ten seconds this message is what the failed
    // test shows.
    if (!event) throw new Error(`Nothing was told of ${objectName} ${actionName}.`);
    return event;
  }, 10_000);

test('a merchant signs in, opens a payment and signs out', async ({ phone }) => {
  phone.open();
  await signIn(phone);
  await openPayments(phone);
  await phone.press('Authorized');
  await phone.see('Capture Now');
  await phone.press('Go back');
  await phone.press('Home');
  await phone.press('Settings');
  await phone.press('Sign out');
  await phone.press('Yes, Continue');
  await phone.see('Login to Kestrane');
});

// Asha's sign-out can't reach the server, and Mohan signs in on the same phone. Once the line is
// back, the overdue sign-out has to end her session and leave his.
test('a late sign-out closes the session that it is about, and no other', async ({ phone }) => {
  phone.open();
  await signIn(phone);
  // Taken before the sign-out, because the function goes on opening pages with the session of this
  // moment, whoever uses the app later.
  const openAsAsha = phone.takeSession();
  phone.line.breaksAt = 'userLogout';
  await phone.press('Settings');
  await phone.press('Sign out');
  await phone.press('Yes, Continue');
  // An app that had to start afresh begins with the tour.
  await signIn(phone, demoSignIns.ownerOfTwo);
  const openAsMohan = phone.takeSession();
  // Shows that the sign-out didn't arrive; otherwise the check after the line's return would prove
  // nothing.
  expect(await openAsAsha(DASHBOARD_PAGE)).toContain('Signed in as Asha');

  phone.line.breaksAt = undefined;
  phone.open();
  await vi.waitFor(async () => expect(await openAsAsha(DASHBOARD_PAGE)).not.toContain('Asha'));
  expect(await openAsMohan(DASHBOARD_PAGE)).toContain('Signed in as Mohan');
  // The reopened app has to hold Mohan's session still: Settings opens without a login, and a
  // session taken now is his.
  await phone.press('Settings');
  await phone.see('Sign out');
  expect(await phone.takeSession()(DASHBOARD_PAGE)).toContain('Signed in as Mohan');
});

/** The server forgets the session, and the app starts afresh. */
async function signInAgain(phone: Phone) {
  // Home asks for the same payments, and one answer would serve both.
  await phone.see('View All');
  // The next request for payments is refused, and opening Transactions makes it. The app then
  // shows the login form without the tour.
  await phone.control('failures', { field: 'payments', kind: 'unauthorised' });
  await phone.press('Transactions');
  await logIn(phone);
  await phone.see('View All');
  await phone.press('Settings');
  await phone.see('Sign out');
}

test('a link is followed once, even if the app restarts, and web pages know the session', async ({
  phone,
}) => {
  // The page's address is itself a query value, so it is encoded: its end,
  // `/dashboard/app/settings`, becomes `%2Fdashboard%2Fapp%2Fsettings`. The third slash leaves the
  // link's host empty and makes `/webview` its path.
  const link = { url: `tolvane:///webview?url=${encodeURIComponent(DASHBOARD_PAGE)}` };
  phone.open(link);
  await signIn(phone);
  expect(await phone.readWebPage()).toContain('Signed in as Asha');
  expect(await phone.readWebPageAgain()).toContain('Signed in as Asha');
  expect(phone.keptByPages.size).toBe(0);

  await phone.press('Close');
  await signInAgain(phone);
  expect(phone.hasWebPage()).toBe(false);

  // Opening the same link anew is a new wish of the user, so it is followed again, unlike after
  // the restart above.
  phone.open(link);
  expect(await phone.readWebPage()).toContain('Signed in as Asha');
});

test('a quick action is followed once, even if the app restarts', async ({ phone }) => {
  phone.open({ quickAction: 'createQrCode' });
  await signIn(phone);
  await phone.see('Choose your QR code type');
  await signInAgain(phone);
  expect(phone.readTexts()).not.toContain('Choose your QR code type');
});

test.skipIf(inject('os') === 'android')('a swipe back counts as Back', async ({ phone }) => {
  phone.open();
  await signIn(phone);
  await phone.press('Settings');
  await phone.see('Sign out');
  await phone.swipeBack();
  // The event names the screen that was left, not the one that the swipe leads to.
  const { screen } = await waitForEvent(phone, 'Back', 'Clicked');
  expect(screen).toBe('Settings');
});

test('a long list draws only the rows around the screen', async ({ phone }) => {
  await phone.control('scenario', { scenario: 'manyPayments' });
  phone.open({ url: 'tolvane:///app/paymentlinks' });
  await signIn(phone);
  const list = testId('payment-links-scroll-list');
  // Flinging to the end makes the list ask for more. A newest request without an offset fails the
  // comparison too, and is simply tried again.
  await vi.waitFor(async () => {
    await phone.fling(list, 1);
    const { requests } = await phone.control<Received>('received');
    expect(requests.at(-1)?.variables.offset).toBeGreaterThan(200);
  }, 20_000);
  // An offset above 200 means that over 200 rows came before it. Fewer than 100 drawn in the
  // middle of them shows that distant rows are dropped.
  for (const part of [0.5, 0.4]) {
    await phone.fling(list, part);
    // The list draws a few rows at a time.
    await pause(500);
    expect(phone.count(/payment-links-item-/)).toBeLessThan(100);
  }
});

test('a payment link is made', async ({ phone }) => {
  phone.open({ url: 'tolvane:///app/paymentlinks/new' });
  await signIn(phone);
  await phone.type('Amount', '1250');
  await phone.type('Payment Link for?', 'Handloom stole');
  await phone.press('Create');
  await phone.press('Create Payment Link');
  await phone.see('Payment Link Created');
});

test('a refund is confirmed', async ({ phone }) => {
  phone.open();
  await signIn(phone);
  await openPayments(phone);
  await phone.press('Captured');
  await phone.press('Issue Refund');
  await phone.press('Issue Full Refund');
  await phone.press('Yes, Issue Refund');
  await phone.see('Refund Initiated Successfully');
  await phone.press('Done');
  await phone.see('CUSTOMER DETAILS');
});

test('a link is shared from its details', async ({ phone }) => {
  phone.open({ url: 'tolvane:///app/paymentlinks' });
  await signIn(phone);
  await phone.press('Created');
  await phone.press('Share Link');
  await phone.press('Share Via Other Apps');
  // Comparing with a list of one also fails if the same text is shared twice.
  await vi.waitFor(() => expect(phone.person.shared).toEqual([expect.stringContaining('http')]));
  await phone.see('Link URL');
});

test.skipIf(inject('os') === 'android')(
  'whoever leaves a share sheet has shared nothing',
  async ({ phone }) => {
    phone.person.isSharing = false;
    phone.open();
    await signIn(phone);
    phone.open({ kitPage: 'PaymentHandles' });
    await phone.press('A handle');
    await phone.press('Share Now');
    // Leaving the sheet is told as a 'failure', though nothing went wrong.
    const { properties } = await waitForEvent(phone, 'Optional Amount Share', 'Result');
    expect(properties).toMatchObject({ result: 'failure' });
  },
);

test('a document is chosen from the disk, then one from the gallery', async ({ phone }) => {
  phone.open();
  await signIn(phone);
  phone.open({ kitPage: 'Files' });
  phone.files.set('file:///downloads/cheque.pdf', Buffer.from('A cancelled cheque'));
  await phone.press('Upload cheque');
  await phone.press('Upload File');
  await phone.see(/^Uploaded: file_/);
  await phone.press('Upload GSTIN certificate');
  await phone.press('Choose from Gallery');
  await phone.see('Held: shop.jpg, image/jpeg');
});

test.skipIf(inject('os') === 'ios')(
  'a photo isn’t lost if the phone closes the app behind the camera',
  async ({ phone }) => {
    phone.open({ kitPage: 'Files' });
    phone.camera.closesApp = true;
    await phone.press('Upload GSTIN certificate');
    await phone.press('Open Camera');
    // The photo has to be left behind first, or the next press would meet an app that is still
    // about to close.
    await vi.waitFor(() => expect(phone.camera.lostPhoto).toBeDefined(), 10_000);
    await phone.press('Upload GSTIN certificate');
    await phone.press('Open Camera');
    await phone.see('Held: photo.jpg, image/jpeg');
  },
);

test('a notice stands above an open sheet', async ({ phone }) => {
  phone.open({ kitPage: 'Snackbars' });
  await phone.press('Open a sheet');
  await phone.press('Send');
  await phone.see("That didn't work");
});

test('large text leaves only the icon of the help button', async ({ phone }) => {
  await phone.control('remote-config', { feature_enable_help_widget: true });
  phone.open({ kitPage: 'HelpButton', fontScale: 1.5 });
  // `see` finds the button by its name, while `readTexts` lacks the word: the name remains
  // although it is no longer drawn.
  await phone.see('Help');
  expect(phone.readTexts()).not.toContain('Help');
});

/**
 * Matches a file listed as `name: content`: a header, one row and a final newline. The secret may
 * be anything without blanks, and a second row fails.
 */
const KEY_FILE = /^kestrane-API-keys\.csv: key_id,key_secret\nkst_live_\w+,\S+\n$/;

/** The person chooses the place, and the app keeps nothing. */
async function saveKeyOnIphone(phone: Phone) {
  phone.person.isSharing = false;
  await phone.press('Download Key Details');
  // The first sheet has to be left before the person changes their mind, or that sheet might be
  // shared as well.
  await vi.waitFor(() => expect(phone.person.sheetsLeft).toBe(1), 10_000);
  phone.person.isSharing = true;
  await phone.press('Download Key Details');
  await phone.see('API Key Details Downloaded Successfully.');
  expect(phone.person.shared).toEqual([expect.stringMatching(KEY_FILE)]);
  expect([...phone.files]).toEqual([]);
  // Whoever leaves the sheet has neither saved the file nor failed to.
  const { properties } = await waitForEvent(phone, 'Download API Key CTA', 'Request');
  // waitForEvent returns the earliest match, so a failure told of the abandoned sheet would show
  // up here.
  expect(properties).toMatchObject({ status: 'success' });
}

/** The file of a former installation can't be written, and keeps its name. */
async function saveKeyOnAndroid(phone: Phone) {
  const listFiles = () =>
    [...phone.files].map(([uri, content]) => `${path.basename(uri)}: ${content}`);
  await phone.press('Download Key Details');
  await phone.see('API Key Details Downloaded Successfully.');
  expect(listFiles()).toEqual([expect.stringMatching(KEY_FILE)]);
  phone.disownFiles();
  await phone.press('Download Key Details');
  const copy = /^kestrane-API-keys \(1\)\.csv: key_id/;
  // Until the copy exists, the second entry is undefined and the match is retried. The message
  // wouldn't do, as that of the first download may still stand.
  await vi.waitFor(() => expect(listFiles()[1]).toMatch(copy), 10_000);
}

test('an API key is made, and its secret becomes a file', async ({ phone }) => {
  phone.open();
  await signIn(phone, demoSignIns.justActivated);
  await phone.press('Products');
  await phone.press('Payment gateway');
  await phone.press('Next');
  await phone.press('Generate API key');
  await phone.type('Enter website link', 'lanterns.example');
  await phone.press('Add Online Store');
  await phone.press('Got It');
  // The guide beneath has a row of the same name as the button that comes with the website.
  await phone.see('http://lanterns.example');
  await phone.press('Generate API Key');
  if (inject('os') === 'ios') await saveKeyOnIphone(phone);
  else await saveKeyOnAndroid(phone);
  await phone.press('Close');
  await phone.press('Yes, Saved');
  await phone.see('NEW API');
});

test('a form says what is missing, and takes what is chosen', async ({ phone }) => {
  phone.open({ kitPage: 'Forms' });
  // 'Lo' has 2 characters where 4 are needed, so 'Save' brings up the message.
  await phone.type('Shop name', 'Lo');
  await phone.press('Save');
  await phone.see('Enter a name of at least 4 characters');
  await phone.press('State');
  await phone.press('Kerala');
  await phone.see('State, Kerala');
});

test('an uninstalled app is known by the token of who tells of it', async ({ phone }) => {
  phone.open();
  // These are the tokens that device.ts answers with: Apple's from `getAPNSToken`, Firebase's from
  // `getToken`. As they differ, a mix-up shows.
  const token = inject('os') === 'ios' ? '0a1b2c' : 'token-of-firebase';
  await vi.waitFor(() => expect(phone.uninstallTokens).toEqual([token]), 10_000);
});

test('a newer build is taken while the app is in use', async ({ phone }) => {
  await phone.control('remote-config', { feature_enable_inapp_update: true });
  phone.open();
  await signIn(phone);
  await phone.press('Download');
  const isIphone = inject('os') === 'ios';
  // On Android the app fetches the build itself and then waits for 'Install now'; on an iPhone its
  // part ends when the update is dismissed.
  await waitForEvent(phone, 'InApp Update', isIphone ? 'Dismissed' : 'Downloaded');
  // The installed build finds the next one.
  if (!isIphone) await phone.press('Install now');
  await phone.see('Download');
});

describe('without the company’s Firebase files', () => {
  // Holds within this `describe` alone.
  test.override({ hasFirebase: false });

  test('the app works, and reports it once', async ({ phone }) => {
    phone.open();
    await signIn(phone);
    await openPayments(phone);
    // A list of one fails if signing in or opening payments reports the lack again.
    expect(phone.reports).toEqual([expect.stringContaining('This build has no Firebase files')]);
  });
});
