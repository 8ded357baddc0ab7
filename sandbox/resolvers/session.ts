/*
 * Signs users in by email and password, Google, phone code or account verification, and ends
 * sessions. Each successful way leads to `signIn`, which opens a session and decides whether it is
 * complete. An incomplete one is carried on by the `signingIn` mutations, here for the email code
 * and elsewhere for the second factor. Codes are sent under a purpose and must be redeemed under
 * the same one, with the token from the sending call linking the two. Most failures come back as
 * typed replies, not through `refuse`.
 */
import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { closeSession, openSession, renewSession } from '../sessions';
import { anyone, refuse, signingIn, type Visit } from '../visit';
import {
  checkPassword,
  findUserByEmail,
  findUsersByPhone,
  hasProvedAccount,
} from '../world/accounts';
import { type CodeCheck, hasHadTooManyCodes, redeemCode, sendCode } from '../world/codes';
import type { SessionRecord, UserRecord } from '../world/records';
import { DONE, decline } from './outcomes';

export type PhoneInput = { number: string };

type AccountArguments = { email?: string; phone?: PhoneInput; password: string };

const LOCKED = 'Your account is locked.';

function findOrganisation({ world }: Visit, domain: string) {
  const organisation = world.organisations.find((candidate) => candidate.domain === domain);
  return organisation ?? refuse('There is no organisation at this address.');
}

export function refuseSignIn(message: string, errorCode: SchemaType<'AuthErrorCodeEnum'>) {
  return { __typename: 'AuthUnauthenticated', message, errorCode };
}

/**
 * Every outcome but 'too many tries' reads as an incorrect code, even 'right'. Callers rely on
 * that when a right code belongs to another recipient.
 */
export function refuseCode({ outcome }: CodeCheck) {
  return outcome === 'too many tries'
    ? refuseSignIn(
        'Too many wrong codes. Ask for a new one.',
        'BAD_REQUEST_OTP_MAXIMUM_ATTEMPTS_REACHED',
      )
    : refuseSignIn('This OTP is not correct.', 'BAD_REQUEST_INCORRECT_OTP');
}

/**
 * The reply is the same for a complete and an incomplete session; `userAuthentication` tells the
 * two apart.
 */
export function welcome(user: UserRecord, source: SessionRecord['source']) {
  return { __typename: 'AuthUser', ...DONE, message: 'Signed in', source, user };
}

/**
 * Opens a session, which can do nothing but finish the sign-in until the second factor is given and
 * the account is proved.
 */
export function signIn(visit: Visit, user: UserRecord, source: SessionRecord['source']) {
  const needsSecondFactor = user.isTwoFactorEnabled || user.isTwoFactorEnforced;
  // Both conditions must hold. A user with a verified email but two-factor switched on still gets
  // an incomplete session, which `acceptSecondFactor` replaces later.
  const isComplete = !needsSecondFactor && hasProvedAccount(user, source);
  openSession(visit, { userId: user.id, source, isComplete });
  // Only a sign-in by email sends the code by itself. After a sign-in by phone, the user has to
  // request one with `resendTwoFactorLoginOtp` or give the password instead.
  if (needsSecondFactor && source === 'EMAIL' && user.phone) {
    sendCode(visit.world, 'second factor', user.phone);
  }
  return welcome(user, source);
}

