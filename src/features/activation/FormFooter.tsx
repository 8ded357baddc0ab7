/*
 * Draws the foot of an activation form: a button to the FAQ and one that submits. The caller says
 * whether a save is running and what the labels are, while the form's context can block the submit
 * button as well.
 */
import { useTranslation } from '#/i18n/i18n';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { useFormContext } from '#/shared/forms/useFormContext';

type FormFooterProps = {
  /** What the button does with the answers. */
  label: string;
  /** Whether something follows. */
  leadsOn: boolean;
  isSaving: boolean;
  /**
   * Replaces the label during a save; if left out, a general translated text is used.
   */
  savingLabel?: string;
  disabled?: boolean;
  onSubmit: () => void;
  navigateToFaq: () => void;
  testID?: string;
};

/** Sends the merchant's answers, or helps with the questions. */
export function FormFooter(props: FormFooterProps) {
  const { label, leadsOn, isSaving, disabled, onSubmit, navigateToFaq, testID } = props;
  const { t } = useTranslation();
  // Work inside the form blocks submitting just as a running save does, but leaves the label and
  // the icon as they are.
  const { isWorkInside } = useFormContext();
  const { savingLabel = t('activation.saving') } = props;
  // With wrap-reverse, the submit button lands above the FAQ button when the two do not fit in one
  // row.
  return (
    <View
      flexDirection="row"
      flexWrap="wrap-reverse"
      justifyContent="space-between"
      alignItems="center"
    >
      <View margin={[0, 0, 0, '-18px']}>
        <Button variant="tertiary" onClick={navigateToFaq}>
          {t('activation.faq')}
        </Button>
      </View>
      <View style={{ flexShrink: 1 }}>
        <Button
          size="large"
          icon={leadsOn && !isSaving ? ChevronRight : undefined}
          iconAlign="right"
          disabled={disabled || isSaving || isWorkInside}
          onClick={onSubmit}
          testID={testID}
        >
          {isSaving ? savingLabel : label}
        </Button>
      </View>
    </View>
  );
}
