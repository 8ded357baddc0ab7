/*
 * Wraps the text field for a password and adds an icon that shows or hides what is typed. The
 * caller holds the password, while whether it is readable is known only here.
 */
import { useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Eye } from '#/quarl/icons/Eye';
import { EyeOff } from '#/quarl/icons/EyeOff';
import { TextInput } from '#/quarl/old/TextInput';
import { testId } from '#/shared/theme/testIds';

type PasswordInputProps = {
  value: string;
  onChange: (password: string) => void;
  errorText: string;
  onFocus: () => void;
  onBlur?: () => void;
  onSubmit: () => void;
  disabled?: boolean;
  label?: string;
  helpText?: string;
  autoComplete?: 'current-password' | 'new-password';
  testID?: string;
};

export function PasswordInput(props: PasswordInputProps) {
  const { t } = useTranslation();
  // Starts hidden again whenever the field is mounted anew.
  const [isShown, setIsShown] = useState(false);
  // Label, autoComplete and testID stand before the spread as defaults, so the caller can replace
  // them. The type and the icon come after it and always follow isShown.
  return (
    <TextInput
      label={t('login.passwordLabel')}
      autoComplete="current-password"
      testID={testId('password-input')}
      {...props}
      type={isShown ? 'text' : 'password'}
      iconRight={isShown ? Eye : EyeOff}
      iconRightLabel={isShown ? 'Hide password' : 'Show password'}
      onIconRightClick={() => setIsShown(!isShown)}
      autoCapitalize="none"
      autoFocus
      returnKeyType="done"
    />
  );
}
