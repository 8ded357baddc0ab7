/*
 * Checks the code from the phone and passes the result to the card around it. On submit, the code
 * is sent together with the captcha text from the step before and a newly drawn file password.
 * Success, a service that is down and used-up attempts each go to a callback of the parent, which
 * then changes the stage. Any other failure stays here and is shown as a refusal of the code.
 */
import { MERCHANT_ACTIVATION_VERIFY_AADHAAR_OTP_MUTATION } from '#/features/activation/documents';
import { trackOnForm } from '#/features/activation/formEvents';
import { useTranslation } from '#/i18n/i18n';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CodeStep } from '#/shared/codes/CodeStep';
import { useSentCode } from '#/shared/codes/useSentCode';
import { LinkButton } from '#/shared/components/buttons/LinkButton';
import { Divider } from '#/shared/components/rows/Divider';
import { useFormContext } from '#/shared/forms/useFormContext';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { AadhaarConsent } from './AadhaarConsent';
import { AadhaarNumberField } from './AadhaarNumberField';
import { getOtpError, isAadhaarServiceDown, trackCheck } from './aadhaarAnswers';
import { type AADHAAR_FIELDS, AADHAAR_OTP_LENGTH } from './aadhaarRules';
import { drawFilePassword } from './filePassword';

type AadhaarOtpStepProps = {
  /** Whether the verified Aadhaar details are being saved to the merchant's record. */
  isSaving: boolean;
  /**
   * Runs once the code is accepted, before anything is saved. The parent does the saving and
   * reports it back through `isSaving`.
   */
  onVerified: () => void;
  /**
   * Has to clear the captcha and leave this step, since a new code can be requested only from the
   * captcha step.
   */
  onStartAgain: () => void;
  onLimitExceeded: () => void;
  onServiceDown: () => void;
};

/** Takes the code that has gone to the phone. */
export function AadhaarOtpStep(props: AadhaarOtpStepProps) {
  const { isSaving, onVerified, onStartAgain, onLimitExceeded, onServiceDown } = props;
  const { t } = useTranslation();
  // The captcha is sent a second time along with the code, so its form value must survive until
  // the check is over. Clearing it earlier would send an empty captcha.
  const { aadhaarCaptcha } = useFormContext<typeof AADHAAR_FIELDS>().values;
  const code = useSentCode('');

  const { send, isSending } = useRequest(MERCHANT_ACTIVATION_VERIFY_AADHAAR_OTP_MUTATION, {
    subject: () => t('activation.documentUploadAadhaarVerificationText'),
    fetchPolicy: 'no-cache',
    // Successes and failures are both reported here, apart from the handling below, so leaving the
    // step on a failure doesn't skip the event.
    onEnd: (outcome) => trackCheck('Aadhaar OTP Verify', outcome),
    onSuccess: onVerified,
    // The two codes that end this step are sorted out first, and the rest refuse the entry. With
    // an answer, the text comes from its code: 'INCORRECT_OTP' says that the code is invalid,
    // others give the general error. Without an answer, as when the network fails, the failure's
    // own message is kept.
    onFailure: (failure) => {
      const { answer, message } = failure;
      if (isAadhaarServiceDown(answer?.errorCode)) return onServiceDown();
      if (answer?.errorCode === 'OTP_LIMIT_EXCEEDED') return onLimitExceeded();
      code.refuse({ ...failure, message: answer ? t(getOtpError(answer.errorCode)) : message });
    },
  });
  // Covers both the check and the save that follows it. Otherwise the button and the link to start
  // again would be usable while the result is being saved.
  const isVerifying = isSending || isSaving;

  return (
    <>
      <AadhaarNumberField label={t('activation.aadhaarNumber')} disabled />
      <CodeStep
        code={code}
        isComplete={(otp) => otp.length === AADHAAR_OTP_LENGTH}
        isBusy={isVerifying}
        onSubmit={(otp) => send({ otp, captcha: aadhaarCaptcha, filePassword: drawFilePassword() })}
        field={{
          label: t('activation.documentUploadAadhaarOTPTextLabel'),
          helpText: t('activation.documentUploadAadhaarOTPHelpText'),
          onBlur: () => trackOnForm('Aadhaar OTP', 'Filled'),
        }}
        button={{
          variant: 'secondary',
          size: 'medium',
          block: false,
          icon: ChevronRight,
          iconAlign: 'right',
          children: isVerifying
            ? t('activation.verifying')
            : t('activation.documentUploadSubmitAadhaarOTPButtonText'),
          testID: testId('verify-otp-button'),
        }}
      />
      <View flexDirection="row" alignItems="center">
        <Text size="small">{t('activation.activationDidNotReceiveOtp')}</Text>
        <LinkButton variant="link" size="small" disabled={isVerifying} onClick={onStartAgain}>
          {t('activation.startAgain')}
        </LinkButton>
      </View>
      <Divider />
      <AadhaarConsent />
    </>
  );
}
