/*
 * Follows the outcome of a settings change: told as news when the user has left the screen that
 * asked, and by that screen itself when they are still on it. The server's answers are held and
 * released by hand, which fixes when and in what order they arrive. One test takes the news
 * through a change of merchant and through reloads, the other lets a later success remove an
 * earlier failure.
 */
import { homeTab } from '../../../tests/loginSteps';
import { demoSignIns, expect, signIn, test } from '../../../tests/screenTest';

test('news stay with who they are for until they’re closed, and let each screen speak', async ({
  page,
  sandbox,
}) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const closeNews = () => page.getByTestId(/snackbar-close-button$/).click();
  const smsSwitch = page.getByTestId(/sms-notification-switch$/);
  const smsNews = page.getByText('SMS Notifications: done');
  const whatsAppNews = page.getByText('Whatsapp Notifications: done');
  const switchTo = async (merchant: string, merchantId: string) => {
    await press('Choose Account');
    await page.getByRole('radio', { name: merchant }).click();
    await expect(page.getByRole('main').getByText(merchantId)).toBeVisible();
  };

  await signIn(page, demoSignIns.ownerOfTwo, '/app/settings');
  await press('Notification settings');
  // Held before the switches are pressed, or the answers could arrive while their screen is still
  // open and be told there.
  const smsAnswer = await sandbox.hold('smsNotificationToggle');
  const whatsAppAnswer = await sandbox.hold('whatsappNotificationToggle');
  await smsSwitch.click();
  await page.getByTestId(/whatsapp-notification-switch$/).click();
  await press('Back');
  await whatsAppAnswer.release();
  await expect(whatsAppNews).toBeVisible();
  // Released second, so this news is the latest and is shown first, while the WhatsApp news waits
  // behind it.
  await smsAnswer.release();
  await expect(smsNews).toBeVisible();

  // This time nothing is held: the answer finds its screen open, which tells the outcome itself.
  await press('Notification settings');
  await smsSwitch.click();
  await expect(page.getByText('Your SMS preference was saved')).toBeVisible();
  await press('Back');
  await expect(smsNews).toBeVisible();

  // News belong to the merchant they were made for: hidden under another one, and back again on
  // return.
  await switchTo('Lotus & Loom', 'LotusLoom00001');
  await expect(smsNews).toBeHidden();
  await switchTo('Mohan’s Tea House', 'TeaHouse000001');
  await expect(smsNews).toBeVisible();
  await closeNews();
  // The news not yet closed outlasts the reload; once closed, it must not return after the next
  // one.
  await page.reload();
  await expect(whatsAppNews).toBeVisible();
  await closeNews();
  await expect(whatsAppNews).toBeHidden();
  await page.reload();
  // Waits until the app is drawn, since on an empty page the check for hidden news would pass
  // without proving anything.
  await expect(homeTab(page)).toBeVisible();
  await expect(whatsAppNews).toBeHidden();
});

test('a new try takes back the news that the last one has failed', async ({ page, sandbox }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const smsSwitch = page.getByTestId(/sms-notification-switch$/);
  const news = page.getByText('SMS Notifications: not done. Not now');
  await signIn(page, demoSignIns.owner, '/app/settings');
  await press('Notification settings');
  await sandbox.fail('smsNotificationToggle', { kind: 'refusal', message: 'Not now' });
  // The refusal is held as well, so that it arrives only after Back and becomes news.
  const refusal = await sandbox.hold('smsNotificationToggle');
  await smsSwitch.click();
  await press('Back');
  await refusal.release();
  await expect(news).toBeVisible();

  await press('Notification settings');
  await smsSwitch.click();
  await expect(page.getByText('Your SMS preference was saved')).toBeVisible();
  await press('Back');
  await expect(news).toBeHidden();
});
