/*
 * Takes an address, asks the server to send a code to it, and passes the address on with the token
 * from the answer. The text lives in the parent, while the refusal of an address is kept here. A
 * failure goes to the field if the server has answered and to a snackbar if it hasn't.
 */
import { type Ref, useState } from 'react';
import { isValidEmail } from '#/core/formats/text';
import { MERCHANT_CONTACT_EMAIL_OTP_SEND } from '#/features/activation/documents';
import { useTranslation } from '#/i18n/i18n';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput, type TextInputRef } from '#/quarl/old/TextInput';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import {
  trackEmailEntered,
  trackEmailLeft,
  trackSendFailure,
  trackVerification,
} from './emailEvents';

/** A code on its way to an address, which the server knows by a token. */
type SentCode = { email: string; token: string };

type EmailEntryStepProps = {
  /**
   * Lets the surrounding form put the focus on the field when it asks for the proof.
   */
  ref?: Ref<TextInputRef>;
  email: string;
  /** Says that the form waits for the proof. */
  awaitedText?: string;
  onChange: (email: string) => void;
  /** Not called after this step has closed. */
  onCodeSent: (code: SentCode) => void;
};

/** Takes the address that a code is to prove. */
export function EmailEntryStep(props: EmailEntryStepProps) {
  const { ref, email, awaitedText, onChange, onCodeSent } = props;
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  const [errorText, setErrorText] = useState('');
  const address = email.trim();

  const { send, isSending } = useRequest(MERCHANT_CONTACT_EMAIL_OTP_SEND, {
    subject: null,
    pick: ({ otpVerificationToken }) => otpVerificationToken,
    // The field is locked while sending, so this is still the address that was sent.
    onSuccess: (token) => onCodeSent({ email: address, token }),
    onFailure: ({ answer, message }) => {
      // An answer means that the server turned the address down, for example because it is taken,
      // so the message belongs at the field. Only failures without an answer are tracked as send
      // failures.
      if (answer) return setErrorText(message);
      trackSendFailure(message);
      showFailure(message);
    },
  });

  return (
    <>
      <TextInput
        ref={ref}
        label={t('activation.contactEmail')}
        helpText={t('activation.contactEmailHelpText')}
        errorText={errorText || awaitedText}
        type="email"
        value={email}
        disabled={isSending}
        onChange={onChange}
        onFocus={() => {
          // The refusal goes away as soon as the merchant returns to the field. If the form still
          // waits for the proof, its own text shows again, since a refusal only covers it.
          setErrorText('');
          trackEmailEntered();
        }}
        onBlur={trackEmailLeft}
        testID={testId('activation-form-contact-email-text-input')}
      />
      <Button
        variant="secondary"
        icon={ChevronRight}
        iconAlign="right"
        disabled={isSending || !isValidEmail(address)}
        onClick={() => {
          trackVerification('Clicked');
          send({ email: address });
        }}
        testID={testId('activation-form-contact-email-verify')}
      >
        {t('activation.verifyWithOtp')}
      </Button>
      <Text size="xsmall" color="shade.950">
        {t('activation.sendUpdatesOnEmailSubtitle')}
      </Text>
    </>
  );
}
