import { useEffect, useEffectEvent } from 'react';
import { BusinessModelField } from '#/features/activation/fields/BusinessModelField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { testId } from '#/shared/theme/testIds';

/** Asked for some lines of business only, and emptied whenever another one is chosen. */
export function BusinessModel() {
  const { setFieldValue } = useFormContext();

  const empty = useEffectEvent(() => {
    setFieldValue('businessModel', '');
  });
  useEffect(() => {
    empty();
    return () => empty();
  }, []);

  return (
    <BusinessModelField name="businessModel" testID={testId('business-model-activation-field')} />
  );
}
