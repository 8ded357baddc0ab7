/*
 * Passes a new session's user to analytics twice: as a profile with traits, and as the context for
 * later events. What the server answered wins over what the user typed.
 */
import AnalyticsTracker, { setAnalyticsUserContext } from '#/core/analytics/AnalyticsTracker';
import { makePhoneNumber } from '#/core/formats/phoneNumbers';
import type { SignedInAnswer } from './authAnswer';

type Identity = {
  answer: SignedInAnswer;
  merchantId: string;
  /** What the user typed, where the answer doesn't tell. */
  email?: string;
  phone?: string;
};

const UNKNOWN_LOGIN_SOURCE = 'INVALID_LOGIN_SOURCE_Auth';

/** Tells analytics and error reports whose events follow. */
export function identifyUser({ answer, merchantId, ...typed }: Identity) {
  const { user, source } = answer;
  const email = user.email || typed.email;
  const phone = user.phone?.number
    ? makePhoneNumber({ ...user.phone, number: user.phone.number })
    : typed.phone;

  AnalyticsTracker.identify({
    id: user.id,
    properties: { merchantId, ...(email && { email }), ...(phone && { phone }) },
  });
  // With source 'EMAIL' the address is the login source, otherwise the phone number. If the chosen
  // one is missing, the other isn't tried: the placeholder is sent.
  setAnalyticsUserContext({
    userId: user.id,
    merchantId,
    loginSource: (source === 'EMAIL' ? email : phone) || UNKNOWN_LOGIN_SOURCE,
    userRole: user.roles[0]?.payments ?? '',
  });
}
