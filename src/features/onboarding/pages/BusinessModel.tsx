import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { TextField } from '#/shared/forms/TextField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { testId } from '#/shared/theme/testIds';

const LONGEST_MODEL = 255;

/** Only some lines of business have to describe themselves, and each time they are chosen. */
export function BusinessModel() {
  const { t } = useTranslation();
  const { setFieldValue } = useFormContext();

  const empty = useEffectEvent(() => {
    setFieldValue('businessModel', '');
  });
  useEffect(() => {
    empty();
    return () => empty();
  }, []);

  return (
    <TextField
      name="businessModel"
      label={t('activation.businessModel')}
      helpText={t('activation.businessModelHelpText')}
      maxLength={LONGEST_MODEL}
      multiline
      testID={testId('business-model-activation-field')}
    />
  );
}
