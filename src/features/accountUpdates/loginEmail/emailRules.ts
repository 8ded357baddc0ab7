import type { TFunction } from 'i18next';
import { object, string } from 'yup';
import { isValidEmail } from '#/core/formats/text';

/** Blanks around the address are overlooked, but not around its second typing. */
export function createEmailRules(t: TFunction) {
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
