/*
 * Lays out a page for entering a code, with a way back and a prompt to resend. It sends nothing
 * itself: the caller owns the requests and the state of the code, and gets the typed code and the
 * resend click through callbacks.
 */
import { isValidOtp } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { CodeStep } from '#/shared/codes/CodeStep';
import { ResendPrompt } from '#/shared/codes/ResendPrompt';
import type { SentCode } from '#/shared/codes/useSentCode';
import { testId } from '#/shared/theme/testIds';
import { TwoFactorPage } from './TwoFactorPage';

type TwoFactorCodePageProps = {
  title: string;
  subTitle: string;
  /**
   * Comes from the caller's `useSentCode`, so that its requests and the input field work on the
   * same state.
   */
  code: SentCode;
  /**
   * Goes to the code step and also disables the resend prompt, so no new code is requested during
   * a check.
   */
  isBusy: boolean;
  buttonText: string;
  /**
   * `isValidOtp` is handed to the step as its test of completeness.
   */
  onSubmit: (otp: string) => void;
  onResend: () => void;
};

/** The step of the two-factor flows that takes a code, wherever it was sent. */
export function TwoFactorCodePage({ title, subTitle, ...step }: TwoFactorCodePageProps) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  return (
    <TwoFactorPage title={title} subTitle={subTitle} onClickBack={goBack}>
      <CodeStep
        code={step.code}
        isComplete={isValidOtp}
        isBusy={step.isBusy}
        onSubmit={step.onSubmit}
        field={{ testID: testId('two-factor-otp-input') }}
        button={{ children: step.buttonText, testID: testId('two-factor-footer-button') }}
      >
        <ResendPrompt
          question={t('twoFactorAuth.otpNotReceived')}
          onClick={step.onResend}
          disabled={step.isBusy}
          testID={testId('two-factor-resend-button')}
        />
        <View height={3} />
      </CodeStep>
    </TwoFactorPage>
  );
}
