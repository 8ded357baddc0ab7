/*
 * Drives the activation forms in a browser, from sign-in to the news that follows "Submit",
 * against a sandbox that stands in for the server. The helpers fill in one tab after another and
 * leave off where the tests differ. Tests steer the sandbox by flags, failures and held answers,
 * and then compare what the page shows with the requests that came in. Flags and blocked routes
 * are set before sign-in, so that the app meets them from its first request.
 */
import type { Page } from '@playwright/test';
import { testId } from '#/shared/theme/testIds';
import { DOCUMENTS_TAB, readSaves } from '../../../../tests/activationSteps';
import { catchUp } from '../../../../tests/catchUp';
import { button, choose, field, fillIn, tab } from '../../../../tests/formSteps';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

/**
 * Waits for the "Business Overview" tab whatever tab the link names, because the tabs appear only
 * once the record and the sign-up details are known. Tests in which these don't load, or in which
 * a notice takes their place, can't use it and sign in themselves.
 */
async function openForms(
  page: Page,
  who: 'newOwner' | 'phoneOwner',
  linkedTab = 'businessOverview',
) {
  await signIn(page, demoSignIns[who]);
  await page.goto(`/app/activation?tab=${linkedTab}`);
  await expect(tab(page, 'Business Overview')).toBeVisible();
}

async function tellBusiness(page: Page, subCategory = 'Books') {
  await choose(page, 'Business Type', 'Proprietorship');
  await choose(page, 'Business Category', 'Ecommerce');
  await choose(page, 'Business Sub Category', subCategory);
  await fillIn(page, { 'Business Model': 'We sell what we make' });
}

const PERSON = {
  'Business Name': 'Rooftop Garden',
  'Authorized Signatory PAN': 'ABCPE1234F',
  'Authorized Signatory Name': 'Wasim Khan',
};

async function tellDetails(page: Page) {
  const place = { 'Building number, area, street': '7, Church Street', Pincode: '560038' };
  await fillIn(page, { ...PERSON, ...place });
  // Nobody types the city: it follows from the Pincode. Without this wait the click could come
  // before the address is complete.
  await expect(field(page, 'City')).toHaveValue('Bengaluru');
  await button(page, 'Save & Next').click();
}

/** The shorter of the two ways, up to the button that ends it. */
async function fillInByPhone(page: Page, pan: string, subCategory?: string) {
  // A link to a tab that isn't offered yet opens the first one.
  await openForms(page, 'phoneOwner', 'documentUpload');
  await tellBusiness(page, subCategory);
  await fillIn(page, { 'Contact Name': 'Wasim Khan' });
  await button(page, 'Save & Next').click();
  // The PAN comes after the spread so that it replaces the one in `PERSON`. It decides what the
  // submission leads to.
  await fillIn(page, { ...PERSON, 'Authorized Signatory PAN': pan });
}

/**
 * Gives the variables of the requests for one GraphQL field. Repeated attempts stay in the list,
 * so a test can count them or take the last.
 */
async function findRequests(sandbox: Sandbox, name: string) {
  const { requests } = await sandbox.received();
  return requests.filter((request) => request.field === name).map(({ variables }) => variables);
}

test('who signed up by phone gets to payments in two tabs, and finds the new link on Home', async ({
  page,
}) => {
  await fillInByPhone(page, 'ABCPE1234F');
  // The contact name was asked for in the first tab instead, so two tabs are enough here.
  await expect(tab(page, 'Contact Details')).toBeHidden();
  await expect(tab(page, 'Document Upload')).toBeHidden();
  await button(page, 'Submit').click();
  await expect(page.getByText('Account Activated')).toBeVisible();
  await button(page, 'Later').click();
  // The link is made from the business name: 'Rooftop Garden' gives 'rooftopgarden'.
  await expect(page.getByTestId(/ph-text-input-home$/)).toHaveText('rooftopgarden');

  // Payments didn't need the address, which the review does.
  await page.goto(DOCUMENTS_TAB);
  // The address was left empty on the way to payments, so this click leads back to the tab that
  // lacks it, with the focus in its first empty field.
  await button(page, 'Submit KYC').click();
  await expect(page.getByText(/^Please save your Business Details, Bank and/)).toBeVisible();
  await expect(tab(page, 'Business Details')).toHaveAttribute('aria-selected', 'true');
  await expect(field(page, 'Building number, area, street')).toBeFocused();
  await expect(page.getByText('Required')).toHaveCount(3);
});

