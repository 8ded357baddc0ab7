/*
 * Asks `chooseExit` twice about each set of news, for a user who came to sign up and for one who
 * came from the app. The answers differ only where the page has told nothing.
 */
import { expect, test } from 'vitest';
import { chooseExit, type PageNews } from './chooseExit';

const confirmed = { isConfirmed: true };
const unconfirmed = { isConfirmed: false };

test.each<[PageNews, signingUp: string, later: string]>([
  [{}, 'login', 'back'],
  [{ newUser: confirmed }, 'home', 'home'],
  [{ newUser: unconfirmed }, 'login', 'login'],
  [{ handleSlug: '@inkandthread' }, 'paymentHandle', 'paymentHandle'],
  [{ handleSlug: '@inkandthread', newUser: unconfirmed }, 'paymentHandle', 'paymentHandle'],
  [{ handleSlug: '', newUser: confirmed }, 'home', 'home'],
])('%j leads to "%s" from the sign-up, and to "%s" from the app', (news, signingUp, later) => {
  expect(chooseExit(news, true)).toBe(signingUp);
  expect(chooseExit(news, false)).toBe(later);
});