function sendSignInCode(visit: Visit, phone: string, kind: 'LoginOtp' | 'LoginOtpResend') {
  // The kind is the stem of the reply's type name: 'LoginOtpResend' gives 'LoginOtpResendError'
  // here and 'LoginOtpResendSuccess' at the end.
  const fail = (message: string, errorCode: SchemaType<'LoginOtpErrorCodeEnum'>) => ({
    ...decline(message, `${kind}Error`),
    errorCode,
  });
  const { world } = visit;
  // The number must lead to exactly one account. None leaves `user` undefined, and a second one
  // lands in `others`; each case has its own error code.
  const [user, ...others] = findUsersByPhone(visit, phone);
  if (!user) {
    return fail('No account uses this number.', 'BAD_REQUEST_NO_ACCOUNTS_ASSOCIATED');
  }
  if (others.length > 0) {
    return fail('Several accounts use this number.', 'BAD_REQUEST_MULTIPLE_ACCOUNTS_ASSOCIATED');
  }
  if (!user.isContactNumberVerified) {
    return fail('This number is not verified.', 'BAD_REQUEST_CONTACT_MOBILE_NOT_VERIFIED');
  }
  if (user.isAccountLocked) {
    return fail('This account is locked.', 'BAD_REQUEST_OTP_LOGIN_LOCKED');
  }
  // The limit is tested right before sending, so a request that fails an earlier check reports
  // that reason first.
  if (hasHadTooManyCodes(world, phone)) {
    return fail('Too many codes were sent.', 'BAD_REQUEST_MAXIMUM_SMS_LIMIT_REACHED');
  }
  const token = sendCode(world, 'sign-in', phone);
  return { __typename: `${kind}Success`, ...DONE, message: 'OTP sent', token };
}

/**
 * The email wins if both are given. For a phone number shared by several accounts the first match
 * is taken, and with neither argument the result is undefined.
 */
function findAccount(visit: Visit, { email, phone }: Pick<AccountArguments, 'email' | 'phone'>) {
  if (email) return findUserByEmail(visit, email);
  return phone && findUsersByPhone(visit, phone.number)[0];
}

function sendAccountVerification(visit: Visit, account: AccountArguments) {
  const { world } = visit;
  const user = findAccount(visit, account);
  // The code goes to the address stored on the account, not to the one typed in.
  const recipient = account.email ? user?.email : user?.phone;
  // An unknown account, a missing address and a wrong password share one answer, so the reply does
  // not reveal which of them it was.
  if (!user || !recipient || !checkPassword(user, account.password)) {
    return {
      ...decline('Your password is not correct.'),
      errorCode: 'BAD_REQUEST_INCORRECT_PASSWORD',
    };
  }
  if (hasHadTooManyCodes(world, recipient)) {
    return {
      ...decline('Too many codes were sent.'),
      errorCode: 'BAD_REQUEST_EMAIL_VERIFICATION_OTP_SEND_THRESHOLD_EXHAUSTED',
    };
  }
  // `accountVerify` picks its purpose by the same test; if the two differed, the code would be
  // looked up under another purpose than it was sent for.
  const purpose = account.email ? 'email verification' : 'phone verification';
  return { ...DONE, token: sendCode(world, purpose, recipient) };
}

