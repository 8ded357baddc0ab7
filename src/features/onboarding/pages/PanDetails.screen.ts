/*
 * Drives the PAN page of the guided onboarding in a browser and checks where each answer leads.
 * The tests sign in as demo merchants, fill in PANs and press the page's buttons, while the
 * sandbox makes chosen operations fail or wait. The PAN decides the answer: some bring a name to
 * confirm, some a failed check, and one turns the merchant away. Where the order or content of
 * saves matters, they are read back from the sandbox.
 */
import { readSaves } from '../../../../tests/activationSteps';
import { catchUp } from '../../../../tests/catchUp';
import { button, field, fillIn } from '../../../../tests/formSteps';
import { demoSignIns, expect, signIn, test } from '../../../../tests/screenTest';

const GUIDE = '/?guided-onboarding';
const PAN = 'Authorized Signatory PAN';
const FAILURE = 'Failed to verify PAN details';

// Goes through a save that fails, a name that is turned down and an answer that comes late, all in
// one visit.
test('whoever a PAN belongs to has to be the merchant', async ({ page, sandbox }) => {
  await signIn(page, demoSignIns.guided, GUIDE);
  await fillIn(page, { [PAN]: 'abcpk4321k' });
  await sandbox.fail('merchantActivationDetailsUpdate', { kind: 'graphql', message: 'Too busy' });
  await button(page, 'Continue').click();
  await expect(page.getByText('Too busy')).toBeVisible();
  // A failed save leaves the input as it was typed, here still in lower case.
  await expect(field(page, PAN)).toHaveValue('abcpk4321k');

  await button(page, 'Continue').click();
  await expect(
    page.getByRole('heading', { name: /^Confirm name on PAN is\s+Anita Bose$/ }),
  ).toBeVisible();
  await button(page, 'Change PAN').click();
  await fillIn(page, { [PAN]: 'BBBPL4321K' });

  // The merchant goes back a page before the answer arrives.
  const answer = await sandbox.hold('merchantActivationDetailsUpdate');
  // The hold has to be in place before this click, or the answer could arrive before the merchant
  // has gone back.
  await button(page, 'Continue').click();
  await button(page, 'Back').click();
  await answer.release();
  // A button that hasn't appeared yet also counts as hidden, so the check below means something
  // only once the page has dealt with the released answer.
  await catchUp(page);
  await expect(button(page, 'Confirm')).toBeHidden();
  // This is the button of the previous page. Returning to the PAN page is enough for the waiting
  // confirmation to open, with no second save of the PAN.
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await expect(field(page, 'Account Number')).toBeVisible();
  // Only the last two saves matter: the new PAN goes out alone, and the confirmed name follows in
  // a save of its own.
  expect((await readSaves(sandbox)).slice(-2)).toEqual([
    { stakeholder: { pan: { value: 'BBBPL4321K' } } },
    { stakeholder: { name: { value: expect.any(String) } } },
  ]);
});

test('nobody gets past the PAN without a confirmed name, nor is kept there by missing settings', async ({
  page,
  sandbox,
}) => {
  // The page asks for its settings on loading and again after saves, so a single failure wouldn't
  // cover the whole test.
  await sandbox.fail('merchantConfig', { kind: 'network', times: 9 });
  await signIn(page, demoSignIns.guided, GUIDE);
  await fillIn(page, { [PAN]: 'ABCPK4321K' });
  await button(page, 'Continue').click();
  await button(page, 'Change PAN').click();
  // The PAN is unchanged now, but without a confirmed name the page must ask again instead of
  // going on.
  await button(page, 'Continue').click();
  await expect(button(page, 'Confirm')).toBeVisible();
  // A reload drops the page's state, so the missing confirmation has to be known from what was
  // stored.
  await page.reload();
  await expect(field(page, PAN)).toHaveValue('ABCPK4321K');
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await expect(field(page, 'Account Number')).toBeVisible();

  // The record still has the name to the former PAN.
  await button(page, 'Back').click();
  await fillIn(page, { [PAN]: 'BBBPL4322L' });
  await button(page, 'Continue').click();
  // Leaves the new PAN saved but unconfirmed, the case in which the name in the record could pass
  // for its own.
  await button(page, 'Change PAN').click();
  await page.reload();
  await expect(field(page, PAN)).toHaveValue('BBBPL4322L');
  await button(page, 'Continue').click();
  await button(page, 'Confirm').click();
  await expect(field(page, 'Account Number')).toBeVisible();
  // Once the name is confirmed, a reload must not lead back to the PAN.
  await page.reload();
  await expect(field(page, 'Account Number')).toBeVisible();
});