test('who signed up by e-mail says how to be reached, gets to payments and on to the bank', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ feature_enable_payment_handle_v1: false });
  await openForms(page, 'newOwner', 'contactDetails');
  // The number has 8 digits, but the first "Submit" complains of the unsaved tabs instead. The
  // number's turn comes once these are saved.
  await fillIn(page, {
    'Contact Name': 'Kabir Das',
    'Contact Email': 'kabir@cycleworks.example',
    'Contact Number': '98765000',
  });
  await button(page, 'Submit').click();
  await expect(
    page.getByText('Please save your Business Details, Business Overview to continue'),
  ).toBeVisible();
  // Of the two tabs named in the message, the one that comes first in the forms is opened.
  await expect(tab(page, 'Business Overview')).toHaveAttribute('aria-selected', 'true');
  await tellBusiness(page);
  await button(page, 'Save & Next').click();
  await tellDetails(page);

  await button(page, 'Submit').click();
  await expect(page.getByText('Enter a 10 digit number only.')).toBeVisible();
  await fillIn(page, { 'Contact Number': '+91 98765 00099' });
  // Two attempts fail in different places: this one at the contact details, the next at the
  // merchant's record. The button has to be usable again after the first, and the third attempt
  // has to go through.
  await sandbox.fail('userContactDetailsUpdate', { kind: 'network' });
  await button(page, 'Submit').click();
  await expect(button(page, 'Submit')).toBeEnabled();
  const mayWrite = page.getByTestId(testId('whatsapp-checkbox'));
  // The box starts out ticked: this click clears it, and the one after the refusal ticks it again.
  await mayWrite.click();
  const refusal = { kind: 'refusal', message: 'Not today' } as const;
  await sandbox.fail('merchantActivationDetailsUpdate', refusal);
  await button(page, 'Submit').click();
  await expect(page.getByText('Not today')).toBeVisible();
  // That nothing was sent can be checked only after the page has caught up; before that the list
  // could be empty because a request is still on its way.
  await catchUp(page);
  expect(await findRequests(sandbox, 'notificationWhatsAppOptIn')).toEqual([]);
  await mayWrite.click();
  await button(page, 'Submit').click();

  const news = page.getByRole('dialog', { name: 'Congrats! You can start accepting payments' });
  await news.getByRole('button', { name: 'Complete KYC' }).click();
  await expect(tab(page, 'Bank and Company Details')).toHaveAttribute('aria-selected', 'true');
  // Exactly one over all the attempts, so the failed ones have left no consent behind.
  expect(await findRequests(sandbox, 'notificationWhatsAppOptIn')).toHaveLength(1);
  // '+91 98765 00099' goes out as '9876500099', without country code and spaces. Earlier attempts
  // are in the list too, hence the last one.
  expect((await findRequests(sandbox, 'userContactDetailsUpdate')).at(-1)).toEqual({
    name: 'Kabir Das',
    contact: { number: '9876500099' },
  });
  // Events may arrive late, so the list is polled. It has to hold each form once and in this
  // order; a form that reported itself again on a new render would show up as a repeat.
  const findLoadedForms = async () =>
    (await sandbox.received()).events
      .filter(
        ({ objectName, actionName }) => /Form$/.test(`${objectName}`) && actionName === 'Loaded',
      )
      .map(({ objectName }) => objectName);
  await expect.poll(findLoadedForms).toEqual(['L1 Form', 'L2 Form']);
});

// The PAN makes the difference in the first two rows and the sub-category in the third:
// 'ABCPE1234F' with 'Books' is activated at once in the first test.
for (const [pan, subCategory, outcome, wayOn] of [
  ['AAAPB1111B', 'Books', 'Business not supported', 'Contact support'],
  ['AAAPR1111R', 'Books', 'Few more details required', 'Complete KYC'],
  ['ABCPE1234F', 'Jewellery', 'Few more details required', 'Complete KYC'],
] as const) {
  // Playwright refuses two tests of the same title in a file, so PAN and sub-category are both
  // part of it.
  test(`PAN ${pan} selling ${subCategory}: "${outcome}"`, async ({ page }) => {
    await fillInByPhone(page, pan, subCategory);
    await button(page, 'Submit').click();
    const news = page.getByRole('dialog', { name: outcome });
    await expect(news.getByRole('button', { name: wayOn })).toBeVisible();
    // Going back from the news must end on Home, not in the forms that were just submitted.
    await page.goBack();
    await expect(news).toBeHidden();
    await expect(tab(page, 'Home')).toBeVisible();
  });
}

