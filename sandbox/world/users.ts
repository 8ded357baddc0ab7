/*
 * Fills in a user record with unverified, unlocked defaults; the caller must bring the id and
 * organisation, and whatever else it passes replaces the default.
 */
import type { UserRecord } from './records';

/** Someone who has proved nothing yet. */
export function createUser(
  details: Partial<UserRecord> & Pick<UserRecord, 'id' | 'organisationId'>,
): UserRecord {
  return {
    name: '',
    email: null,
    phone: null,
    password: null,
    newEmail: null,
    isSignUpViaEmail: false,
    isEmailVerified: false,
    isContactNumberVerified: false,
    isAccountLocked: false,
    wrongPasswords: 0,
    isTwoFactorEnabled: false,
    isTwoFactorEnforced: false,
    signupCampaign: null,
    ...details,
  };
}
