import type { FormikValues } from 'formik';
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { trackOnForm } from '#/features/activation/formEvents';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { Form } from '#/shared/forms/Form';
import type { FormState } from '#/shared/forms/useForm';

type TabFormProps<Values extends FormikValues> = {
  form: FormState<Values>;
  /** What analytics calls the tab. */
  eventName: string;
  /** Says what the button does where no other tab follows. */
  submitLabel?: string;
  isSaving: boolean;
  disabled?: boolean;
  onSubmit: () => void;
  navigateToFaq: () => void;
  /** Cards of fields. */
  children: ReactNode;
};

/** What a tab of the activation form looks like. */
export function TabForm<Values extends FormikValues>(props: TabFormProps<Values>) {
  const { form, eventName, submitLabel, isSaving, disabled, onSubmit, navigateToFaq } = props;
  const { t } = useTranslation();
  const leadsOn = !isSaving && !submitLabel;

  useEffect(() => {
    trackOnForm('Activation Tab', 'Loaded', { tab: eventName });
  }, [eventName]);

  return (
    <Form
      form={form}
      footer={
        <View flexDirection="row" justifyContent="space-between" alignItems="center">
          <View margin={[0, 0, 0, '-18px']}>
            <Button variant="tertiary" onClick={navigateToFaq}>
              {t('activation.faq')}
            </Button>
          </View>
          <Button
            size="large"
            icon={leadsOn ? ChevronRight : undefined}
            iconAlign="right"
            disabled={disabled || isSaving}
            onClick={onSubmit}
          >
            {isSaving ? t('activation.saving') : (submitLabel ?? t('activation.saveAndNext'))}
          </Button>
        </View>
      }
    >
      {props.children}
    </Form>
  );
}
