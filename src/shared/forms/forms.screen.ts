/*
 * Drives the form page of the kit in a browser, through the names and descriptions that assistive
 * technology gets. Each test starts on a freshly loaded page, and those about sending first fill
 * in a complete form. Where timing matters, the page's clock is replaced and moved on by hand.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../../../tests/screenTest';

/**
 * The exact name matters: "State" must not match "State, Kerala", as the button is called after a
 * choice.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const press = (page: Page, name: string) => button(page, name).click();

/**
 * Leaves the form ready to be sent. Some texts are untidy on purpose, so that a test can tell what
 * was tidied.
 */
async function fillIn(page: Page) {
  await field(page, 'Shop name').fill('  Lotus & Loom ');
  await field(page, 'Mobile number').fill('9876512346');
  await press(page, 'State');
  await press(page, 'Kerala');
  await field(page, 'Largest payment').fill('1250.5');
  await press(page, 'Upload GST certificate');
  // The wait begins before the press, else the chooser could open unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Upload File');
  await (await chooser).setFiles({
    name: 'gst.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF-1.7'),
  });
  await field(page, 'OTP').fill('123456');
  // This is a toggle, so a test that clicks the box again unticks it.
  await page.getByRole('checkbox', { name: 'I have read the terms' }).click();
}

test.beforeEach(async ({ page }) => {
  await page.goto('/kit/Forms');
});

test('a field objects once it was left, and is content as soon as it is right', async ({
  page,
}) => {
  const name = field(page, 'Shop name');
  await name.pressSequentially('Lot');
  await expect(name).toHaveAccessibleDescription('As mentioned in the PAN');
  // Moving the focus away is what makes the field object to its three characters.
  await field(page, 'Mobile number').focus();
  await expect(name).toHaveAccessibleDescription('Enter a name of at least 4 characters');
  await name.fill('Lotus');
  await expect(name).toHaveAccessibleDescription('As mentioned in the PAN');
});

test('the first wrong field gets the focus, and all of them say what is wrong', async ({
  page,
}) => {
  // State stays empty and the code is too short. State comes first on the page, so it has to get
  // the focus.
  await field(page, 'Shop name').fill('Lotus & Loom');
  await field(page, 'Mobile number').fill('9876512346');
  await field(page, 'OTP').fill('1');
  await press(page, 'Save');
  await expect(page.getByRole('button', { name: 'State', exact: true })).toBeFocused();
  await expect(page.getByRole('button', { name: 'State', exact: true })).toBeInViewport();
  await expect(page.getByText('Choose a state')).toBeVisible();
  await expect(page.getByText('Tick the box to go on')).toBeVisible();
  await expect(page.getByText('Sent 0 times')).toBeVisible();
});

test('a box that has to be ticked is gone to as well', async ({ page }) => {
  await fillIn(page);
  const terms = page.getByRole('checkbox', { name: 'I have read the terms' });
  // Takes back the tick that `fillIn` set, which leaves this as the one wrong field.
  await terms.click();
  await press(page, 'Save');
  await expect(terms).toBeFocused();
  await expect(terms).toHaveAccessibleDescription('Tick the box to go on');
});

test('two presses send once, and what was sent is what was shown', async ({ page }) => {
  await fillIn(page);
  await page.clock.install();
  // The second click lands while the first one's sending is under way, and must not count.
  await page.getByRole('button', { name: 'Save' }).dblclick();
  await expect(page.getByRole('button', { name: 'Saving...' })).toBeDisabled();
  await page.clock.runFor(1000);
  await expect(page.getByText('Sent 1 times')).toBeVisible();
  // "1250.5" got its second decimal when the field was left, before anything was sent.
  await expect(field(page, 'Largest payment')).toHaveValue('1250.50');
  // The blanks around the shop name are gone, and the state is sent as its value, KL, not its
  // label.
  await expect(page.getByText('Lotus & Loom, KL, 1250.50, gst.pdf', { exact: true })).toBeVisible();
});

test('while a form is sent, nothing in it changes by finger or key, and the focus stays', async ({
  page,
}) => {
  await fillIn(page);
  await page.clock.install();
  const code = field(page, 'OTP');
  const terms = page.getByRole('checkbox', { name: 'I have read the terms' });
  await code.focus();
  // An ordinary click would take the focus from the code field, so the event is sent to the button
  // directly.
  await button(page, 'Save').dispatchEvent('click');
  await expect(button(page, 'Saving...')).toBeVisible();
  await page.keyboard.type('7');
  // `force` skips Playwright's own wait for an element that can be clicked, which a closed form
  // doesn't offer.
  await terms.click({ force: true });
  await terms.press('Space');
  await button(page, 'State, Kerala').press('Enter');
  // Gives a sheet time to appear, so that its absence means something.
  await page.clock.runFor(400);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(terms).toBeChecked();
  await expect(code).toHaveValue('123456');
  // The presses above aimed at other controls, so the focus is put back before the sending ends.
  await code.focus();
  await page.clock.runFor(1000);
  await expect(button(page, 'Save')).toBeVisible();
  await expect(code).toBeFocused();
  // Shows that the field takes keys again: "123456" loses its last digit.
  await page.keyboard.press('Backspace');
  await expect(code).toHaveValue('12345');
});

