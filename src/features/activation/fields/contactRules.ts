/*
 * Builds the yup schema for a contact's name, email address and phone number.
 */
import { object, string } from 'yup';
import { isValidEmail } from '#/core/formats/text';
import type { Translate } from '#/i18n/i18n';
import { createContactNameRule } from './nameRules';

const TEN_DIGITS = /^\d{10}$/;

/** For the fields of `ContactDetailsCard`. */
export function createContactRules(t: Translate) {
  // Both texts below are trimmed before they are tested, so " 9876543210" passes. An empty number
  // fails the pattern, which needs ten digits.
  return object({
    contactName: createContactNameRule(t),
    contactEmail: string()
      .trim()
      .required(t('contactDetailsValidationSchema.contactEmailRequired'))
      .test('address', t('contactDetailsValidationSchema.contactEmailFormat'), isValidEmail),
    contactNumber: string()
      .trim()
      .matches(TEN_DIGITS, t('contactDetailsValidationSchema.contactNumberFormat')),
  });
}
