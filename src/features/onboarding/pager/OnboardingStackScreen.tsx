import type { FormikValues } from 'formik';
import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Form } from '#/shared/forms/Form';
import type { FormState } from '#/shared/forms/useForm';

type OnboardingStackScreenProps<Values extends FormikValues> = {
  form: FormState<Values>;
  isSubmitting: boolean;
  disabled?: boolean;
  onContinue: () => void;
  /** Sections of fields. The first one's title is the page's. */
  children: ReactNode;
};

/** What a page of the guided onboarding looks like that asks for something. */
export function OnboardingStackScreen<Values extends FormikValues>(
  props: OnboardingStackScreenProps<Values>,
) {
  const { form, isSubmitting, disabled = false, onContinue, children } = props;
  const { t } = useTranslation();
  return (
    <Form
      form={form}
      isSending={isSubmitting}
      footer={
        <Button
          block
          size="large"
          disabled={disabled || isSubmitting || form.isWorkInside}
          onClick={onContinue}
        >
          {isSubmitting ? t('activation.saving') : t('activation.continue')}
        </Button>
      }
    >
      {children}
    </Form>
  );
}