test('what was typed stays until the server says something new of that field', async ({ page }) => {
  await field(page, 'Shop name').fill('Lot');
  await field(page, 'Mobile number').fill('98765');
  // An answer with the same content must not overwrite the unfinished "Lot".
  await press(page, 'An equal answer arrives');
  await expect(field(page, 'Shop name')).toHaveValue('Lot');
  await press(page, 'Open another page');
  await press(page, 'Back to the form');
  await expect(field(page, 'Shop name')).toHaveValue('Lot');
  await press(page, 'A new answer arrives');
  await expect(field(page, 'Shop name')).toHaveValue('Lotus & Loom');
  // The new answer says nothing new of the mobile number, so the typed digits survive while the
  // shop name is replaced.
  await expect(field(page, 'Mobile number')).toHaveValue('98765');
});

test('the return key leads from field to field', async ({ page }) => {
  await field(page, 'Shop name').press('Enter');
  await expect(field(page, 'Mobile number')).toBeFocused();
  await page.keyboard.press('Enter');
  // A picker is a stop on the way too, though no text can be typed into it.
  await expect(page.getByRole('button', { name: 'State', exact: true })).toBeFocused();
  await field(page, 'OTP').press('Enter');
  await expect(field(page, 'OTP')).not.toBeFocused();
});

test('a choice is found by its name, and missed when its sheet closes without one', async ({
  page,
}) => {
  await press(page, 'State');
  await expect(page.getByRole('dialog', { name: 'Select state' })).toBeVisible();
  // Closing without a choice counts as leaving the field, which brings up its error.
  await page.keyboard.press('Escape');
  await expect(page.getByText('Choose a state')).toBeVisible();
  await press(page, 'State');
  // The search overlooks case: "tam" finds Tamil Nadu, and Kerala drops out.
  await field(page, 'Search states').fill('tam');
  await expect(page.getByRole('button', { name: 'Kerala' })).toBeHidden();
  await press(page, 'Tamil Nadu');
  // Once the sheet is closed, the focus is back on the box, whose name now includes the choice.
  await expect(page.getByRole('button', { name: 'State, Tamil Nadu' })).toBeFocused();
  await expect(page.getByText('Choose a state')).toBeHidden();
});

test('changes are only left behind when that was asked and meant', async ({ page }) => {
  // Nothing was changed yet, so this first way back asks no question.
  await press(page, 'Back');
  await press(page, 'Open the form');
  await field(page, 'Shop name').fill('Lot');
  await press(page, 'Back');
  await press(page, 'Stay');
  await expect(field(page, 'Shop name')).toHaveValue('Lot');
  // The browser's own way back has to ask as well, not just the page's button.
  await page.goBack();
  await press(page, 'Leave');
  await press(page, 'Open the form');
  await expect(field(page, 'Shop name')).toHaveValue('');
});

// The answer about 600001 takes longer.
for (const [older, latest, place] of [
  ['600001', '560001', 'Bengaluru, Karnataka'],
  ['560001', '600001', 'Chennai, Tamil Nadu'],
] as const) {
  // With 600001 asked first, its slow answer arrives after the one about 560001 and must be
  // ignored. In the other case the quick answer is the outdated one.
  test(`whichever answer comes first, that about the latest text counts: ${latest}`, async ({
    page,
  }) => {
    await page.clock.install();
    await field(page, 'Pincode').fill(older);
    await expect(page.getByText('Fetching pincode details...')).toBeVisible();
    await field(page, 'Pincode').fill(latest);
    await page.clock.runFor(300);
    await page.clock.runFor(2000);
    await expect(page.getByText(place)).toBeVisible();
    await expect(field(page, 'City')).toHaveValue(place.split(',')[0] ?? '');
    // Five digits are no complete pincode, so the place found for the earlier six must go.
    await field(page, 'Pincode').fill('56000');
    await expect(page.getByText(place)).toBeHidden();
  });
}

test('a text that the server does not know is refused, one that it could not hear asked again', async ({
  page,
}) => {
  await field(page, 'Pincode').fill('999999');
  await expect(page.getByText('Invalid Pincode')).toBeVisible();
  // The request for this pincode fails at first, which offers a retry instead of calling the
  // pincode invalid.
  await field(page, 'Pincode').fill('700001');
  await expect(page.getByText('Invalid Pincode')).toBeHidden();
  await page.getByRole('link', { name: 'Retry' }).click();
  await expect(field(page, 'City')).toHaveValue('Kolkata');
});

test('the keyboard leaves the button and the field that is typed in to be seen', async ({
  page,
}) => {
  await field(page, 'What do you sell?').click();
  const keyboardTop = 500;
  // A desktop browser opens no on-screen keyboard, so the visible height is overwritten and a
  // resize announced, as if one covered everything below 500.
  await page.evaluate((height) => {
    Object.defineProperty(visualViewport, 'height', { value: height });
    visualViewport?.dispatchEvent(new Event('resize'));
  }, keyboardTop);
  const save = page.getByRole('button', { name: 'Save' });
  // The lower edge of a control: one at 440 that is 40 high ends at 480, just clear of the
  // keyboard.
  const getBottom = async (control: typeof save) => {
    const { y = 0, height = 0 } = (await control.boundingBox()) ?? {};
    return y + height;
  };
  await expect.poll(() => getBottom(save)).toBeLessThan(keyboardTop);
  // Read only after the button has moved up, else the field would be measured against the footer's
  // old place.
  const { y: footerTop = 0 } = (await save.boundingBox()) ?? {};
  await expect.poll(() => getBottom(field(page, 'What do you sell?'))).toBeLessThan(footerTop);
});
