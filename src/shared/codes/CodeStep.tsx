import { readCode } from '#/core/formats/oneTimeCode';
import { useTranslation } from '#/i18n/i18n';
import { EntryStep, type EntryStepProps } from '#/shared/components/inputs/EntryStep';
import { testId } from '#/shared/theme/testIds';
import type { SentCode } from './useSentCode';

type CodeStepProps = Pick<EntryStepProps, 'isBusy' | 'onSubmit' | 'button' | 'children'> & {
  code: SentCode;
  isComplete: (code: string) => boolean;
  /** For a code that goes out as soon as it is complete. */
  onComplete?: (code: string) => void;
  field?: Partial<EntryStepProps['field']>;
};

/** Takes a one-time code, wherever the app asks for one. */
export function CodeStep({ code, isComplete, onComplete, field, ...step }: CodeStepProps) {
  const { t } = useTranslation();
  const { entry } = code;

  function handleChange(typed: string) {
    const digits = readCode(typed);
    // A blank typed after the code changes nothing, and must not send the code again.
    if (digits === entry.value) return;
    entry.fieldProps.onChange(digits);
    if (isComplete(digits)) onComplete?.(digits);
  }

  return (
    <EntryStep
      {...step}
      entry={entry}
      isValid={isComplete}
      invalidText={t('otp.incorrectOtp')}
      field={{
        label: t('otp.otpLabel'),
        keyboardType: 'numeric',
        autoComplete: 'one-time-code',
        testID: testId('otp-input'),
        ...field,
        onChange: handleChange,
      }}
      button={{ ...step.button, disabled: !isComplete(entry.value) }}
    />
  );
}
