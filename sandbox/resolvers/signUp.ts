/*
 * Opens accounts by e-mail and password, by OAuth or by phone, and lets a signed-in user prove a
 * contact e-mail. The e-mail way creates the account first and leaves its session incomplete until
 * the code is redeemed; the phone way sends a code first and creates the account only once it is
 * redeemed. All three ways end in register, after a check that the address or number is free. A
 * code is redeemed under the purpose it was sent with, so the purpose strings must stay the same
 * on both sides.
 */
import { createNewMerchant } from '../scenarios/merchants';
import { getCountry } from '../scenarios/organisations';
import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { openSession } from '../sessions';
import { anyone, protectProofs, requireCompleteSession, signedIn, type Visit } from '../visit';
import { findUserByEmail, findUsersByPhone, isMobileNumber, isStrong } from '../world/accounts';
import { type CaptchaProof, isPerson } from '../world/captcha';
import { hasHadTooManyCodes, redeemCode, sendCode } from '../world/codes';
import { createId } from '../world/ids';
import type { UserRecord } from '../world/records';
import { createUser } from '../world/users';
import { DONE, decline } from './outcomes';
import { type PhoneInput, signIn } from './session';

/** The new owner gets a business of their own, of which nothing is known yet. */
function register({ world, organisationId }: Visit, details: Partial<UserRecord>) {
  // The details are spread last, so an id or organisationId among them would win over the ones
  // given here.
  const user = createUser({ id: createId(), organisationId, ...details });
  const merchant = createNewMerchant(createId(), null, world.now());
  merchant.country = getCountry(organisationId);
  // The three records belong together: a user's roles and merchants are found through the
  // membership, so without it the new owner would have no business.
  world.users.push(user);
  world.merchants.push(merchant);
  world.memberships.push({ userId: user.id, merchantId: merchant.id, role: 'OWNER' });
  return { user, merchant };
}

type GoogleSignUp = { email: string; idToken: string };

type EmailSignUp = CaptchaProof & { email: string; password: string; confirmPassword: string };

/**
 * The token is the one that registerMerchant returned, and the contact must be the number it was
 * asked for.
 */
type MobileCode = CaptchaProof & {
  contact: PhoneInput;
  otp: string;
  token: string;
  signupCampaign?: SchemaType<'UserSignupCampaignEnum'>;
};

const NO_PERSON = 'The captcha was not solved.';
const EMAIL_TAKEN = 'The email has already been taken.';
const NUMBER_TAKEN = 'The mobile number has already been taken.';

