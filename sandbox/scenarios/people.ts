/*
 * Turns every demo sign-in into a user record. createPeople starts each person as a fully verified
 * user of KESTRANE who signed up by e-mail, then lays that person's entry in differences over it,
 * so only deviations need writing down.
 */
import { type DemoName, demoSignIns } from '../demoSignIns';
import type { UserRecord } from '../world/records';
import { createUser } from '../world/users';
import { KESTRANE, ONDREL } from './organisations';

/** How some people differ from a user with a verified e-mail address and phone number. */
const differences: Partial<Record<DemoName, Partial<UserRecord>>> = {
  twoFactorOwner: { isTwoFactorEnabled: true },
  secureOwner: { isTwoFactorEnabled: true },
  malaysianOwner: { organisationId: ONDREL },
  unverifiedEmail: { isEmailVerified: false },
  unverifiedPhone: { isContactNumberVerified: false },
  noPhone: { isContactNumberVerified: false },
  webOwner: { signupCampaign: 'EASY_ONBOARDING' },
  noPassword: { isSignUpViaEmail: false },
  phoneOwner: { isSignUpViaEmail: false, isEmailVerified: false },
  individual: { isSignUpViaEmail: false, isEmailVerified: false },
};

/**
 * Derived from the name alone, so other code can refer to a person without searching the created
 * records.
 */
export const getUserId = (person: DemoName) => `user_${person}`;

/** Everybody of `demoSignIns`. */
export function createPeople(): UserRecord[] {
  // Object.keys is typed as string[], hence the cast; it holds as long as demoSignIns has no keys
  // beyond DemoName.
  const names = Object.keys(demoSignIns) as DemoName[];
  return names.map((person) => {
    const { name, email, phone, password } = demoSignIns[person];
    // The differences must stay last, or the defaults would undo them. An empty phone or password
    // becomes null.
    return createUser({
      id: getUserId(person),
      organisationId: KESTRANE,
      name,
      email,
      phone: phone || null,
      password: password || null,
      isSignUpViaEmail: true,
      isEmailVerified: true,
      isContactNumberVerified: true,
      ...differences[person],
    });
  });
}
