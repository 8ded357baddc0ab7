/*
 * Drives a running sandbox over HTTP as different demo people and checks what their sessions,
 * roles, second factors and one-time codes let them do. Each test starts signed out in a fresh
 * world, signs in or asks for a code, and then repeats requests after a change to see which are
 * refused. Cookies, headers and sent codes are kept between calls, which makes their order matter:
 * a code has to be read before the next one is sent.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import {
  MERCHANT_CONTACT_EMAIL_OTP_SEND,
  USER_CONTACT_DETAILS_UPDATE_MUTATION,
} from '#/features/activation/documents';
import { LOGIN_OAUTH_MUTATION, LOGIN_OTP_MUTATION } from '#/features/auth/landingDocuments';
import { USER_LOGOUT_MUTATION } from '#/features/auth/session/documents';
import {
  LOGIN_OTP_RESEND_MUTATION,
  LOGIN_OTP_VERIFY_MUTATION,
  LOGIN_TWO_FACTOR_MUTATION,
  USER_SEND_OTP_MUTATION,
} from '#/features/auth/signInDocuments';
import { MERCHANT_VERIFY_WEBSITE_MUTATION } from '#/features/products/gateway/documents';
import { graphql } from '#/graphql/graphql';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { USER_AUTHENTICATION_QUERY } from '#/graphql/sessionDocuments';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';
import { DAY } from './world/days';

const client = openTestClient();

/**
 * Being signed out shows twice in an error's extensions. toEqual also fails on further keys, so a
 * refusal that carries other details does not pass for this one.
 */
const SIGNED_OUT = { status: 401, response: { status: 401 } };

const askForPayments = () => client.ask(PAYMENTS_QUERY, { limit: 20, offset: 0 });

test('money is shown to a whole session with its token only', async () => {
  expect((await askForPayments()).errors?.[0]?.extensions).toEqual(SIGNED_OUT);

  await client.signIn(demoSignIns.owner);
  expect((await askForPayments()).data?.payments.total).toBeGreaterThan(0);

  // The sign-in left this token in the headers. It is put back before the logout, or the last
  // refusal would prove nothing about logging out.
  const token = client.headers['x-csrf-token'] ?? '';
  // The session's cookie is still sent, so this refusal is down to the token alone.
  client.headers['x-csrf-token'] = 'stolen';
  expect((await askForPayments()).errors?.[0]?.extensions).toEqual(SIGNED_OUT);

  client.headers['x-csrf-token'] = token;
  await client.ask(USER_LOGOUT_MUTATION);
  expect((await askForPayments()).errors?.[0]?.extensions).toEqual(SIGNED_OUT);
});

test('a session that has run out opens neither the server nor the company’s pages', async () => {
  // Only Date is faked: the sandbox runs in this process, and its HTTP calls need real timers.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  await client.signIn(demoSignIns.owner);
  expect(await client.openPage('/dashboard')).toContain('Signed in as Asha');

  // renewSession gives 30 days, so 31 is past the end. The client's jar ignores expiry dates and
  // still sends the cookie, which leaves the refusal to the server.
  vi.setSystemTime(Date.now() + 31 * DAY);
  expect((await askForPayments()).errors?.[0]?.extensions).toEqual(SIGNED_OUT);
  expect(await client.openPage('/dashboard')).toContain('You are signed out');
});

test("nobody reads another business, whatever the request's header says", async () => {
  await client.signIn(demoSignIns.newOwner);
  // This has to follow signIn, which sets the header to the user's first business.
  client.headers['x-dashboard-merchant-id'] = 'LotusLoom00001';
  const { data, errors } = await askForPayments();
  expect(data).toBeNull();
  expect(errors?.[0]?.message).toBe('You have no access to this business.');
});

test('keys, bank account and website are for those whose role has to do with them', async () => {
  const SECRETS = graphql(`
    query secrets($id: ID!) {
      merchantById(id: $id) {
        apiKeys {
          id
        }
        bank {
          accountNumber {
            value
          }
        }
      }
    }
  `);
  const change = () =>
    client.ask(MERCHANT_VERIFY_WEBSITE_MUTATION, {
      businessWebsite: { businessWebsiteMainPage: 'https://mine.example' },
    });
  // A missing merchant gives undefined for both values and matches neither expectation. The
  // account is null only if bank and accountNumber are there and the value itself is withheld.
  const read = async () => {
    const { data } = await client.ask(SECRETS, { id: 'LotusLoom00001' });
    const { apiKeys, bank } = data?.merchantById ?? {};
    return { keys: apiKeys?.length, account: bank?.accountNumber?.value };
  };

  await client.signIn(demoSignIns.support);
  expect(await read()).toEqual({ keys: 0, account: null });
  expect((await change()).data).toBeNull();

  await client.signIn(demoSignIns.owner);
  expect(await read()).toEqual({ keys: 2, account: '50100012345678' });
  expect((await change()).data?.merchantBusinessWebsiteDetailsUpdate.success).toBe(true);
});

