/*
 * Fills the general EntryStep with what a password needs: the check, the error text and a field
 * whose content can be shown or hidden. A caller that asks for a new password changes the wording
 * and autoComplete through field.
 */
import { useState } from 'react';
import { isValidPassword } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { Eye } from '#/quarl/icons/Eye';
import { EyeOff } from '#/quarl/icons/EyeOff';
import { EntryStep, type EntryStepProps } from '#/shared/components/inputs/EntryStep';
import { testId } from '#/shared/theme/testIds';

/**
 * The check is left out because it is fixed here; the error text and the field become optional
 * because they have defaults.
 */
type PasswordStepProps = Omit<EntryStepProps, 'isValid' | 'invalidText' | 'field'> & {
  invalidText?: string;
  field?: Partial<EntryStepProps['field']>;
};

/** Takes an account's password, or a new one. */
export function PasswordStep({ field, ...step }: PasswordStepProps) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  return (
    <EntryStep
      invalidText={t('login.passwordInvalidError')}
      {...step}
      isValid={isValidPassword}
      field={{
        label: t('login.passwordLabel'),
        autoComplete: 'current-password',
        testID: testId('password-input'),
        ...field,
        type: isShown ? 'text' : 'password',
        iconRight: isShown ? Eye : EyeOff,
        iconRightLabel: isShown ? 'Hide password' : 'Show password',
        // Stands behind the spread of field, like the type and the icon, so that the three can't
        // fall out of step.
        onIconRightClick: () => setIsShown(!isShown),
      }}
    />
  );
}
