/*
 * Builds the yup rules for names, the one for contacts adding a minimum length to the general one.
 */
import { string } from 'yup';
import type { Translate } from '#/i18n/i18n';

const LETTERS_AND_SPACES = /^[a-z\s]*$/i;
/**
 * Counted after trimming: "Asha" passes, "Rao" does not.
 */
const SHORTEST_CONTACT_NAME = 4;

/** For names that are compared with those on a PAN. */
export function createNameRule(t: Translate, formatMessage: string) {
  return string()
    .trim()
    .matches(LETTERS_AND_SPACES, formatMessage)
    .required(t('activation.required'));
}

export function createContactNameRule(t: Translate) {
  return createNameRule(t, t('contactDetailsValidationSchema.contactNameFormat')).min(
    SHORTEST_CONTACT_NAME,
    t('contactDetailsValidationSchema.contactNameMinimumCharacters'),
  );
}
