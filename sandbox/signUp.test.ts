import { expect, test } from 'vitest';
import { USER_AUTHENTICATION_QUERY } from '#/features/auth/session/documents';
import { EMAIL_REGISTER_MUTATION, EMAIL_VERIFY_MUTATION } from '#/features/signUp/documents';
import { openTestClient } from './testClient';

const client = openTestClient();

test('a person who proves an e-mail address has an account', async () => {
  const signUp = async (captcha: string) => {
    const { data } = await client.ask(EMAIL_REGISTER_MUTATION, {
      email: 'nila@notes.example',
      password: 'sandbox123',
      confirmPassword: 'sandbox123',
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
  const token = (await signUp(page.match(/"token":"(.*?)"/)?.[1] ?? '')) ?? '';
  expect(await isSignedIn()).toBe(false);
  await client.ask(EMAIL_VERIFY_MUTATION, { token, otp: await client.readLastCode() });
  expect(await isSignedIn()).toBe(true);
});
