/*
 * Draws the box for merchants whose Aadhaar has no phone, with its state held by the parent. The
 * help text appears only while it is ticked.
 */
import { LayoutAnimation } from 'react-native';
import { trackOnForm } from '#/features/activation/formEvents';
import { useTranslation } from '#/i18n/i18n';
import { Checkbox } from '#/quarl/old/Checkbox';
import { testId } from '#/shared/theme/testIds';

type NotLinkedCheckboxProps = {
  checked: boolean;
  disabled: boolean;
  /**
   * Gets true when the box becomes ticked, which means the opposite of `isAadharLinked`.
   */
  onChange: (isNotLinked: boolean) => void;
};

/** Lets merchants go on whose Aadhaar has no phone number, and who so can't receive a code. */
export function NotLinkedCheckbox({ checked, disabled, onChange }: NotLinkedCheckboxProps) {
  const { t } = useTranslation();
  return (
    <Checkbox
      size="small"
      title={t('activation.documentUploadAadhaarNotLinkedCheckboxText')}
      helpText={checked ? t('activation.aadharNotLinkedCheckboxHelp') : undefined}
      checked={checked}
      disabled={disabled}
      onChange={(isNotLinked) => {
        // This animates the next layout change only, so it must come before `onChange`, which
        // makes other parts of the form appear or vanish.
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        onChange(isNotLinked);
        trackOnForm('Mobile not linked checkbox', 'Clicked', { checked: isNotLinked });
      }}
      testID={testId('aadhaar-not-linked-checkbox')}
    />
  );
}
