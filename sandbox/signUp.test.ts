/*
 * Walks through proving an e-mail address or a phone number in two steps: a first request sends a
 * code and returns a token, and a second one brings both back. The tests check what each step
 * refuses and that nothing counts as proved before the right code arrives. Codes are read from the
 * messages of the test's own world.
 */
import { expect, test } from 'vitest';
import {
  MERCHANT_CONTACT_EMAIL_OTP_SEND,
  USER_CONTACT_DETAILS_UPDATE_MUTATION,
} from '#/features/activation/documents';
import {
  EMAIL_REGISTER_MUTATION,
  EMAIL_VERIFY_MUTATION,
  SEND_OTP_MOBILE_REGISTER_MUTATION,
  VERIFY_MOBILE_OTP_REGISTER_MUTATION,
} from '#/features/signUp/documents';
import { MERCHANT_ACTIVATION_USER_DETAILS_QUERY } from '#/graphql/activationDocuments';
import { USER_AUTHENTICATION_QUERY } from '#/graphql/sessionDocuments';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

test('a person who proves an e-mail address has an account', async () => {
  // Returns the token of a started sign-up, or undefined after a refusal. The address stays the
  // same throughout, so a refused try must leave it free.
  const signUp = async (captcha: string, password = 'sandbox123') => {
    const { data } = await client.ask(EMAIL_REGISTER_MUTATION, {
      email: 'nila@notes.example',
      password,
      confirmPassword: password,
      verificationMethod: 'EMAIL_OTP',
      captcha,
      captchaMode: 'INVISIBLE',
    });
    const answer = data?.registerEmail;
    return answer && 'token' in answer ? answer.token : undefined;
  };
  const isSignedIn = async () =>
    (await client.ask(USER_AUTHENTICATION_QUERY)).data?.userAuthentication.isAuthenticated;

  expect(await signUp('a program')).toBeUndefined();
  const page = await client.openPage('/captcha');
  // The page holds the token as JSON in its text, and the group takes what stands between the
  // quotes.
  const captcha = page.match(/"token":"(.*?)"/)?.[1] ?? '';
  // A real captcha does not make up for a refused password, and the same captcha still works in
  // the next call.
  expect(await signUp(captcha, 'sandbox')).toBeUndefined();
  const token = (await signUp(captcha)) ?? '';
  expect(await isSignedIn()).toBe(false);
  await client.ask(EMAIL_VERIFY_MUTATION, { token, otp: await client.readLastCode() });
  expect(await isSignedIn()).toBe(true);
});

test.each([
  ['98765', 'The mobile number is not valid.'],
  [demoSignIns.owner.phone, 'The mobile number has already been taken.'],
])('nobody signs up with the number %s', async (number, message) => {
  const { data } = await client.ask(SEND_OTP_MOBILE_REGISTER_MUTATION, { contact: { number } });
  expect(data?.registerMerchant).toMatchObject({ success: false, message });
  // The world is new for each test, so an empty result means that the refused request sent no
  // code.
  expect(await client.readLastCode()).toBe('');
});

test('a number makes one account, also when somebody else takes it before its code is typed', async () => {
  const contact = { number: '9000000077' };
  const { data } = await client.ask(SEND_OTP_MOBILE_REGISTER_MUTATION, { contact });
  const token = (data && 'token' in data.registerMerchant && data.registerMerchant.token) || '';
  // The code is read before the other person signs in, and stays unused until the number is taken.
  const signUp = { contact, token, otp: await client.readLastCode(), captcha: '' };
  await client.signIn(demoSignIns.newOwner);
  await client.ask(USER_CONTACT_DETAILS_UPDATE_MUTATION, { name: 'Kabir', contact });
  // Token and code are the right ones, so this refusal shows that the number is checked again at
  // this step.
  const answer = await client.ask(VERIFY_MOBILE_OTP_REGISTER_MUTATION, signUp);
  expect(answer.data?.registerMobileVerify).toMatchObject({
    errorCode: 'BAD_REQUEST_CONTACT_MOBILE_ALREADY_EXISTS',
  });
});

test('who signed up by phone proves an e-mail address by its code', async () => {
  const email = 'shop@rooftopgarden.example';
  const { id } = await client.signIn(demoSignIns.phoneOwner);
  const isVerified = async () => {
    const { data } = await client.ask(MERCHANT_ACTIVATION_USER_DETAILS_QUERY, { id });
    return data?.userById?.isEmailVerified;
  };
  const { data } = await client.ask(MERCHANT_CONTACT_EMAIL_OTP_SEND, { email });
  const sent = data?.merchantContactEmailOtpSend;
  // Also narrows the type of sent, which enter below relies on.
  if (sent?.__typename !== 'MerchantContactEmailOtpSendSuccessResponse') throw new Error('No code');
  const enter = async (otp: string) => {
    const token = sent.otpVerificationToken ?? '';
    const answer = await client.ask(EMAIL_VERIFY_MUTATION, { token, otp });
    return answer.data?.registerEmailVerify.message;
  };
  expect(await enter('wrong')).toBe('This OTP is not correct.');
  expect(await isVerified()).toBe(false);
  // Success has no message. The wrong try before it has not used up the code.
  expect(await enter(await client.readLastCode())).toBeNull();
  expect(await isVerified()).toBe(true);
});