export const signUpResolvers: DomainResolvers = {
  Mutation: {
    registerEmail: anyone((signUp: EmailSignUp, visit) => {
      const { email, password, confirmPassword } = signUp;
      const fail = (message: string) => decline(message, 'RegisterEmailError');
      // The checks stand before register, so a refused sign-up adds no user, merchant or
      // membership. The first one that fails decides the message.
      if (!isPerson(signUp)) return fail(NO_PERSON);
      if (findUserByEmail(visit, email)) return fail(EMAIL_TAKEN);
      if (password !== confirmPassword) return fail('The passwords differ.');
      if (!isStrong(password)) return fail('The password is too weak.');
      const { user, merchant } = register(visit, { email, password, isSignUpViaEmail: true });
      // The session stays incomplete until registerEmailVerify redeems the code sent below.
      openSession(visit, { userId: user.id, source: 'EMAIL', isComplete: false });
      return {
        __typename: 'RegisterEmailSuccess',
        ...DONE,
        email,
        userId: user.id,
        merchantId: merchant.id,
        token: sendCode(visit.world, 'email verification', email),
      };
    }),

    // Also proves the contact e-mail that a user gives who signed up by phone.
    registerEmailVerify: anyone(({ token, otp }: { token: string; otp: string }, visit) => {
      const { world } = visit;
      // The token is tried as a contact code first. Every outcome but 'right' falls through to the
      // sign-up purpose below, which is how one mutation serves both kinds of token.
      const contact = redeemCode(world, 'contact email', { token }, otp);
      if (contact.outcome === 'right') {
        // This branch changes an existing account, so it needs a complete session; the sign-up
        // branch below has to work without one.
        const userVisit = requireCompleteSession(visit);
        protectProofs(userVisit);
        const { user } = userVisit;
        // Somebody else may have taken the address since the code was sent, so it is checked
        // again. The user's own address passes.
        const owner = findUserByEmail(visit, contact.recipient);
        if (owner && owner !== user) {
          return decline(EMAIL_TAKEN, 'RegisterEmailVerifyResponseFailure');
        }
        // The address is taken from the redeemed code, so what is stored is what was proved.
        Object.assign(user, { email: contact.recipient, isEmailVerified: true });
        return { __typename: 'RegisterEmailVerifyResponseSuccess', success: true, user };
      }
      const signUp = redeemCode(world, 'email verification', { token }, otp);
      // Gives false for a code that isn't right and undefined when no user has the address; both
      // get the same refusal.
      const user = signUp.outcome === 'right' && findUserByEmail(visit, signUp.recipient);
      if (!user) {
        return decline('This OTP is not correct.', 'RegisterEmailVerifyResponseFailure');
      }
      user.isEmailVerified = true;
      signIn(visit, user, 'EMAIL');
      return { __typename: 'RegisterEmailVerifyResponseSuccess', success: true, user };
    }),

    registerOAuth: anyone(({ email, idToken }: GoogleSignUp, visit) => {
      if (!idToken) {
        return {
          __typename: 'RegisterOAuthInvalidTokenError',
          message: 'Google did not confirm you.',
        };
      }
      if (findUserByEmail(visit, email)) {
        return {
          __typename: 'RegisterOAuthEmailExist',
          message: EMAIL_TAKEN,
        };
      }
      const { user } = register(visit, { email, isSignUpViaEmail: true, isEmailVerified: true });
      return signIn(visit, user, 'EMAIL');
    }),

    registerMerchant: anyone(({ contact }: { contact: PhoneInput }, visit) => {
      // Only a code is sent here. No user exists until registerMobileVerify, so leaving off at
      // this point leaves no account behind.
      const { world } = visit;
      const fail = (message: string) => decline(message, 'RegisterMerchantResponseFailure');
      if (!isMobileNumber(contact.number)) return fail('The mobile number is not valid.');
      if (findUsersByPhone(visit, contact.number).length > 0) {
        return fail(NUMBER_TAKEN);
      }
      if (hasHadTooManyCodes(world, contact.number)) {
        return fail('Too many codes were sent. Try again later.');
      }
      return {
        __typename: 'RegisterMerchantResponseSuccess',
        ...DONE,
        token: sendCode(world, 'phone verification', contact.number),
      };
    }),

    registerMobileVerify: anyone((signUp: MobileCode, visit) => {
      const { contact, otp, token, signupCampaign } = signUp;
      // Adds the errorCode field to the usual refusal; it is null unless a caller names one.
      const fail = (message: string, errorCode: string | null = null) => ({
        ...decline(message, 'RegisterMobileVerifyResponseFailure'),
        errorCode,
      });
      // Comes before redeemCode, so a failed captcha never reaches the code.
      if (!isPerson(signUp)) return fail(NO_PERSON);
      const check = redeemCode(visit.world, 'phone verification', { token }, otp);
      // A right code is not enough: a token sent to one number can't register another. Only too
      // many tries get an errorCode; a wrong code and a wrong number both leave it null.
      if (check.outcome !== 'right' || check.recipient !== contact.number) {
        return fail(
          'This OTP is not correct.',
          check.outcome === 'too many tries' ? 'BAD_REQUEST_OTP_MAXIMUM_ATTEMPTS_REACHED' : null,
        );
      }
      // Two people can hold codes for the same number, as registerMerchant checks it only when
      // sending. Whoever redeems second is stopped here.
      if (findUsersByPhone(visit, contact.number).length > 0) {
        return fail(NUMBER_TAKEN, 'BAD_REQUEST_CONTACT_MOBILE_ALREADY_EXISTS');
      }
      const { user } = register(visit, {
        phone: contact.number,
        isContactNumberVerified: true,
        signupCampaign: signupCampaign ?? null,
      });
      signIn(visit, user, 'PHONE');
      return { __typename: 'RegisterMobileVerifyResponseSuccess', ...DONE, user };
    }),

    merchantContactEmailOtpSend: signedIn(({ email }: { email: string }, visit) => {
      protectProofs(visit);
      const { world, user } = visit;
      const owner = findUserByEmail(visit, email);
      // An address that is already the user's own doesn't count as taken, so it can still be
      // proved.
      if ((owner && owner !== user) || hasHadTooManyCodes(world, email)) {
        return decline(
          owner ? EMAIL_TAKEN : 'Too many codes were sent.',
          'MerchantContactEmailOtpSendFailureResponse',
        );
      }
      // The user record keeps its old address for now; registerEmailVerify stores the new one when
      // this token comes back with the right code.
      return {
        __typename: 'MerchantContactEmailOtpSendSuccessResponse',
        ...DONE,
        otpVerificationToken: sendCode(world, 'contact email', email),
      };
    }),
  },
};
