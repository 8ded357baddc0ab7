import { useTranslation } from 'react-i18next';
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
  const { t } = useTranslation();
  return (
    <TextInput
      testID={testId('otp-input')}
      {...props}
      label={t('otp.otpLabel')}
      keyboardType="numeric"
      autoCapitalize="none"
      autoComplete="one-time-code"
      autoFocus
      returnKeyType="done"
    />
  );
}
