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
  const smsAnswer = await sandbox.hold('smsNotificationToggle');
  const whatsAppAnswer = await sandbox.hold('whatsappNotificationToggle');
  await smsSwitch.click();
  await page.getByTestId(/whatsapp-notification-switch$/).click();
  await press('Back');
  await whatsAppAnswer.release();
  await expect(whatsAppNews).toBeVisible();
  await smsAnswer.release();
  await expect(smsNews).toBeVisible();

  await press('Notification settings');
  await smsSwitch.click();
  await expect(page.getByText('Your SMS preference was saved')).toBeVisible();
  await press('Back');
  await expect(smsNews).toBeVisible();

  await switchTo('Lotus & Loom', 'LotusLoom00001');
  await expect(smsNews).toBeHidden();
  await switchTo('Mohan’s Tea House', 'TeaHouse000001');
  await expect(smsNews).toBeVisible();
  await closeNews();
  await page.reload();
  await expect(whatsAppNews).toBeVisible();
  await closeNews();
  await expect(whatsAppNews).toBeHidden();
  await page.reload();
  await expect(homeTab(page)).toBeVisible();
  await expect(whatsAppNews).toBeHidden();
});
