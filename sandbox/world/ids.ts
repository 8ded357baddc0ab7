import { randomBytes, randomInt } from 'node:crypto';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** An id as the server gives them, such as `pay_9f…`, with fourteen characters after the prefix. */
export function createId(prefix = '') {
  const characters = Array.from({ length: 14 }, () => LETTERS[randomInt(LETTERS.length)]);
  return prefix + characters.join('');
}

export function createSecret() {
  return randomBytes(24).toString('base64url');
}

export function createOneTimeCode() {
  return String(randomInt(1_000_000)).padStart(6, '0');
}
