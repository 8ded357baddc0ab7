import { type ReactNode, useState } from 'react';
import type { Tracker } from '#/core/analytics/createTracker';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { PasswordInput } from '#/features/auth/components/PasswordInput';
import { isValidPassword } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { testId } from '#/shared/theme/testIds';

type PasswordPageProps = {
  heading: string;
  subtitle: ReactNode;
  /** The ways out for somebody without a password, between the field and the button. */
  links: ReactNode;
  buttonText: string;
  isBusy: boolean;
  /** Called with a password that the server may accept. */
  onSubmit: (password: string) => void;
  track: Tracker;
  children?: ReactNode;
};

/** A login step that asks for the account's password. */
export function PasswordPage({ onSubmit, isBusy, track, ...page }: PasswordPageProps) {
  const { t } = useTranslation();
  const [password, setPassword] = useState('');
  const [errorText, setErrorText] = useState('');

  function handleSubmit() {
    track('Login Password', 'Entered');
    if (!isValidPassword(password)) {
      setErrorText(t('login.passwordInvalidError'));
      return;
    }
    setErrorText('');
    dismissKeyboard();
    onSubmit(password);
  }

  return (
    <AuthBase>
      <AuthBase.Heading>{page.heading}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>{page.subtitle}</AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <PasswordInput
          value={password}
          onChange={setPassword}
          errorText={errorText}
          onFocus={() => setErrorText('')}
          onSubmit={handleSubmit}
        />
        {page.links}
        <Button
          size="large"
          block
          disabled={!password || isBusy}
          onClick={handleSubmit}
          testID={testId('login-button')}
        >
          {page.buttonText}
        </Button>
      </AuthBase.Body>
      {page.children}
    </AuthBase>
  );
}
