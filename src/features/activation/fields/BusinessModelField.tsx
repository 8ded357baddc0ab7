import { useTranslation } from '#/i18n/i18n';
import { TextField, type TextFieldProps } from '#/shared/forms/TextField';

const LONGEST_MODEL = 255;

/** Has the merchant describe its business in its own words. */
export function BusinessModelField(props: Omit<TextFieldProps, 'label'>) {
  const { t } = useTranslation();
  return (
    <TextField
      {...props}
      label={t('activation.businessModel')}
      helpText={t('activation.businessModelHelpText')}
      maxLength={LONGEST_MODEL}
      multiline
    />
  );
}
