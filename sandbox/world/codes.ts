/*
 * Issues one-time codes and checks what people type back, with two lists on the world as shared
 * state. Sending puts a record in world.codes, where redeeming looks it up, and a message in
 * world.messages, which the sending limit counts. sendCode doesn't apply that limit, so
 * hasHadTooManyCodes has to be asked before it.
 */
import { MINUTE } from './days';
import { createOneTimeCode, createSecret } from './ids';
import type { CodePurpose, CodeRecord } from './records';
import type { World } from './world';

const MOST_WRONG_TRIES = 5;
const MOST_CODES = 10;
const HALF_AN_HOUR = 30 * MINUTE;

export function hasHadTooManyCodes({ messages, now }: World, recipient: string): boolean {
  const since = now().getTime() - HALF_AN_HOUR;
  // Counts messages because world.codes keeps just the newest code for each purpose. All purposes
  // add up here, and messages without a code, such as links, don't count.
  const recent = messages.filter(
    ({ to, code, sentAt }) => to === recipient && code && sentAt.getTime() > since,
  );
  return recent.length >= MOST_CODES;
}

/** Sends a new code, which voids the one sent before for the same purpose. Returns its token. */
export function sendCode(world: World, purpose: CodePurpose, recipient: string): string {
  const code: CodeRecord = {
    purpose,
    recipient,
    token: createSecret(),
    code: createOneTimeCode(),
    wrongTries: 0,
  };
  // Leaves at most one code for a purpose and recipient, so a lookup by recipient can't hit an
  // older one.
  world.codes = world.codes.filter((old) => old.purpose !== purpose || old.recipient !== recipient);
  world.codes.push(code);
  world.messages.push({
    to: recipient,
    text: `${code.code} is your code (${purpose}).`,
    code: code.code,
    sentAt: world.now(),
  });
  return code.token;
}

export type CodeCheck =
  { outcome: 'right'; recipient: string } | { outcome: 'wrong' | 'too many tries' };

/** A right code works once. A code is looked up by the token of its sending, or by its recipient. */
export function redeemCode(
  world: World,
  purpose: CodePurpose,
  sent: { token: string } | { recipient: string },
  entered: string,
): CodeCheck {
  const code = world.codes.find(
    (candidate) =>
      candidate.purpose === purpose &&
      ('token' in sent ? candidate.token === sent.token : candidate.recipient === sent.recipient),
  );
  if (!code) return { outcome: 'wrong' };
  // Comes before the comparison, so even the right code is refused after five wrong tries, until a
  // new one is sent.
  if (code.wrongTries >= MOST_WRONG_TRIES) return { outcome: 'too many tries' };
  if (code.code !== entered) {
    code.wrongTries += 1;
    // The fifth wrong try already reports the lock.
    return { outcome: code.wrongTries >= MOST_WRONG_TRIES ? 'too many tries' : 'wrong' };
  }
  world.codes = world.codes.filter((other) => other !== code);
  return { outcome: 'right', recipient: code.recipient };
}
