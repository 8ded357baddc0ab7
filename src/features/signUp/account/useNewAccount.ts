/*
 * Stores the session of a newly registered account and passes on introduce and openApp, so that
 * sign-ups by e-mail and by phone enter the app the same way. Callers await storeAccount, then
 * introduce, and run openApp last. When one of its awaited steps rejects, storeAccount rejects
 * too, and the caller decides what the user sees.
 */
import { useApolloClient } from '@apollo/client/react';
import {
  FirebaseConversionEvents,
  setAnalyticsUserContext,
  trackFirebaseConversionEvent,
} from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import AuthStorage from '#/core/store/AuthStorage';
import { resetLockTimeout } from '#/features/auth/lock/useDeviceLock';
import type { SignedInUser } from '#/features/auth/session/authAnswer';
import { forgetOtherUser } from '#/features/auth/session/forgetOtherUser';
import { storeIdentity } from '#/features/auth/session/storeIdentity';
import { useAppEntry } from '#/features/auth/session/useAppEntry';
import { useForgetStepUp } from '#/features/auth/stepUp/useForgetStepUp';
import type { AuthSourceEnum } from '#/graphql/generated/enums';

type NewAccount = {
  user: Pick<SignedInUser, 'id' | 'name' | 'email' | 'roles'>;
  merchantId: string;
  source: AuthSourceEnum;
  /** The number or address that has been proved. */
  contact: string | null | undefined;
};

/** The way from a proved number or address into the app. */
export function useNewAccount(screen: AppScreenName) {
  const client = useApolloClient();
  const forgetStepUp = useForgetStepUp();
  const { introduce, openApp } = useAppEntry('Dev-Signup Merchant Data');

  /** Stores the new account's session, and fails if the device can't keep it. */
  async function storeAccount({ user, merchantId, source, contact }: NewAccount) {
    forgetStepUp();
    // Has to finish before the writes below, or it could clear what they store for the new user.
    await forgetOtherUser(client, user);
    // One failed write skips everything after it, so no conversion is counted, though the other
    // writes may still go through. A 'PHONE' account without a contact gets '-' under
    // USER_PHONE_NUMBER, and its loginSource below becomes the INVALID_LOGIN_SOURCE_ text with the
    // screen's name.
    await Promise.all([
      storeIdentity(user, merchantId),
      AuthStorage.setItem(source === 'EMAIL' ? 'USER_EMAIL' : 'USER_PHONE_NUMBER', contact || '-'),
      AuthStorage.setItem('USER_LOGIN_SOURCE', source),
      AuthStorage.setItem('NEW_SIGNUP', 'true'),
    ]);
    trackFirebaseConversionEvent({ event: FirebaseConversionEvents.MERCHANT_SIGNUP });
    setAnalyticsUserContext({
      userId: user.id,
      merchantId,
      loginSource: contact || `INVALID_LOGIN_SOURCE_${screen}`,
      userRole: user.roles[0]?.payments ?? '',
    });
    await resetLockTimeout();
  }

  return { storeAccount, introduce, openApp };
}
