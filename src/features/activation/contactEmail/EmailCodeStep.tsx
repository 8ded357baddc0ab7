/*
 * Shows the address as a locked field, takes the code sent to it, and offers a way to start over.
 * It holds no state of its own: the typed code goes up through onSubmit, and a refused code comes
 * back through the shared code object.
 */
import { isValidOtp } from '#/features/signUp/isValidOtp';
import { useTranslation } from '#/i18n/i18n';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { CodeStep } from '#/shared/codes/CodeStep';
import type { SentCode } from '#/shared/codes/useSentCode';
import { LinkButton } from '#/shared/components/buttons/LinkButton';
import { testId } from '#/shared/theme/testIds';
import { trackVerification } from './emailEvents';

type EmailCodeStepProps = {
  /** Where the code has gone. */
  email: string;
  /**
   * The same object from which the verification hook reads the token and to which it reports a
   * refused code.
   */
  code: SentCode;
  /**
   * Stays true through both the proof and the save that follows it.
   */
  isVerifying: boolean;
  /**
   * Returns nothing. Success shows in a snackbar, as does a failed save after an accepted code.
   */
  onSubmit: (otp: string) => void;
  /**
   * More than a step back: the card also removes the address from the merchant's record.
   */
  onStartAgain: () => void;
};

/** Takes the code that has gone to the address. */
export function EmailCodeStep(props: EmailCodeStepProps) {
  const { email, code, isVerifying, onSubmit, onStartAgain } = props;
  const { t } = useTranslation();
  // The address can't be edited here because the code proves only the one it was sent to. Another
  // address needs a new start and a new code.
  return (
    <>
      <TextInput
        label={t('activation.contactEmail')}
        helpText={t('activation.contactEmailHelpText')}
        value={email}
        disabled
        testID={testId('activation-form-contact-email-text-input')}
      />
      <CodeStep
        code={code}
        isComplete={isValidOtp}
        isBusy={isVerifying}
        onSubmit={(otp) => {
          // Tracked before submitting, so that the click comes ahead of the request and result
          // events. A retry after an accepted code tracks the click alone.
          trackVerification('Clicked');
          onSubmit(otp);
        }}
        field={{
          label: t('activation.otpTitle'),
          helpText: t('activation.otpHelpText'),
          testID: testId('activation-form-contact-email-otp-text-input'),
        }}
        button={{
          variant: 'secondary',
          size: 'medium',
          block: false,
          iconAlign: 'right',
          icon: isVerifying ? undefined : ChevronRight,
          children: isVerifying ? t('activation.verifyingOtp') : t('activation.submitOTP'),
          testID: testId('activation-form-contact-email-verify'),
        }}
      />
      <View flexDirection="row" alignItems="center" gap={0.5}>
        <Text size="small">{t('activation.didNotReceiveOtp')}</Text>
        <LinkButton variant="link" size="small" disabled={isVerifying} onClick={onStartAgain}>
          {t('activation.startAgain')}
        </LinkButton>
      </View>
    </>
  );
}
