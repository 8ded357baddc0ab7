/*
 * Wraps a tab's fields in the shared form and footer, and reports the tab as loaded. The tab owns
 * the form state and the saving; this component passes them on.
 */
import type { FormikValues } from 'formik';
import { type ReactNode, useEffect } from 'react';
import { FormFooter } from '#/features/activation/FormFooter';
import { trackOnForm } from '#/features/activation/formEvents';
import { useTranslation } from '#/i18n/i18n';
import { Form } from '#/shared/forms/Form';
import type { FormState } from '#/shared/forms/useForm';
import { useFormFaq } from './useFormFaq';

type TabFormProps<Values extends FormikValues> = {
  form: FormState<Values>;
  /** What analytics calls the tab. */
  eventName: string;
  /** Says what the button does where no other tab follows. */
  submitLabel?: string;
  /**
   * Goes to both the form and the footer, so fields and button enter the saving state together.
   */
  isSaving: boolean;
  disabled?: boolean;
  onSubmit: () => void;
  /** Cards of fields. */
  children: ReactNode;
};

/** What a tab of the activation form looks like. */
export function TabForm<Values extends FormikValues>(props: TabFormProps<Values>) {
  const { form, eventName, submitLabel, isSaving, disabled, onSubmit } = props;
  const { t } = useTranslation();
  // Called here so that the footer's way to the FAQ is the same in all tabs that use this frame.
  const navigateToFaq = useFormFaq();

  // Runs on mount, and again only if the name changes, so typing in the form does not repeat the
  // event.
  useEffect(() => {
    trackOnForm('Activation Tab', 'Loaded', { tab: eventName });
  }, [eventName]);

  return (
    <Form
      form={form}
      isSending={isSaving}
      footer={
        <FormFooter
          label={submitLabel ?? t('activation.saveAndNext')}
          leadsOn={!submitLabel}
          isSaving={isSaving}
          disabled={disabled}
          onSubmit={onSubmit}
          navigateToFaq={navigateToFaq}
        />
      }
    >
      {props.children}
    </Form>
  );
}
