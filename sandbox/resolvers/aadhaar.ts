import { readFileSync } from 'node:fs';
import path from 'node:path';
import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { memberAs } from '../visit';
import { redeemCode, sendCode } from '../world/codes';
import { DETAILS_EDITORS } from '../world/roles';
import { DONE } from './outcomes';

const CAPTCHA = {
  text: 'sandbox',
  picture: readFileSync(path.join(__dirname, 'captcha.jpg'), 'base64'),
};

/** Aadhaar numbers and wrong codes with these last four digits fail with these errors. */
const TROUBLES = {
  '0003': 'UIDAI_DOWNTIME_ERROR',
  '0004': 'NO_PROVIDER_ERROR',
  '0005': 'TIME_OUT_ERROR',
  '0006': 'INVALID_RESPONSE',
  '0007': 'INVALID_SESSION_ID',
} as const;

const NUMBER_FAULTS: Record<string, SchemaType<'AadhaarCaptchaVerifyErrorTypeEnum'>> = {
  ...TROUBLES,
  '0001': 'INVALID_AADHAAR_NUMBER',
  '0002': 'MOBILE_NOT_LINKED',
};
const CODE_FAULTS: Record<string, SchemaType<'AadhaarOtpVerifyErrorTypeEnum'>> = {
  ...TROUBLES,
  '0002': 'OTP_LIMIT_EXCEEDED',
};

const ACCEPTED = { ...DONE, errorCode: 'VALID_RESPONSE' };
const fail = (errorCode: string) => ({ code: '400', success: false, errorCode });

type NumberCheck = { captcha: string; aadhaarNumber: string };
type CodeCheck = { captcha: string; otp: string; filePassword: string };

export const aadhaarResolvers: DomainResolvers = {
  Query: {
    aadhaarCaptchaV2: memberAs(DETAILS_EDITORS, () => ({
      __typename: 'AadhaarCaptchaV2SuccessResponse',
      ...DONE,
      captcha: CAPTCHA.picture,
      isSessionExpired: false,
    })),
  },

  Mutation: {
    aadhaarCaptchaVerify: memberAs(
      DETAILS_EDITORS,
      ({ captcha, aadhaarNumber }: NumberCheck, { world, merchant }) => {
        if (captcha !== CAPTCHA.text) return fail('INVALID_CAPTCHA');
        if (!/^\d{12}$/.test(aadhaarNumber)) return fail('INVALID_AADHAAR_NUMBER');
        const fault = NUMBER_FAULTS[aadhaarNumber.slice(-4)];
        if (fault) return fail(fault);
        sendCode(world, 'aadhaar', merchant.id);
        return ACCEPTED;
      },
    ),
    aadhaarOtpVerify: memberAs(
      DETAILS_EDITORS,
      ({ captcha, otp, filePassword }: CodeCheck, { world, merchant }) => {
        if (captcha !== CAPTCHA.text) return fail('INVALID_SESSION_ID');
        if (!/^\d{4}$/.test(filePassword)) return fail('INVALID_RESPONSE');
        const { outcome } = redeemCode(world, 'aadhaar', { recipient: merchant.id }, otp);
        if (outcome === 'too many tries') return fail('OTP_LIMIT_EXCEEDED');
        if (outcome === 'wrong') return fail(CODE_FAULTS[otp.slice(-4)] ?? 'INCORRECT_OTP');
        merchant.stakeholder.aadharEsignStatus = 'VERIFIED';
        return ACCEPTED;
      },
    ),
  },
};
