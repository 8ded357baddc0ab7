import { expect, test } from 'vitest';
import {
  EMAIL_NOTIFICATION_QUERY,
  NOTIFICATION_EMAIL_UPDATE_MUTATION,
  SMS_NOTIFICATION_STATUS_QUERY,
  SMS_NOTIFICATION_TOGGLE_MUTATION,
  WHATSAPP_NOTIFICATION_STATUS_QUERY,
  WHATSAPP_NOTIFICATION_TOGGLE_MUTATION,
} from '#/features/settings/notifications/documents';
import { NOTIFICATION_WHATSAPP_OPT_IN_MUTATION } from '#/features/signUp/documents';
import { type DemoName, demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();
const source = 'pg.settings.config';
const recipients = ['books@shop.example', 'till@shop.example'];

/** Turns SMS off, WhatsApp on and replaces the recipients, then reads what has changed. */
async function changeAll() {
  const id = client.headers['x-dashboard-merchant-id'] ?? '';
  await client.ask(SMS_NOTIFICATION_TOGGLE_MUTATION, { toggleValue: false });
  await client.ask(WHATSAPP_NOTIFICATION_TOGGLE_MUTATION, { source, toggleValue: true });
  await client.ask(NOTIFICATION_EMAIL_UPDATE_MUTATION, { transactionReportEmail: recipients });
  const sms = await client.ask(SMS_NOTIFICATION_STATUS_QUERY);
  const whatsApp = await client.ask(WHATSAPP_NOTIFICATION_STATUS_QUERY, { source });
  const merchant = await client.ask(EMAIL_NOTIFICATION_QUERY, { id });
  const emails = merchant.data?.merchantById?.configurations?.transactionReportEmail;
  return {
    sms: sms.data?.smsNotificationStatus.isEnabled,
    whatsApp: whatsApp.data?.whatsappNotificationStatus.isEnabled,
    hasNewRecipients: emails?.join() === recipients.join(),
  };
}

const rights: [DemoName, Awaited<ReturnType<typeof changeAll>>][] = [
  ['owner', { sms: false, whatsApp: true, hasNewRecipients: true }],
  ['newOwner', { sms: false, whatsApp: undefined, hasNewRecipients: true }],
  ['admin', { sms: false, whatsApp: true, hasNewRecipients: false }],
  ['support', { sms: false, whatsApp: undefined, hasNewRecipients: false }],
  ['sellerApp', { sms: undefined, whatsApp: undefined, hasNewRecipients: false }],
];

test.each(rights)('%s changes what the role and the account allow', async (who, changes) => {
  await client.signIn(demoSignIns[who]);
  expect(await changeAll()).toEqual(changes);
});

test('who agreed to WhatsApp messages while signing up gets them', async () => {
  await client.signIn(demoSignIns.owner);
  const isOn = async () =>
    (await client.ask(WHATSAPP_NOTIFICATION_STATUS_QUERY, { source })).data
      ?.whatsappNotificationStatus.isEnabled;
  expect(await isOn()).toBe(false);
  await client.ask(NOTIFICATION_WHATSAPP_OPT_IN_MUTATION, { source: 'pg.onboarding.presignup' });
  expect(await isOn()).toBe(true);
});
