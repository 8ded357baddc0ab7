/*
 * Lays out a sign-up step that takes a one-time code, with resending and verifying beneath the
 * field. The typed code is state of this page, and the parent sees it only through isValidCode
 * and, on submission, onSubmit. The parent in turn owns the requests and reports their progress
 * through isBusy, isVerifying and isResending.
 */
import { type ReactNode, useState } from 'react';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { OtpInput } from '#/features/auth/components/OtpInput';
import { ResendPrompt } from '#/features/auth/components/ResendPrompt';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';

type CodePageProps = {
  heading: string;
  /** Where the code has gone. */
  sentTo: string;
  /** Leads to where another can be given. */
  onChangeContact: () => void;
  question: string;
  isValidCode: (otp: string) => boolean;
  errorText?: string;
  onFocus?: () => void;
  onBlur?: () => void;
  /**
   * Blocks the field, verifying and resending alike, whereas isVerifying just drives the button's
   * loading state; a parent that sets only isVerifying leaves resending open.
   */
  isBusy: boolean;
  isVerifying: boolean;
  onSubmit: (otp: string) => void;
  isResending: boolean;
  onResend: () => void;
  /** Between the field and the button. */
  children?: ReactNode;
  testID: string;
};

/** A step of the sign-up that waits for the code with which somebody proves a number or an address. */
export function CodePage(props: CodePageProps) {
  const { isValidCode, isBusy, onSubmit, onFocus, onBlur } = props;
  const { t } = useTranslation();
  // Not cleared after a submission, so a refused code stays in the field and can be corrected or
  // sent again.
  const [otp, setOtp] = useState('');
  const canSubmit = isValidCode(otp) && !isBusy;

  const handleSubmit = () => {
    dismissKeyboard();
    // The field's own submit arrives here too, past the disabled button, so the check is needed a
    // second time. An incomplete code just closes the keyboard.
    if (canSubmit) onSubmit(otp);
  };

  const handleResend = () => {
    dismissKeyboard();
    // ResendPrompt is not told of isBusy, so a press during another request is dropped here.
    if (!isBusy) props.onResend();
  };

  return (
    <AuthBase>
      <AuthBase.Heading>{props.heading}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>
        <ChangeableText
          text={`${t('verifyNumber.subHeading')}${props.sentTo}`}
          onChange={props.onChangeContact}
        />
      </AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <OtpInput
          value={otp}
          onChange={setOtp}
          errorText={props.errorText ?? ''}
          onFocus={() => onFocus?.()}
          onBlur={onBlur}
          onSubmit={handleSubmit}
          disabled={isBusy}
          testID={props.testID}
        />
        <ResendPrompt
          question={props.question}
          onClick={handleResend}
          isResending={props.isResending}
        />
        <View margin={[3, 0, 2]}>{props.children}</View>
        <Button
          size="large"
          block
          disabled={!canSubmit}
          loading={props.isVerifying}
          loadingLabel={t('verifyNumber.verifying')}
          onClick={handleSubmit}
        >
          {t('verifyNumber.verify')}
        </Button>
      </AuthBase.Body>
    </AuthBase>
  );
}
