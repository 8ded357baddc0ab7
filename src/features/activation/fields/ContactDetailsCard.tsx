/*
 * Asks for a contact name, e-mail address and phone number, and makes room below them for further
 * content from the caller. A proven e-mail address is shown with a check mark and can't be edited.
 * The three fields are tracked, and hidden or shown for a reviewer, by `ActivationFormField`.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Check } from '#/quarl/icons/Check';
import { PhoneField } from '#/shared/forms/PhoneField';
import { TextField } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { ActivationCard, type ClarificationFields } from './ActivationCard';
import { ActivationFormField } from './ActivationFormField';

type ContactDetailsCardProps = {
  /** Whether the user has proved the e-mail address, which then stays. */
  isEmailVerified?: boolean;
  clarificationFields?: ClarificationFields;
  /** What else is asked there. */
  children?: ReactNode;
};

/** Asks how the company can reach the merchant about the account. */
export function ContactDetailsCard(props: ContactDetailsCardProps) {
  // `children` are drawn whatever `clarificationFields` holds. Content that should be absent while
  // the merchant answers a reviewer has to see to that itself, for instance by being an
  // `ActivationFormField`.
  const { isEmailVerified = false, clarificationFields, children } = props;
  const { t } = useTranslation();
  const { initialValues } = useFormContext<{ contactEmail: string }>();
  // Looks at the initial value, not the current one. If the form started with an empty address,
  // the field has to stay open; judged by the current value, it would lock at the first letter
  // typed.
  const isEmailFixed = isEmailVerified && initialValues.contactEmail !== '';
  return (
    <ActivationCard
      title={t('activation.contactDetails')}
      eventTitle="Contact Details Card"
      tab="contactDetails"
      clarificationFields={clarificationFields}
    >
      <ActivationFormField name="contactName" eventName="Contact Name">
        {(field) => (
          <TextField
            {...field}
            label={t('activation.contactName')}
            helpText={t('activation.contactNameHelpText')}
            autoComplete="name"
            autoCapitalize="none"
          />
        )}
      </ActivationFormField>
      <ActivationFormField name="contactEmail" eventName="Contact Email">
        {(field) => (
          <TextField
            {...field}
            type="email"
            label={t('activation.contactEmail')}
            helpText={t('activation.contactEmailHelpText')}
            autoComplete="email"
            returnKeyType="done"
            disabled={isEmailFixed}
            iconRight={isEmailFixed ? Check : undefined}
          />
        )}
      </ActivationFormField>
      <ActivationFormField name="contactNumber" eventName="Contact Number">
        {(field) => (
          <PhoneField {...field} label={t('activation.contactNumber')} returnKeyType="done" />
        )}
      </ActivationFormField>
      {children}
    </ActivationCard>
  );
}
