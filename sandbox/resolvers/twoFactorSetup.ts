/*
 * Lets a signed-in user gain a password or a proved phone number, and switch the second factor on
 * or off. Moving to a new number takes three calls in order: an identity check by e-mail puts a
 * token on the session, that token allows a code to be sent to the new number, and the right code
 * stores the number and clears the token. Each flow has its own code purpose.
 */
import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { hasStepUpPass, protectProofs, signedIn, type UserVisit } from '../visit';
import { isMobileNumber, isStrong } from '../world/accounts';
import { hasHadTooManyCodes, redeemCode, sendCode } from '../world/codes';
import { createSecret } from '../world/ids';
import { DONE, decline } from './outcomes';
import type { PhoneInput } from './session';

/**
 * Both ways of proving a number end here, so the number and its verified mark are set together.
 */
function confirmPhone(visit: UserVisit, phone: string) {
  Object.assign(visit.user, { phone, isContactNumberVerified: true });
}

type OtpRequest = {
  action: SchemaType<'TwoFactorActionTypeEnum'>;
  medium: SchemaType<'TwoFactorOtpMediumEnum'>;
};

/** Setting two-factor authentication up, and turning it off. */
export const twoFactorSetupResolvers: DomainResolvers = {
  Query: {
    twoFactorPasswordEnabled: signedIn((_args, { user }) => ({
      __typename: 'TwoFactorPasswordEnabledSuccessResponse',
      ...DONE,
      isPasswordEnabled: user.password !== null,
    })),
  },

  Mutation: {
    twoFactorPasswordCreate: signedIn(
      ({ password, confirmPassword }: { password: string; confirmPassword: string }, visit) => {
        protectProofs(visit);
        const { user } = visit;
        const fail = (message: string) => decline(message, 'TwoFactorPasswordCreateErrorResponse');
        // This mutation only gives a first password; one that exists is never replaced here.
        if (user.password) return fail('You have a password already.');
        if (password !== confirmPassword) {
          return fail('The passwords differ.');
        }
        if (!isStrong(password)) return fail('The password is too weak.');
        user.password = password;
        return { __typename: 'TwoFactorPasswordCreateSuccessResponse', ...DONE, user };
      },
    ),
    twoFactorOtp: signedIn(({ action, medium }: OtpRequest, { world, user }) => {
      // The code goes to what the account already holds, not to an address from the request. Every
      // medium but SMS means e-mail, and an account without the chosen contact is refused.
      const recipient = medium === 'SMS' ? user.phone : user.email;
      if (!recipient || hasHadTooManyCodes(world, recipient)) {
        return decline('No code can be sent now.', 'TwoFactorOtpFailureResponse');
      }
      // The purpose decides who can redeem the code: twoFactorUnverifiedMobileVerify takes 'phone
      // verification' and twoFactorEmailOtpVerify takes 'identity check'.
      const purpose = action === 'VERIFY_CONTACT' ? 'phone verification' : 'identity check';
      const token = sendCode(world, purpose, recipient);
      return { __typename: 'TwoFactorOtpSuccessResponse', ...DONE, token };
    }),
    twoFactorUnverifiedMobileVerify: signedIn(
      ({ otp, token }: { otp: string; token: string }, visit) => {
        const check = redeemCode(visit.world, 'phone verification', { token }, otp);
        // A VERIFY_CONTACT code can also have gone to the e-mail address, which proves nothing
        // about the phone, so the recipient must be the user's present number. A code sent before
        // the number changed fails as well.
        if (check.outcome !== 'right' || check.recipient !== visit.user.phone) {
          return decline('This OTP is not correct.');
        }
        confirmPhone(visit, check.recipient);
        return DONE;
      },
    ),
    twoFactorEmailOtpVerify: signedIn(
      ({ otp, token }: { otp: string; token: string }, { world, session, user }) => {
        const check = redeemCode(world, 'identity check', { token }, otp);
        // An identity check sent by SMS has the phone as its recipient and is refused here, even
        // with the right code.
        if (check.outcome !== 'right' || check.recipient !== user.email) {
          return decline('This OTP is not correct.', 'TwoFactorEmailOtpVerifyFailureResponse');
        }
        // A new secret overwrites the last one, so only the latest token of this session counts.
        session.newMobileToken = createSecret();
        return {
          __typename: 'TwoFactorEmailOtpVerifySuccessResponse',
          ...DONE,
          token: session.newMobileToken,
        };
      },
    ),
    twoFactorAddMobileOtp: signedIn(
      ({ phone, token }: { phone: PhoneInput; token: string }, { world, session }) => {
        // Before the e-mail check the session holds null; the first test keeps a null token from
        // matching it.
        const isAllowed = session.newMobileToken !== null && token === session.newMobileToken;
        if (!isAllowed || !isMobileNumber(phone.number)) {
          return decline(
            'No code can be sent to this number.',
            'TwoFactorAddMobileOtpErrorResponse',
          );
        }
        // The token of this code is not returned. The next step finds the code by its recipient
        // instead.
        sendCode(world, 'new mobile', phone.number);
        return {
          __typename: 'TwoFactorAddMobileOtpSuccessResponse',
          ...DONE,
          phone: { number: phone.number, countryCode: '+91' },
        };
      },
    ),
    twoFactorAddMobileOtpVerify: signedIn(
      ({ phone, otp }: { phone: PhoneInput; otp: string }, visit) => {
        const { world, session, user } = visit;
        const recipient = phone.number;
        const { outcome } = redeemCode(world, 'new mobile', { recipient }, otp);
        // The code alone is not enough: the session must still hold the token from the e-mail
        // check.
        if (outcome !== 'right' || !session.newMobileToken) {
          return decline('This OTP is not correct.', 'TwoFactorAddMobileOtpVerifyErrorResponse');
        }
        // Cleared only on success, so a mistyped code doesn't force a new e-mail check, while
        // another change of number does.
        session.newMobileToken = null;
        confirmPhone(visit, recipient);
        return { __typename: 'TwoFactorAddMobileOtpVerifySuccessResponse', ...DONE, user };
      },
    ),
    twoFactorAuthUpdate: signedIn(
      ({ isTwoFactorEnabled }: { isTwoFactorEnabled: boolean }, visit) => {
        const { user } = visit;
        // Switching on needs a verified number or a password, since otherwise there would be
        // nothing to ask for at the next sign-in. Switching off needs a step-up pass instead,
        // whatever factors the user has.
        const hasSecondFactor = user.isContactNumberVerified || user.password !== null;
        const isAllowed = isTwoFactorEnabled ? hasSecondFactor : hasStepUpPass(visit);
        if (!isAllowed) {
          return decline('Prove your second factor first.', 'TwoFactorAuthUpdateFailureResponse');
        }
        user.isTwoFactorEnabled = isTwoFactorEnabled;
        return { __typename: 'TwoFactorAuthUpdateSuccessResponse', ...DONE, isTwoFactorEnabled };
      },
    ),
  },
};
