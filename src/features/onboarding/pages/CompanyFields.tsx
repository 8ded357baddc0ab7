/*
 * Provides text fields for a company's website, CIN and GSTIN, to be placed inside a form. Each
 * one ties a field name to its label and keyboard settings, and the two numbers also get an edit
 * function; none of them keeps a value of its own.
 */
import { editCin } from '#/features/activation/fields/companyRules';
import { useTranslation } from '#/i18n/i18n';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { testId } from '#/shared/theme/testIds';

export function BusinessWebsite() {
  const { t } = useTranslation();
  return (
    <TextField
      name="businessWebsiteUrl"
      label={t('activation.websiteUrlLabel')}
      helpText={t('activation.labelLiveWebsiteHelpText')}
      autoCapitalize="none"
      testID={testId('website-details-input')}
    />
  );
}

/** The number's name depends on the kind of company, which the form knows. */
export function CIN() {
  // The label travels among the form's values, beside the answers. A form that shows this field
  // has to supply cinInputLabel, or the field has no label.
  const { values } = useFormContext<{ cinInputLabel?: string }>();
  return (
    <TextField
      name="cin"
      label={values.cinInputLabel}
      autoCapitalize="characters"
      edit={editCin}
      testID={testId('cin-input')}
    />
  );
}

export function GSTIN() {
  const { t } = useTranslation();
  return (
    <TextField
      name="gstin"
      label={t('activation.gstLabel')}
      helpText={t('companyDetails.gstinHelpText')}
      autoCapitalize="characters"
      edit={removeSeparators}
      testID={testId('gstin-input')}
    />
  );
}
