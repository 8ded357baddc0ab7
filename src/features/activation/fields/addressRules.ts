/*
 * Builds the yup rules for the registered and the operational address, which share their text,
 * city and PIN rules and differ only in the message for a missing state.
 */
import { string } from 'yup';
import { STATES } from '#/features/activation/record/states';
import type { Translate } from '#/i18n/i18n';

/**
 * Six digits, the first not zero: 560038 passes, 060038 and 56003 do not.
 */
export const PIN_CODE = /^[1-9]\d{5}$/;
const LETTERS_AND_BLANKS = /^[a-z ]*$/i;

/** For the fields of both address cards. */
export function createAddressRules(t: Translate) {
  const text = string().trim().required(t('activation.required'));
  const city = text.matches(LETTERS_AND_BLANKS, t('businessDetailsValidationSchema.invalidCity'));
  const pin = string()
    .trim()
    .matches(PIN_CODE, t('businessDetailsValidationSchema.invalidPinCode'));
  // Compares with the keys of `STATES`, so the form must hold a state's key.
  const createStateRule = (message: string) => string().oneOf(Object.keys(STATES), message);

  return {
    businessRegisteredAddress: text,
    businessRegisteredState: createStateRule(t('activation.required')),
    businessRegisteredCity: city,
    businessRegisteredPin: pin,
    businessOperationAddress: text,
    businessOperationState: createStateRule(
      t('businessDetailsValidationSchema.operationalAddressStateRequired'),
    ),
    businessOperationCity: city,
    businessOperationPin: pin,
  };
}
