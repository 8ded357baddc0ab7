import { useTranslation } from '#/i18n/i18n';
import { TextField } from '#/shared/forms/TextField';
import { ActivationCard } from './ActivationCard';
import { ActivationFormField } from './ActivationFormField';

/** Asks users who signed up by phone for their name, since they have no tab for contact details. */
export function ContactNameCard() {
  const { t } = useTranslation();
  return (
    <ActivationCard
      title={t('activation.contactDetails')}
      eventTitle="Business Details Card"
      tab="businessOverview"
    >
      <ActivationFormField name="contactName" eventName="Contact Name">
        {(field) => (
          <TextField
            {...field}
            label={t('activation.contactName')}
            autoComplete="name"
            autoCapitalize="none"
            returnKeyType="done"
          />
        )}
      </ActivationFormField>
    </ActivationCard>
  );
}
