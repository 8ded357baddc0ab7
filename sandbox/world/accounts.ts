import type { UserRecord } from './records';
import type { World } from './world';

const MOST_WRONG_PASSWORDS = 10;

/** Accounts are looked up within one organisation, since both can know the same address. */
type Door = { world: World; organisationId: string };

export function findUserByEmail({ world, organisationId }: Door, email: string) {
  const wanted = email.trim().toLowerCase();
  return world.users.find(
    (user) => user.organisationId === organisationId && user.email?.toLowerCase() === wanted,
  );
}

export function findUsersByPhone({ world, organisationId }: Door, phone: string): UserRecord[] {
  return world.users.filter(
    (user) => user.organisationId === organisationId && user.phone === phone,
  );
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
