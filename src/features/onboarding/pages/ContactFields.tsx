/*
 * Provides the name, email and phone fields of a contact form, two of which may be locked. The
 * locks depend on flags that are read from the form's values, not from props, so the form has to
 * carry them beside the answers.
 */
import { useTranslation } from '#/i18n/i18n';
import { Check } from '#/quarl/icons/Check';
import { TextField } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { testId } from '#/shared/theme/testIds';

/** What the form knows of the user beside the answers. */
type ContactForm = {
  contactEmailHelpText?: string;
  /**
   * If absent, the address counts as not verified and can be changed.
   */
  isEmailVerified?: boolean;
  /**
   * If absent, the user counts as signed up by phone, so the number is locked.
   */
  isSignUpViaEmail?: boolean;
};

export function ContactName() {
  const { t } = useTranslation();
  return (
    <TextField
      name="contactName"
      label={t('activation.contactName')}
      autoCapitalize="none"
      testID={testId('contact-name-input')}
    />
  );
}

/** A verified address can't be changed. */
export function ContactEmail({ disabled = false }: { disabled?: boolean }) {
  const { t } = useTranslation();
  // Either reason is enough to lock the field: passing disabled as false doesn't open a verified
  // address.
  const { contactEmailHelpText, isEmailVerified = false } = useFormContext<ContactForm>().values;
  return (
    <TextField
      name="contactEmail"
      label={t('activation.contactEmail')}
      helpText={contactEmailHelpText}
      autoCapitalize="none"
      disabled={disabled || isEmailVerified}
      iconRight={isEmailVerified ? Check : undefined}
      testID={testId('contact-email-input')}
    />
  );
}

/** Users who signed up by phone have verified their number, which can't be changed. */
export function ContactNumber() {
  const { t } = useTranslation();
  const { isSignUpViaEmail = false } = useFormContext<ContactForm>().values;
  return (
    <TextField
      name="contactNumber"
      label={t('activation.contactNumber')}
      autoCapitalize="none"
      disabled={!isSignUpViaEmail}
      testID={testId('contact-number-input')}
    />
  );
}
