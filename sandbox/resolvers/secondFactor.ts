/*
 * Checks the second factor, a code sent to the user's phone or the account password, and sends
 * those codes. Both ways of `loginTwoFactor` end in `acceptSecondFactor`, which treats a finished
 * and an unfinished session differently. Codes are sent and redeemed under the same purpose and
 * phone number, so the two sides have to change together.
 */
import type { DomainResolvers } from '../schema';
import { openSession } from '../sessions';
import { grantStepUpPass, refuse, signedIn, signingIn, type UserVisit } from '../visit';
import { checkPassword, hasProvedAccount } from '../world/accounts';
import { hasHadTooManyCodes, redeemCode, sendCode } from '../world/codes';
import { DONE, decline } from './outcomes';
import { refuseCode, refuseSignIn, welcome } from './session';

function getPhone({ user }: UserVisit): string {
  return user.phone ?? refuse('Your account has no phone number.');
}

function sendSecondFactor(visit: UserVisit) {
  const phone = getPhone(visit);
  if (hasHadTooManyCodes(visit.world, phone)) return decline('Too many codes were sent.');
  sendCode(visit.world, 'second factor', phone);
  return DONE;
}

/** Finishes a sign-in, or lets a user who is already signed in make one sensitive change. */
function acceptSecondFactor(visit: UserVisit) {
  const { session, user } = visit;
  // A complete session stays as it is and gains a step-up pass, which the sensitive changes spend.
  if (session.isComplete) grantStepUpPass(visit);
  else {
    // The second factor alone may not finish the sign-in: if the account is still unproved for
    // this source, the new session stays incomplete.
    const isComplete = hasProvedAccount(user, session.source);
    openSession(visit, { userId: user.id, source: session.source, isComplete });
  }
  return welcome(user, session.source);
}

export const secondFactorResolvers: DomainResolvers = {
  Mutation: {
    loginTwoFactor: signingIn(({ code }: { code: string }, visit) => {
      const phone = getPhone(visit);
      const check = redeemCode(visit.world, 'second factor', { recipient: phone }, code);
      return check.outcome === 'right' ? acceptSecondFactor(visit) : refuseCode(check);
    }),
    loginTwoFactorPassword: signingIn(({ password }: { password: string }, visit) =>
      checkPassword(visit.user, password)
        ? acceptSecondFactor(visit)
        : refuseSignIn('Your password is not correct.', 'BAD_REQUEST_2FA_LOGIN_INCORRECT_PASSWORD'),
    ),
    resendTwoFactorLoginOtp: signingIn((_args, visit) => sendSecondFactor(visit)),
    userOtp: signedIn((_args, visit) => sendSecondFactor(visit)),
    userOtpVerify: signedIn(({ otp }: { otp: string }, visit) => {
      const recipient = getPhone(visit);
      // The code is matched by the phone number of the signed-in user, so the caller needs no
      // token.
      const { outcome } = redeemCode(visit.world, 'second factor', { recipient }, otp);
      // A right code only yields this answer; no session is opened and no step-up pass is granted
      // here.
      if (outcome === 'right') return { ...DONE, errorCode: 'VALID_RESPONSE' };
      return { ...decline('This OTP is not correct.'), errorCode: 'INVALID_OTP' };
    }),
  },
};
