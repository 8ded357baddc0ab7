import type { Page } from '@playwright/test';
import { expect, test } from '../tests/screenTest';

/** Any page of the same origin can stand for the app around the site. */
async function openSite(page: Page, address: string) {
  await page.goto('/website/around');
  await page.evaluate((src) => {
    const heard = document.createElement('ol');
    addEventListener('message', ({ data }) => {
      heard.append(Object.assign(document.createElement('li'), { textContent: data }));
    });
    const frame = Object.assign(document.createElement('iframe'), { src });
    frame.style.cssText = 'width: 100%; height: 600px';
    document.body.replaceChildren(frame, heard);
  }, `/onboarding-site/${address}`);
  const answer = (eventType: string, data: unknown) =>
    page.evaluate(
      (text) => document.querySelector('iframe')?.contentWindow?.postMessage(text, location.origin),
      JSON.stringify({ eventType, data }),
    );
  return { site: page.frameLocator('iframe'), heard: page.getByRole('listitem'), answer };
}

test('who signs up on the web pages can activate the account there, and the app hears of it', async ({
  page,
  sandbox,
}) => {
  const { site, heard, answer } = await openSite(page, 'onboarding/l1/signup?device=Android');
  const press = (name: string) => site.getByRole('button', { name, exact: true }).click();

  await site.getByLabel('Mobile number').focus();
  await expect(heard).toHaveText([/MOBILE_INPUT_FOCUS/]);
  await answer('MOBILE_NUMBER_SELECTED', { phoneNumber: '9000000077' });
  await press('Send a code');
  await site.getByLabel('Code').fill('guess');
  await site.getByLabel('Your name').fill('Nila');
  await press('Sign up');
  await expect(site.getByRole('alert')).toHaveText('This OTP is not correct.');
  await site.getByLabel('Code').fill(await sandbox.lastCode('9000000077'));
  await press('Sign up');
  await expect(site.getByRole('heading', { name: 'Welcome' })).toBeVisible();
  await expect(heard.last()).toHaveText(/USER_AUTH.*"phone":"9000000077".*"name":"Nila"/);

  await press('Activate my account');
  await site.getByLabel('Name on your customers’ bills').fill('Nila’s Notes');
  await site.getByLabel('Type').selectOption('Proprietorship');
  await site.getByLabel('Line of business').selectOption('Books');
  await site.getByLabel('Your PAN').fill('ABCPN1234N');
  await press('Get payments');
  await press('Send my papers');
  await expect(site.getByRole('heading', { name: 'We read your papers' })).toBeVisible();
  await expect(heard.last()).toHaveText(/KYC_SUBMIT_END.*"@nilasnotes"/);
  await answer('BACK', null);
  await expect(heard.last()).toHaveText(/EXIT/);
});
