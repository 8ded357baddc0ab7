/*
 * Drives the guided onboarding in a browser against a sandbox that records requests and can fail
 * or hold them. A test signs in as a new owner, fills in pages through the small helpers below,
 * and checks both what is on show and what was sent. All pages stay mounted in the app, but role
 * queries pass over hidden elements, so a locator such as `pin` finds the fields of the page on
 * show. Most locators must match exactly one element, which is why `first()` and `last()` appear
 * once a second address is open.
 */
import type { Page } from '@playwright/test';
import { catchUp } from '../../../../tests/catchUp';
import { demoSignIns, expect, type Sandbox, signIn, test } from '../../../../tests/screenTest';

const GUIDE = '/?guided-onboarding';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const overview = (page: Page) => heading(page, 'Set up your account');
const address = (page: Page) => heading(page, 'Add business address');
const name = (page: Page) => page.getByRole('textbox', { name: 'Your company/brand name' });
const pin = (page: Page) => page.getByRole('textbox', { name: 'Pincode' });

/** The pages of which there are more than these two are known by how far the bar has come. */
const expectPage = (page: Page, number: number) =>
  expect(page.getByRole('progressbar')).toHaveAttribute(
    'aria-valuenow',
    String(Math.round((100 * number) / 6)),
  );

/**
 * A picker's button is named after its field alone only while nothing is chosen. Afterwards the
 * choice is part of the name, as in 'Business Sub Category, Books', and `press` matches exactly,
 * so a later change has to pass the longer name. Several choices are pressed in turn within one
 * sheet.
 */
async function choose(page: Page, field: string, ...choices: string[]) {
  await press(page, field);
  for (const choice of choices) await press(page, choice);
}

async function fillOverview(page: Page) {
  await name(page).fill('Cycle Works');
  await choose(page, 'Business Type', 'Proprietorship');
  await choose(page, 'Business Category', 'Shops');
  await choose(page, 'Business Sub Category', 'Ecommerce', 'Books');
}

/**
 * Works only while one address is open, as its locators would otherwise match twice. The city is
 * never typed: waiting for it shows that the lookup of the PIN code has answered.
 */
async function fillAddress(page: Page) {
  await page.getByRole('textbox', { name: 'Building number' }).fill('4 Hill Road');
  await pin(page).fill('400053');
  await expect(page.getByRole('textbox', { name: 'City' })).toHaveValue('Mumbai');
}

async function getSaves(sandbox: Sandbox) {
  const { requests } = await sandbox.received();
  return requests
    .filter(({ field }) => field === 'merchantActivationDetailsUpdate')
    .map(({ variables }) => variables);
}

test('a merchant is led from page to page, and goes on where it has left', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.newOwner, GUIDE);
  await press(page, 'Continue');
  // One for each of the four fields that `fillOverview` fills in.
  await expect(page.getByText('Required')).toHaveCount(4);
  await fillOverview(page);
  await press(page, 'Continue');

  await expect(address(page)).toBeVisible();
  await expect(overview(page)).toBeHidden();
  await fillAddress(page);
  await press(page, 'Continue');
  await expectPage(page, 3);

  // City and state come from the PIN code. The same place is expected twice below, because the
  // checkbox for a second address is left alone.
  const place = {
    line1: { value: '4 Hill Road' },
    zipCode: { value: '400053' },
    city: { value: 'Mumbai' },
    state: { value: 'MH' },
  };
  const saves = [
    {
      business: {
        billingLabel: { value: 'Cycle Works' },
        type: { value: 'PROPRIETORSHIP' },
        parentCategory: { value: 'shops' },
        subCategory: { value: 'books' },
      },
    },
    { business: { address: { registered: place, operation: place } } },
  ];
  // Comparing the whole list also proves that the first press of Continue, on the empty form, sent
  // nothing.
  expect(await getSaves(sandbox)).toEqual(saves);
  // Events may arrive later than the page changes, so they are polled for. The sub category takes
  // two choices but opens one sheet, hence three titles and not four.
  await expect
    .poll(async () => {
      const { events } = await sandbox.received();
      return events
        .filter(({ screen }) => screen === 'Picker Bottom Sheet')
        .map(({ properties }) => properties?.title);
    })
    .toEqual(['Business Type', 'Business Category', 'Business Sub Category']);

  // The current page is held in memory only. After the reload it is worked out from the saved
  // record, where the PAN is the first thing missing: page 3, or 50 on the bar.
  await page.reload();
  await expectPage(page, 3);
  await press(page, 'Back');
  await expect(pin(page)).toHaveValue('400053');
  // Escape has to act like the Back button here, leading from page 2 to page 1, where no Back
  // button is offered.
  await page.keyboard.press('Escape');
  await expect(name(page)).toHaveValue('Cycle Works');
  await expect(page.getByRole('button', { name: 'Back' })).toBeHidden();

  // Page 2 is already complete, so a second click that reached its Continue button would lead on
  // to page 3. The bar must stand at 33, for page 2.
  await page.getByRole('button', { name: 'Continue' }).dblclick();
  await expect(address(page)).toBeVisible();
  await expectPage(page, 2);
  await press(page, 'Continue');
  await expectPage(page, 3);
  // Both pages were continued from again without a change, and neither was saved a second time.
  expect(await getSaves(sandbox)).toEqual(saves);
});

