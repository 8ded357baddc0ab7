/*
 * Checks against the sandbox how a merchant proves an Aadhaar: a number and a captcha ask for a
 * code, and the code then settles the status. The helpers return the error code of each answer,
 * which names success too, as VALID_RESPONSE. The tests share one client, so each signs in first,
 * and the code last sent is read back from the sandbox.
 */
import { expect, test } from 'vitest';
import {
  MERCHANT_ACTIVATION_VERIFY_AADHAAR_OTP_MUTATION,
  MERCHANT_ACTIVATION_VERIFY_AADHAR_CAPTCHA__MUTATION,
} from '#/features/activation/documents';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

const captcha = 'sandbox';
const filePassword = '4821';

/**
 * Gives the right captcha unless a test passes another one.
 */
async function askForCode(aadhaarNumber: string, typed = captcha) {
  const { data } = await client.ask(MERCHANT_ACTIVATION_VERIFY_AADHAR_CAPTCHA__MUTATION, {
    captcha: typed,
    aadhaarNumber,
  });
  return data?.aadhaarCaptchaVerify.errorCode;
}

async function enterCode(otp: string) {
  const { data } = await client.ask(MERCHANT_ACTIVATION_VERIFY_AADHAAR_OTP_MUTATION, {
    otp,
    captcha,
    filePassword,
  });
  return data?.aadhaarOtpVerify.errorCode;
}

// The number itself chooses the answer: the endings 0001 to 0003 stand for three refusals, and the
// last row is refused for its letters.
test.each([
  ['234123410001', 'INVALID_AADHAAR_NUMBER'],
  ['234123410002', 'MOBILE_NOT_LINKED'],
  ['234123410003', 'UIDAI_DOWNTIME_ERROR'],
  ['2341234100ab', 'INVALID_AADHAAR_NUMBER'],
])('the number %s gets no code: %s', async (aadhaarNumber, errorCode) => {
  await client.signIn(demoSignIns.proprietor);
  expect(await askForCode(aadhaarNumber)).toBe(errorCode);
  expect(await client.readLastCode()).toBe('');
});

test('an Aadhaar is proved by the code that went to its phone, and by no other', async () => {
  const { merchants } = await client.signIn(demoSignIns.proprietor);
  const id = merchants[0]?.id ?? '';
  const readStatus = async () => {
    const { data } = await client.ask(MERCHANT_ACTIVATION_QUERY, { id });
    return data?.merchantById?.stakeholder?.aadharEsignStatus;
  };
  expect(await askForCode('234123412346', 'guessed')).toBe('INVALID_CAPTCHA');
  expect(await askForCode('234123412346')).toBe('VALID_RESPONSE');
  // This code stands for an outage. The three wrong ones after it still get INCORRECT_OTP, and the
  // fourth reaches the limit.
  expect(await enterCode('000003')).toBe('UIDAI_DOWNTIME_ERROR');
  for (let tries = 0; tries < 3; tries += 1) expect(await enterCode('wrong')).toBe('INCORRECT_OTP');
  expect(await enterCode('wrong')).toBe('OTP_LIMIT_EXCEEDED');
  // Past the limit even the right code is refused, so the status stays null.
  expect(await enterCode(await client.readLastCode())).toBe('OTP_LIMIT_EXCEEDED');
  expect(await readStatus()).toBeNull();

  // Asking again brings a new code and lifts the limit, though the number is the same.
  await askForCode('234123412346');
  expect(await enterCode(await client.readLastCode())).toBe('VALID_RESPONSE');
  expect(await readStatus()).toBe('VERIFIED');
});
