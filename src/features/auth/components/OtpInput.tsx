/*
 * Wraps the text field for a one-time code. What is typed passes through readCode first, and the
 * caller, who holds the value, hears only of a code that differs from it.
 */
import { readCode } from '#/core/formats/oneTimeCode';
import { useTranslation } from '#/i18n/i18n';
import { TextInput } from '#/quarl/old/TextInput';
import { testId } from '#/shared/theme/testIds';

type OtpInputProps = {
  value: string;
  onChange: (code: string) => void;
  errorText: string;
  onFocus: () => void;
  onBlur?: () => void;
  onSubmit: () => void;
  disabled?: boolean;
  testID?: string;
};

export function OtpInput(props: OtpInputProps) {
  const { value, onChange } = props;
  const { t } = useTranslation();

  function handleChange(typed: string) {
    const code = readCode(typed);
    // A blank behind the code is no reason to send it once more.
    if (code !== value) onChange(code);
  }

  // What stands behind the spread can't be changed by the caller; above all, onChange must stay
  // handleChange, or the raw text would get through.
  return (
    <TextInput
      testID={testId('otp-input')}
      {...props}
      onChange={handleChange}
      label={t('otp.otpLabel')}
      keyboardType="numeric"
      autoCapitalize="none"
      autoComplete="one-time-code"
      autoFocus
      returnKeyType="done"
    />
  );
}
