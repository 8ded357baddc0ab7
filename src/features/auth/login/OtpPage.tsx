/*
 * Draws a login step with a field for a code, a way to resend it, a way to sign up and a submit
 * button. The typed code lives here, while the error text belongs to the parent and changes only
 * through onErrorChange. A submit is checked first, and only a valid code reaches the parent's
 * onSubmit.
 */
import { type ReactNode, useState } from 'react';
import type { Tracker } from '#/core/analytics/createTracker';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { OtpInput } from '#/features/auth/components/OtpInput';
import { ResendPrompt } from '#/features/auth/components/ResendPrompt';
import { isValidOtp } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { testId } from '#/shared/theme/testIds';
import { SignupPrompt } from './SignupPrompt';
import { useNavigateToSignup } from './useNavigateToSignup';

type OtpPageProps = {
  heading: string;
  subtitle: ReactNode;
  buttonText: string;
  isBusy: boolean;
  /**
   * Held by the parent, so that it can show the server's refusal in the same place as a mistake
   * found here.
   */
  errorText: string;
  /**
   * Called to clear the error when the field gets the focus, and to set one when an incomplete
   * code is submitted.
   */
  onErrorChange: (errorText: string) => void;
  /** Called with a complete code. */
  onSubmit: (otp: string) => void;
  onResend: () => void;
  track: Tracker;
  /**
   * Shown below the body, after the button.
   */
  children?: ReactNode;
};

/** A login step that waits for the code that was sent to the user. */
export function OtpPage({ errorText, onErrorChange, onSubmit, isBusy, ...page }: OtpPageProps) {
  const { t } = useTranslation();
  const navigateToSignup = useNavigateToSignup(page.track);
  const [otp, setOtp] = useState('');

  function handleSubmit() {
    dismissKeyboard();
    // The button is disabled for an invalid code, so the error arises when the field itself
    // submits, for instance from the keyboard.
    if (isValidOtp(otp)) onSubmit(otp);
    else onErrorChange(t('otp.incorrectOtp'));
  }

  // Leaves the typed code in the field; only the keyboard goes away.
  function handleResend() {
    dismissKeyboard();
    page.onResend();
  }

  return (
    <AuthBase>
      <AuthBase.Heading>{page.heading}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>{page.subtitle}</AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <OtpInput
          value={otp}
          onChange={setOtp}
          errorText={errorText}
          onFocus={() => onErrorChange('')}
          onSubmit={handleSubmit}
        />
        <ResendPrompt onClick={handleResend} />
        <SignupPrompt onClick={navigateToSignup} />
        <Button
          size="large"
          block
          disabled={!isValidOtp(otp) || isBusy}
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