export const sessionResolvers: DomainResolvers = {
  Query: {
    organisationInformation: anyone(({ domainName }: { domainName: string }, visit) =>
      findOrganisation(visit, domainName),
    ),
    organisationInformationByDomain: anyone(({ domain }: { domain: string }, visit) =>
      findOrganisation(visit, domain),
    ),
    userAuthentication: anyone((_args, visit) => {
      // An unfinished session is renewed as well, though `isAuthenticated` stays false until it is
      // complete.
      if (visit.session) renewSession(visit, visit.session);
      return { isAuthenticated: visit.session?.isComplete ?? false };
    }),
  },

  Mutation: {
    loginEmail: anyone(({ email, password }: { email: string; password: string }, visit) => {
      const user = findUserByEmail(visit, email);
      if (user && checkPassword(user, password)) return signIn(visit, user, 'EMAIL');
      return refuseSignIn(
        user?.isAccountLocked ? LOCKED : 'Your email or password is not correct.',
        'LOGIN_UNAUTHENTICATED',
      );
    }),

    // No token here was signed by Google, so any that is not empty counts.
    loginOAuth: anyone(({ email, idToken }: { email: string; idToken: string }, visit) => {
      if (!idToken) return refuseSignIn('Google did not confirm you.', 'LOGIN_UNAUTHENTICATED');
      const user = findUserByEmail(visit, email);
      if (!user) return { __typename: 'AuthUnregistered', message: 'No account uses this email.' };
      // No password is checked on this path, so the lock needs its own test.
      if (user.isAccountLocked) return refuseSignIn(LOCKED, 'LOGIN_UNAUTHENTICATED');
      // Set before `signIn`, which asks `hasProvedAccount` about this same record.
      user.isEmailVerified = true;
      return signIn(visit, user, 'EMAIL');
    }),

    loginOtp: anyone(({ phone }: { phone: PhoneInput }, visit) =>
      sendSignInCode(visit, phone.number, 'LoginOtp'),
    ),
    loginOtpResend: anyone(({ phone }: { phone: PhoneInput }, visit) =>
      sendSignInCode(visit, phone.number, 'LoginOtpResend'),
    ),
    loginOtpVerify: anyone(
      ({ phone, otp, token }: { phone: PhoneInput; otp: string; token: string }, visit) => {
        const check = redeemCode(visit.world, 'sign-in', { token }, otp);
        // The token alone is not enough: a right code that was sent to another number is refused
        // like a wrong one.
        if (check.outcome !== 'right' || check.recipient !== phone.number) return refuseCode(check);
        const [user] = findUsersByPhone(visit, phone.number);
        if (user?.isAccountLocked) return refuseSignIn(LOCKED, 'BAD_REQUEST_OTP_LOGIN_LOCKED');
        // If no account has the number any more, a right code is answered as a wrong one.
        return user ? signIn(visit, user, 'PHONE') : refuseCode({ outcome: 'wrong' });
      },
    ),

    accountVerificationOtp: anyone((account: AccountArguments, visit) =>
      sendAccountVerification(visit, account),
    ),
    accountVerificationOtpResend: anyone((account: AccountArguments, visit) =>
      sendAccountVerification(visit, account),
    ),
    accountVerify: anyone(
      (account: { email?: string; phone?: PhoneInput; otp: string; token: string }, visit) => {
        const purpose = account.email ? 'email verification' : 'phone verification';
        const check = redeemCode(visit.world, purpose, { token: account.token }, account.otp);
        const user = findAccount(visit, account);
        const proved = account.email ? user?.email : user?.phone;
        // The code must have gone to the address now on the account, so a token obtained for one
        // account cannot verify another.
        if (!user || check.outcome !== 'right' || check.recipient !== proved) {
          return refuseCode(check);
        }
        // The email decides which flag is set, just as it decided the purpose, so only the address
        // that received the code counts as proved.
        user[account.email ? 'isEmailVerified' : 'isContactNumberVerified'] = true;
        return signIn(visit, user, account.email ? 'EMAIL' : 'PHONE');
      },
    ),

    // The first call brings no token, so the address comes from the unfinished session.
    resendEmailOtp: signingIn((_args, { world, user }) => {
      // A session can also belong to a user who signed in by phone and has no email.
      if (!user.email) return refuse('The account has no email.');
      if (hasHadTooManyCodes(world, user.email)) {
        return decline('Too many codes were sent.');
      }
      return {
        ...DONE,
        token: sendCode(world, 'email verification', user.email),
      };
    }),
    loginEmailVerify: signingIn(({ otp, token }: { otp: string; token: string }, visit) => {
      const check = redeemCode(visit.world, 'email verification', { token }, otp);
      // The code has to match the email of the user in this session, whatever token is sent.
      if (check.outcome !== 'right' || check.recipient !== visit.user.email)
        return refuseCode(check);
      visit.user.isEmailVerified = true;
      // Runs the whole sign-in again instead of marking the session complete, so a user with
      // two-factor still has to give the second factor.
      return signIn(visit, visit.user, 'EMAIL');
    }),

    // Unknown addresses get the same answer, so that nobody can find out who is a customer.
    resetPasswordEmail: anyone(({ email }: { email: string }, { world }) => {
      const text = 'Follow the link to choose a new password.';
      world.messages.push({ to: email, text, code: null, sentAt: world.now() });
      return { emailSent: true };
    }),

    userLogout: anyone((_args, visit) => {
      closeSession(visit);
      return { isLoggedOut: true };
    }),
  },
};
