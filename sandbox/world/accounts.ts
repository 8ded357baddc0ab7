import type { SessionRecord, UserRecord } from './records';
import type { World } from './world';

const MOST_WRONG_PASSWORDS = 10;

/** An address or number belongs to one account in each organisation. */
type Organisation = { world: World; organisationId: string };

export function findUserByEmail({ world, organisationId }: Organisation, email: string) {
  const wanted = email.trim().toLowerCase();
  return world.users.find(
    (user) => user.organisationId === organisationId && user.email?.toLowerCase() === wanted,
  );
}

export function findUsersByPhone(
  { world, organisationId }: Organisation,
  phone: string,
): UserRecord[] {
  return world.users.filter(
    (user) => user.organisationId === organisationId && user.phone === phone,
  );
}

/** Whether it is a number as accounts have it: ten digits, without a country code. */
export function isMobileNumber(text: string) {
  return /^\d{10}$/.test(text);
}

/** Whether a new password has eight characters, with a letter and a digit among them. */
export function isStrong(password: string) {
  return password.length >= 8 && /[a-z]/i.test(password) && /\d/.test(password);
}

/** Locks the account after too many wrong passwords. */
export function checkPassword(user: UserRecord, password: string): boolean {
  if (user.isAccountLocked || user.password === null) return false;
  if (user.password === password) {
    user.wrongPasswords = 0;
    return true;
  }
  user.wrongPasswords += 1;
  user.isAccountLocked = user.wrongPasswords >= MOST_WRONG_PASSWORDS;
  return false;
}

/** The address or number that the user signed up with has been proved. */
export function isAccountVerified(user: UserRecord): boolean {
  return user.isSignUpViaEmail ? user.isEmailVerified : user.isContactNumberVerified;
}

/** Whoever signs in by a code to their phone has proved the account by it. */
export function hasProvedAccount(user: UserRecord, source: SessionRecord['source']): boolean {
  return source === 'PHONE' || isAccountVerified(user);
}
