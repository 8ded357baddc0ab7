/*
 * Keeps the typed one-time code and its error text, and hands a code to the parent only after
 * `isValidOtp` accepts it. It sends no request itself: the parent does that and reports back
 * through `loading`. Focusing the field clears the error, so the message doesn't stay while the
 * user corrects the code.
 */
import { useState } from 'react';
import { OtpInput } from '#/features/auth/components/OtpInput';
import { ResendPrompt } from '#/features/auth/components/ResendPrompt';
import { isValidOtp } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { testId } from '#/shared/theme/testIds';
import { TwoFactorPage } from './TwoFactorPage';

type TwoFactorOtpBaseProps = {
  title: string;
  subTitle: string;
  /** One of the step's own requests runs. */
  loading: boolean;
  footerCTALabel: string;
  /** Called with a complete code. */
  onClickFooterCTA: (otp: string) => void;
  onClickResend: () => void;
  onClickBack: () => void;
};

/** The step that takes a one-time code, wherever it was sent. */
export function TwoFactorOtpBase({
  loading,
  onClickFooterCTA,
  onClickResend,
  ...page
}: TwoFactorOtpBaseProps) {
  const { t } = useTranslation();
  const [otp, setOtp] = useState('');
  const [errorText, setErrorText] = useState('');

  // The field's own `onSubmit` lands here too, with whatever has been typed so far, so the code is
  // checked before it goes up. Clearing the old error first means that a valid code leaves none
  // behind.
  function handleSubmit() {
    dismissKeyboard();
    setErrorText('');
    if (isValidOtp(otp)) onClickFooterCTA(otp);
    else setErrorText(t('otp.incorrectOtp'));
  }

  // A tap while a request runs is dropped, not queued: the user has to tap again once `loading` is
  // false.
  function handleResendClick() {
    if (!loading) onClickResend();
  }

  return (
    <TwoFactorPage
      {...page}
      isFooterDisabled={!isValidOtp(otp) || loading}
      onClickFooterCTA={handleSubmit}
    >
      <OtpInput
        value={otp}
        onChange={setOtp}
        errorText={errorText}
        onFocus={() => setErrorText('')}
        onSubmit={handleSubmit}
        testID={testId('two-factor-otp-input')}
      />
      <ResendPrompt
        question={t('twoFactorAuth.otpNotReceived')}
        onClick={handleResendClick}
        testID={testId('two-factor-resend-button')}
      />
    </TwoFactorPage>
  );
}
