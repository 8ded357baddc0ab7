/*
 * Builds the yup rules by which EmailUpdate checks the two typings of a new address.
 */
import { object, string } from 'yup';
import { isValidEmail } from '#/core/formats/text';
import type { Translate } from '#/i18n/i18n';

/** Blanks around the address are overlooked, but not around its second typing. */
export function createEmailRules(t: Translate) {
  return object({
    email: string()
      .trim()
      .required(t('emailUpdate.emailRequiredText'))
      .test('address', t('emailUpdate.emailInvalidText'), isValidEmail),
    confirmEmail: string()
      .required(t('emailUpdate.confirmEmailRequiredText'))
      .test(
        'same',
        t('emailUpdate.confirmEmailInvalidText'),
        (address, { parent }) => address === parent.email,
      ),
  });
}
