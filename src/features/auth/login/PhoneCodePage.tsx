/*
 * Lays out the code step that LoginPhone and LoginPhoneVerify share. The callers own the requests,
 * the code's state and the button's text; this page adds the heading, the subtitle with the
 * number, the resend and sign-up lines and the modal for a blocked login. Choosing to change the
 * number simply goes back to the screen before.
 */
import type { ComponentProps } from 'react';
import type { Tracker } from '#/core/analytics/createTracker';
import { constructTranslatedSentence } from '#/core/formats/text';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { CodePage } from '#/features/auth/components/CodePage';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { isValidOtp } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { ResendPrompt } from '#/shared/codes/ResendPrompt';
import type { SentCode } from '#/shared/codes/useSentCode';
import { testId } from '#/shared/theme/testIds';
import { SignupPrompt } from './SignupPrompt';
import { useNavigateToSignup } from './useNavigateToSignup';

type PhoneCodePageProps = {
  phone: string;
  /**
   * Made by the caller with useSentCode, because its requests read the token and report refusals
   * through the same object.
   */
  code: SentCode;
  buttonText: string;
  /**
   * Also disables the resend, so a caller has to set it while either of its requests is running.
   */
  isBusy: boolean;
  /**
   * CodePage gets no onComplete from here, unlike on the screen for the second factor.
   */
  onSubmit: (otp: string) => void;
  onResend: () => void;
  blockModal: ComponentProps<typeof LoginBlockModal>;
  track: Tracker;
};

/** The step of a login that takes the code sent to a phone. */
export function PhoneCodePage(props: PhoneCodePageProps) {
  const { phone, code, buttonText, isBusy, onSubmit, onResend, blockModal, track } = props;
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const navigateToSignup = useNavigateToSignup(track);
  return (
    <>
      <CodePage
        heading={t('login.heading')}
        subtitle={
          <ChangeableText
            text={constructTranslatedSentence(t('login.enterOtp'), [phone])}
            onChange={goBack}
          />
        }
        code={code}
        isComplete={isValidOtp}
        isBusy={isBusy}
        onSubmit={onSubmit}
        button={{ children: buttonText, testID: testId('login-button') }}
      >
        <ResendPrompt onClick={onResend} disabled={isBusy} />
        <SignupPrompt onClick={navigateToSignup} />
      </CodePage>
      <LoginBlockModal {...blockModal} />
    </>
  );
}