test('after five failures the merchant says itself whose PAN it is', async ({ page, sandbox }) => {
  await signIn(page, demoSignIns.guided, GUIDE);
  const name = field(page, 'Authorized Signatory Name');
  await fillIn(page, { [PAN]: 'AAAPF1111F' });
  // The same PAN is submitted five times, and the name field must be hidden before each try.
  // Waiting for the save, the message and the enabled button makes sure that one try has ended
  // before the next click.
  for (let count = 1; count <= 5; count += 1) {
    await expect(name).toBeHidden();
    await button(page, 'Continue').click();
    await expect.poll(async () => (await readSaves(sandbox)).length).toBe(count);
    await expect(page.getByText(FAILURE)).toBeVisible();
    await expect(button(page, 'Continue')).toBeEnabled();
  }
  await name.fill('Maya Dutta');
  await button(page, 'Continue').click();
  // The sixth save carries a name as well, yet a name doesn't help a PAN that fails the check.
  await expect.poll(async () => (await readSaves(sandbox)).length).toBe(6);
  await expect(page.getByText(FAILURE)).toBeVisible();

  await fillIn(page, { [PAN]: 'ABCPK4321K' });
  await button(page, 'Continue').click();
  await expect(field(page, 'Account Number')).toBeVisible();
  // With the name typed in the form, PAN and name go out in one save and no confirmation follows.
  expect((await readSaves(sandbox)).at(-1)).toEqual({
    stakeholder: { pan: { value: 'ABCPK4321K' }, name: { value: 'Maya Dutta' } },
  });
});

test('a company goes on with both of its PANs, and not before', async ({ page }) => {
  await signIn(page, demoSignIns.company, GUIDE);
  // This merchant starts further on, so it takes two steps back to reach the page with the
  // business PAN.
  await button(page, 'Back').click();
  await button(page, 'Back').click();
  await fillIn(page, { 'Business PAN': 'AABCF1111F' });
  await button(page, 'Continue').click();
  await expect(page.getByText(FAILURE)).toBeVisible();
  // The same refused PAN can't be submitted again.
  await button(page, 'Continue').click();
  await expect(field(page, 'Business PAN')).toBeVisible();

  await fillIn(page, { 'Business PAN': 'AABCH4321K' });
  await button(page, 'Continue').click();
  // Which name comes back doesn't matter here; the pattern only wants at least one word character
  // after the colon.
  await expect(page.getByText(/^Name on personal PAN: \w/)).toBeVisible();
  await expect(page.getByText(/^Name on business PAN: \w/)).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(field(page, 'Account Number')).toBeVisible();
});

test('who was turned away before stays turned away', async ({ page }) => {
  await signIn(page, demoSignIns.guided, GUIDE);
  await fillIn(page, { [PAN]: 'AAAPB1111B' });
  await button(page, 'Continue').click();
  const news = page.getByRole('heading', { name: 'Your account could not be activated' });
  await expect(news).toBeVisible();
  await expect(page.getByText('payment partner, Petal Press.')).toBeVisible();

  // Leaving through a link, going back in the browser and opening the guide afresh must each end
  // at the same message.
  await page.getByRole('link', { name: 'Terms of Service.' }).click();
  await expect(news).toBeHidden();
  await page.goBack();
  await expect(news).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(news).toBeVisible();
  await page.goto(GUIDE);
  await expect(news).toBeVisible();
  await expect(page.locator('main').last()).toContainText('contact us.');
});
