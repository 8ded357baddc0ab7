/*
 * Defines the lengths, starting values and yup rules for the Aadhaar form fields.
 */
import { string } from 'yup';
import type { Translate } from '#/i18n/i18n';

export const AADHAAR_NUMBER_LENGTH = 12;
/**
 * None of the rules below use this, since the code isn't among the form's fields. The code step
 * compares the length itself.
 */
export const AADHAAR_OTP_LENGTH = 6;

/** What the `AadhaarEsignCard` needs in the form around it. */
export const AADHAAR_FIELDS = { aadhaarNumber: '', aadhaarCaptcha: '' };

export function createAadhaarRules(t: Translate) {
  return {
    aadhaarNumber: string()
      .trim()
      .required(t('documentUploadSchema.documentUploadAadhaarRequired'))
      .length(AADHAAR_NUMBER_LENGTH, t('documentUploadSchema.documentUploadAadhaarNumberFormat')),
    aadhaarCaptcha: string().trim().required(t('activation.required')),
  };
}