test('nobody leaves half-filled forms by mistake', async ({ page }) => {
  await openForms(page, 'newOwner');
  await fillIn(page, { 'Business Model': 'We mend bicycles' });
  await button(page, 'Back').click();
  await button(page, 'Continue Filling Details').click();
  await expect(field(page, 'Business Model')).toHaveValue('We mend bicycles');
  // The browser's way back has to ask the same question as the button in the header.
  await page.goBack();
  await button(page, 'Exit to home').click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a save that takes long takes nothing from the tab that is saved after it', async ({
  page,
  sandbox,
}) => {
  await openForms(page, 'newOwner');
  await tellBusiness(page);
  // With the first answer held back, the second save has to wait its turn: one save has arrived
  // until the release, two after it.
  const answer = await sandbox.hold('merchantActivationDetailsUpdate');
  await button(page, 'Save & Next').click();
  await tab(page, 'Business Details').click();
  await fillIn(page, PERSON);
  await button(page, 'Save & Next').click();
  await catchUp(page);
  expect(await readSaves(sandbox)).toHaveLength(1);
  await answer.release();
  await expect(button(page, 'Save & Next')).toBeEnabled();
  // The late answer brings a record without this name, which must not overwrite what was typed
  // meanwhile.
  await expect(field(page, 'Business Name')).toHaveValue(PERSON['Business Name']);
  expect(await readSaves(sandbox)).toHaveLength(2);
});

test('who leaves right after "Submit" has submitted, and hears of it', async ({
  page,
  sandbox,
}) => {
  await openForms(page, 'newOwner');
  await tellBusiness(page);
  await button(page, 'Save & Next').click();
  await tellDetails(page);
  await fillIn(page, {
    'Contact Name': 'Kabir Das',
    'Contact Email': 'kabir@cycleworks.example',
    'Contact Number': '9876500099',
  });
  // Holding the contact details stops the submission halfway. The rest of it, up to the save with
  // 'L1_COMPLETED', then has to happen after the forms are gone.
  const answer = await sandbox.hold('userContactDetailsUpdate');
  await button(page, 'Submit').click();
  await button(page, 'Back').click();
  await button(page, 'Exit to home').click();
  await expect(tab(page, 'Home')).toBeVisible();
  await answer.release();
  await expect(page.getByText('Account Details: done')).toBeVisible();
  expect((await readSaves(sandbox)).at(-1)).toMatchObject({
    activationFormMilestone: 'L1_COMPLETED',
  });
});

test('what did not load is asked for again', async ({ page }) => {
  let isDown = true;
  // Only requests whose body mentions 'signupCampaign' are cut off, so the record still loads and
  // the forms lack just the sign-up details. `isDown` is read at each request, so clearing it is
  // enough to let the retry through.
  await page.route(/graphql/, (route) =>
    isDown && route.request().postData()?.includes('signupCampaign')
      ? route.abort()
      : route.fallback(),
  );
  await signIn(page, demoSignIns.newOwner);
  await page.goto('/app/activation?tab=contactDetails');
  await expect(button(page, 'Retry')).toBeVisible();
  isDown = false;
  await button(page, 'Retry').click();
  await expect(field(page, 'Contact Email')).toBeVisible();
});

test('while nobody is taken in, there is only the way to the waiting list', async ({
  page,
  sandbox,
}) => {
  await sandbox.remoteConfig({ feature_enable_signup: false });
  await signIn(page, demoSignIns.newOwner);
  await page.goto('/app/activation?tab=businessOverview');
  const notice = page.getByRole('dialog', { name: 'We are under scheduled maintenance' });
  await notice.getByRole('button', { name: 'Exit to Home' }).click();
  await expect(tab(page, 'Home')).toBeVisible();
});

test('a coupon says what it is worth, and can be taken back', async ({ page }) => {
  await openForms(page, 'newOwner', 'contactDetails');
  await button(page, 'Got a Coupon Code?').click();
  const code = field(page, 'Coupon Code');
  await code.fill('NOTHING');
  await button(page, 'Apply Code').click();
  await expect(page.getByText('This coupon is not valid.')).toBeVisible();
  // Small letters and surrounding spaces must not make a valid code fail.
  await code.fill(' welcome2000 ');
  await button(page, 'Apply Code').click();
  // The pattern leaves out what varies, such as the end of the offer.
  await expect(
    page.getByText(/^Transactions worth amount ₹ 2000 .* free of charge till/),
  ).toBeVisible();
  await expect(code).toBeDisabled();
  await button(page, 'Remove Code').click();
  await expect(code).toHaveValue('');
});