test('a save that fails keeps the page, and one that takes long leads nobody away', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.newOwner, GUIDE);
  await fillOverview(page);
  // The refusal meets one save only: the second press of Continue goes through with the same
  // texts.
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'refusal', message: 'Not today' });
  await press(page, 'Continue');
  await expect(page.getByText('Not today')).toBeVisible();
  await expect(name(page)).toHaveValue('Cycle Works');
  await press(page, 'Continue');

  await fillAddress(page);
  // Holding the answer keeps the page in its saving state, so that Back can be pressed before the
  // save is done.
  const answer = await sandbox.hold('merchantActivationDetailsUpdate');
  await press(page, 'Continue');
  await expect(page.getByRole('button', { name: 'Saving...' })).toBeDisabled();
  await press(page, 'Back');
  await answer.release();
  // The overview is on show before the answer is released, too. Without this wait the next check
  // could pass before the late answer had any chance to move the page.
  await catchUp(page);
  await expect(overview(page)).toBeVisible();
  await press(page, 'Continue');
  await expect(address(page)).toBeVisible();
  await expectPage(page, 2);
});

test('only a PIN code that is known leads on', async ({ page, sandbox }) => {
  await signIn(page, demoSignIns.newOwner, GUIDE);
  await fillOverview(page);
  await press(page, 'Continue');
  await fillAddress(page);

  // An unknown code must also clear the city that the former code filled in, or the address would
  // keep 'Mumbai' beside a code that isn't there.
  await pin(page).fill('999999');
  await expect(page.getByText('Invalid Pincode')).toBeVisible();
  await expect(page.getByRole('textbox', { name: 'City' })).toHaveValue('');
  await press(page, 'Continue');
  await expect(address(page)).toBeVisible();

  // A lookup that fails says nothing about the code, so the message has to differ from the one for
  // an unknown code.
  await sandbox.fail('addressByPincode', { kind: 'network' });
  await pin(page).fill('600001');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(page.getByText('Invalid Pincode')).toBeHidden();

  const place = await sandbox.hold('addressByPincode');
  // The spaces around the code must not keep it from being found.
  await pin(page).fill(' 560038 ');
  await expect(page.getByText('Fetching pincode details...')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await place.release();
  await expect(page.getByRole('textbox', { name: 'City' })).toHaveValue('Bengaluru');
  await expect(page.getByText('Invalid Pincode')).toBeHidden();
  await press(page, 'Continue');
  await expectPage(page, 3);
});

test('a second address is asked for anew, and nothing typed elsewhere is lost with it', async ({
  page,
}) => {
  await signIn(page, demoSignIns.newOwner, GUIDE);
  await fillOverview(page);
  await press(page, 'Continue');
  await fillAddress(page);
  // Opens the second address. From here on `pin` matches two fields, the registered one first.
  await page.getByRole('checkbox').click();
  await pin(page).last().fill('560038');
  await expect(page.getByRole('textbox', { name: 'City' }).last()).toHaveValue('Bengaluru');
  await expect(page.getByRole('textbox', { name: 'City' }).first()).toHaveValue('Mumbai');

  // Closing the second address drops what was typed in it. Opened again it is empty, while the
  // first keeps its code.
  await page.getByRole('checkbox').click();
  await expect(pin(page)).toHaveCount(1);
  await page.getByRole('checkbox').click();
  await expect(pin(page).last()).toHaveValue('');
  await expect(pin(page).first()).toHaveValue('400053');
});

test('a line of business that is looked into is described, and a closed one refused', async ({
  page,
  sandbox,
}) => {
  await signIn(page, demoSignIns.newOwner, GUIDE);
  await fillOverview(page);
  await choose(page, 'Business Sub Category, Books', 'Food and beverage', 'Alcohol');
  await expect(page.getByText('We do not support this category')).toBeVisible();
  await choose(page, 'Business Sub Category, Alcohol', 'Ecommerce', 'Jewellery');
  await press(page, 'Continue');
  await expect(page.getByText('Business model is a required field')).toBeVisible();
  // A locator is looked up anew at each use, so this one still serves after the reload below.
  const model = page.getByRole('textbox', { name: 'Business Model' });
  await model.fill('Rings for cyclists');
  await press(page, 'Continue');
  await expect(address(page)).toBeVisible();

  // The overview is complete by now and the address is not, so the merchant comes back on page 2
  // and needs one step back.
  await page.reload();
  await press(page, 'Back');
  await expect(model).toHaveValue('Rings for cyclists');
  await choose(page, 'Business Sub Category, Jewellery', 'Ecommerce', 'Books');
  await expect(model).toBeHidden();
  await press(page, 'Continue');
  await expect(address(page)).toBeVisible();
  // With 'Books' the description is no longer asked for, and the text that was typed for
  // 'Jewellery' must not be sent along.
  expect((await getSaves(sandbox)).at(-1)).not.toHaveProperty('business.model');
});

test('a record that does not load is asked for again', async ({ page, sandbox }) => {
  // The start of the app asks for the same record, and takes some of the failures.
  await sandbox.fail('merchantById', { kind: 'network', times: 4 });
  await signIn(page, demoSignIns.newOwner, GUIDE);
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  // A retry may itself meet one of the remaining failures, so it is pressed again until the
  // overview shows. The short timeout inside leaves room for further rounds.
  await expect(async () => {
    if (await retry.isVisible()) await retry.click();
    await expect(overview(page)).toBeVisible({ timeout: 1000 });
  }).toPass();
});