test('the password alone opens nothing for a user with a second factor', async () => {
  // Asks for the bank account inside the answer to the password itself, without a second request.
  const PEEK = graphql(`
    mutation loginEmail($email: EmailAddress!, $password: String!) {
      loginEmail(email: $email, password: $password) {
        ... on AuthUser {
          user {
            merchants {
              bank {
                accountNumber {
                  value
                }
              }
            }
          }
        }
      }
    }
  `);
  const { email, password } = demoSignIns.twoFactorOwner;
  const { errors } = await client.ask(PEEK, { email, password });
  expect(errors?.[0]?.message).toBe('Finish signing in first.');

  // signIn does not throw here, because the password is still answered with AuthUser; the session
  // is merely not complete yet.
  await client.signIn(demoSignIns.twoFactorOwner);
  expect((await client.ask(USER_AUTHENTICATION_QUERY)).data?.userAuthentication).toEqual({
    isAuthenticated: false,
  });
  expect((await askForPayments()).errors?.[0]?.extensions).toEqual(SIGNED_OUT);

  const code = await client.readLastCode();
  const { data } = await client.ask(LOGIN_TWO_FACTOR_MUTATION, { code });
  expect(data?.loginTwoFactor.__typename).toBe('AuthUser');
  expect((await askForPayments()).data?.payments.total).toBe(0);
});

test('a one-time code works once, and a new one voids the old', async () => {
  const phone = { number: demoSignIns.owner.phone };
  // Gives the error code of a refusal and otherwise the type name, so that one string tells how
  // the attempt ended.
  const enter = async (otp: string, token: string) => {
    const { data } = await client.ask(LOGIN_OTP_VERIFY_MUTATION, { phone, otp, token });
    const answer = data?.loginOtpVerify;
    return answer?.__typename === 'AuthUnauthenticated' ? answer.errorCode : answer?.__typename;
  };

  const first = (await client.ask(LOGIN_OTP_MUTATION, { phone })).data?.loginOtp;
  const firstToken = (first && 'token' in first && first.token) || '';
  // Read before the resend, since readLastCode returns only the newest code.
  const firstCode = await client.readLastCode();
  const second = (await client.ask(LOGIN_OTP_RESEND_MUTATION, { phone })).data?.loginOtpResend;
  const token = (second && 'token' in second && second.token) || '';
  const code = await client.readLastCode();

  expect(await enter(firstCode, firstToken)).toBe('BAD_REQUEST_INCORRECT_OTP');
  expect(await enter(code, token)).toBe('AuthUser');
  expect(await enter(code, token)).toBe('BAD_REQUEST_INCORRECT_OTP');

  await client.ask(LOGIN_OTP_MUTATION, { phone });
  const { data } = await client.ask(LOGIN_OTP_MUTATION, { phone });
  const guessedToken = (data && 'token' in data.loginOtp && data.loginOtp.token) || '';
  const right = await client.readLastCode();
  // Five wrong guesses use up the tries, so the sixth entry is refused although its code is right,
  // and with another error than a wrong code gets.
  for (let tries = 0; tries < 5; tries += 1) await enter('guess!', guessedToken);
  expect(await enter(right, guessedToken)).toBe('BAD_REQUEST_OTP_MAXIMUM_ATTEMPTS_REACHED');
});

test('an account that somebody guesses at is locked, however its owner signs in', async () => {
  const { email, phone } = demoSignIns.owner;
  // The code is sent before the guessing starts, so that the phone sign-in at the end brings a
  // real code and meets the lock.
  const code = await client.ask(LOGIN_OTP_MUTATION, { phone: { number: phone } });
  const token = (code.data && 'token' in code.data.loginOtp && code.data.loginOtp.token) || '';
  // The tenth wrong password at the latest locks the account; a lower limit would pass here as
  // well.
  for (let tries = 0; tries < 10; tries += 1) {
    await expect(client.signIn({ email, password: 'guess' })).rejects.toThrow();
  }
  await expect(client.signIn(demoSignIns.owner)).rejects.toThrow();

  const google = { provider: 'GOOGLE', platform: 'ANDROID', idToken: 'sandbox' } as const;
  const byGoogle = await client.ask(LOGIN_OAUTH_MUTATION, { email, ...google });
  expect(byGoogle.data?.loginOAuth).toMatchObject({ message: 'Your account is locked.' });
  const byPhone = await client.ask(LOGIN_OTP_VERIFY_MUTATION, {
    phone: { number: phone },
    otp: await client.readLastCode(),
    token,
  });
  expect(byPhone.data?.loginOtpVerify).toMatchObject({ message: 'Your account is locked.' });
});

test('bank account, phone number and e-mail change only right after a second factor', async () => {
  const BANK_ACCOUNT = graphql(`
    mutation merchantBankAccountUpdate {
      merchantBankAccountUpdate(
        ifscCode: "KAVB0000456"
        accountNumber: "111222333"
        beneficiaryName: "Crumbs"
      ) {
        __typename
      }
    }
  `);
  const { email, password } = demoSignIns.twoFactorOwner;
  await client.signIn({ email, password });
  await client.ask(LOGIN_TWO_FACTOR_MUTATION, { code: await client.readLastCode() });
  const contact = { number: '9000000001' };
  // The requests run one after another, and true stands for a change that was not refused.
  const change = async () => {
    const answers = [
      await client.ask(BANK_ACCOUNT),
      await client.ask(USER_CONTACT_DETAILS_UPDATE_MUTATION, { name: 'Leela', contact }),
      await client.ask(MERCHANT_CONTACT_EMAIL_OTP_SEND, { email: 'leela@elsewhere.example' }),
    ];
    return answers.map(({ data }) => data !== null);
  };

  // The second factor that completed the sign-in does not count for these changes.
  expect(await change()).toEqual([false, false, false]);
  // A new code must be sent first, or readLastCode would return the one already used. One
  // confirmation then covers all three changes.
  await client.ask(USER_SEND_OTP_MUTATION);
  await client.ask(LOGIN_TWO_FACTOR_MUTATION, { code: await client.readLastCode() });
  expect(await change()).toEqual([true, true, true]);
});
