import { useState } from 'react';
import { readCode } from '#/core/formats/oneTimeCode';
import { isValidOtp } from '#/features/signUp/isValidOtp';
import { useTranslation } from '#/i18n/i18n';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { LinkButton } from '#/shared/components/buttons/LinkButton';
import { testId } from '#/shared/theme/testIds';
import { trackVerification } from './emailEvents';

type EmailCodeStepProps = {
  /** Where the code has gone. */
  email: string;
  /** Why the last code wasn't taken. */
  refusal?: string;
  isVerifying: boolean;
  onSubmit: (otp: string) => void;
  onStartAgain: () => void;
};

/** Takes the code that has gone to the address. */
export function EmailCodeStep(props: EmailCodeStepProps) {
  const { email, refusal, isVerifying, onSubmit, onStartAgain } = props;
  const { t } = useTranslation();
  const [otp, setOtp] = useState('');
  return (
    <>
      <TextInput
        label={t('activation.contactEmail')}
        helpText={t('activation.contactEmailHelpText')}
        value={email}
        disabled
        testID={testId('activation-form-contact-email-text-input')}
      />
      <TextInput
        label={t('activation.otpTitle')}
        helpText={t('activation.otpHelpText')}
        errorText={refusal}
        type="tel"
        autoComplete="one-time-code"
        value={otp}
        disabled={isVerifying}
        onChange={(typed) => setOtp(readCode(typed))}
        testID={testId('activation-form-contact-email-otp-text-input')}
      />
      <Button
        variant="secondary"
        icon={isVerifying ? undefined : ChevronRight}
        iconAlign="right"
        disabled={isVerifying || !isValidOtp(otp)}
        onClick={() => {
          trackVerification('Clicked');
          onSubmit(otp);
        }}
        testID={testId('activation-form-contact-email-verify')}
      >
        {isVerifying ? t('activation.verifyingOtp') : t('activation.submitOTP')}
      </Button>
      <View flexDirection="row" alignItems="center" gap={0.5}>
        <Text size="small">{t('activation.didNotReceiveOtp')}</Text>
        <LinkButton variant="link" size="small" disabled={isVerifying} onClick={onStartAgain}>
          {t('activation.startAgain')}
        </LinkButton>
      </View>
    </>
  );
}
