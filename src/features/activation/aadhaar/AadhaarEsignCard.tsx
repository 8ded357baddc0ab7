/*
 * Chooses which stage of the Aadhaar check is on screen and moves the person between the stages.
 * The first condition that holds wins: service failure, verified record, first picture still
 * loading, code sent, and otherwise the captcha step. The captcha and code steps share the form's
 * values, while this card keeps whether a code was sent and whether the attempts ran out. The
 * answer about the phone link and the service failure come in through `address`, so they are held
 * outside the card. A successful check is saved to the record through `activationMutation`.
 */
import { useState } from 'react';
import type { ActivationUpdate } from '#/features/activation/record/activationFields';
import { isAadhaarVerified } from '#/features/activation/record/documentCards';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { Success } from '#/quarl/icons/Success';
import { FieldMessage } from '#/quarl/old/FieldMessage';
import { TextInput } from '#/quarl/old/TextInput';
import { FormSection } from '#/shared/forms/FormSection';
import { useFormContext } from '#/shared/forms/useFormContext';
import { AadhaarCaptchaStep } from './AadhaarCaptchaStep';
import { AadhaarOtpStep } from './AadhaarOtpStep';
import { AadhaarPlaceholder } from './AadhaarPlaceholder';
import type { AADHAAR_FIELDS } from './aadhaarRules';
import { NotLinkedCheckbox } from './NotLinkedCheckbox';
import { useAadhaarCaptcha } from './useAadhaarCaptcha';
import type { AddressAnswer } from './useAddressAnswer';

type AadhaarEsignCardProps = {
  record: ActivationData;
  /**
   * What `useAddressAnswer` returns, including the setters this card calls.
   */
  address: AddressAnswer;
  /** Saves a part of the merchant's record. */
  activationMutation: (update: ActivationUpdate) => void;
  isSaving: boolean;
};

/** Where a person proves who and where they are by a code to the phone that their Aadhaar knows. */
export function AadhaarEsignCard(props: AadhaarEsignCardProps) {
  const { record, address, activationMutation, isSaving } = props;
  const { aadhaarNotLinked, toggleAadhaarNotLinked, setAadhaarUploadDocumentFlow } = address;
  const { t } = useTranslation();
  const { setFieldValue, setFieldTouched } = useFormContext<typeof AADHAAR_FIELDS>();
  // Kept only in this card, so a person who leaves and comes back starts from the captcha again.
  const [isOtpSent, setIsOtpSent] = useState(false);
  const [isOtpLimitExceeded, setIsOtpLimitExceeded] = useState(false);

  const isVerified = isAadhaarVerified(record);
  // A verified merchant needs no picture, so none is requested. A failed request, be it the first
  // or a renewal, switches the merchant to documents.
  const { picture, renewPicture } = useAadhaarCaptcha({
    isNeeded: !isVerified,
    onFailure: setAadhaarUploadDocumentFlow,
  });

  // The typed text belongs to the old picture, so it goes too. Marking the field as untouched
  // keeps the emptied field from counting as one that the person has already left.
  const renewCaptcha = () => {
    renewPicture();
    setFieldValue('aadhaarCaptcha', '');
    setFieldTouched('aadhaarCaptcha', false);
  };

  // Leads back to the captcha step with a new picture. The number is kept, and the answer about
  // the phone link is reset on screen without being saved.
  const handleStartAgainClick = () => {
    setIsOtpSent(false);
    toggleAadhaarNotLinked(false);
    renewCaptcha();
  };

  const title = t('activation.documentUploadAadhaarVerificationText');

  if (address.showUploadFallback) {
    return (
      <FormSection
        title={title}
        description={t('activation.documentUploadAadhaarProviderErrorText')}
      />
    );
  }
  if (isVerified) {
    return (
      <FormSection title={title}>
        <FieldMessage successText={t('activation.receivedAadhaarDetailsSuccessfully')} />
        <TextInput
          label={t('activation.aadhaarNumber')}
          value="XXXXXXXXXXXX"
          iconRight={Success}
          disabled
        />
      </FormSection>
    );
  }
  // The picture is undefined only until the first one arrives. A renewal sets it to an empty
  // string instead, so the captcha step stays mounted and keeps its place.
  if (picture === undefined) {
    return (
      <FormSection title={title}>
        <AadhaarPlaceholder />
      </FormSection>
    );
  }
  if (isOtpSent) {
    return (
      <FormSection title={title}>
        <AadhaarOtpStep
          isSaving={isSaving}
          onVerified={() => activationMutation({ stakeholder: { isAadharLinked: true } })}
          onStartAgain={handleStartAgainClick}
          onLimitExceeded={() => {
            // Only the captcha step's section shows the message about too many attempts, so the
            // card has to go back there. The message stays until that step calls `onAnswer`.
            handleStartAgainClick();
            setIsOtpLimitExceeded(true);
          }}
          onServiceDown={setAadhaarUploadDocumentFlow}
        />
      </FormSection>
    );
  }
  return (
    <FormSection
      title={title}
      errorText={
        isOtpLimitExceeded
          ? t('documentUploadSchema.documentUploadAadhaarOTPMaximumAttemptsExceeded')
          : undefined
      }
    >
      <AadhaarCaptchaStep
        picture={picture}
        renewCaptcha={renewCaptcha}
        disabled={aadhaarNotLinked}
        onAnswer={() => setIsOtpLimitExceeded(false)}
        onOtpSent={() => setIsOtpSent(true)}
        onServiceDown={setAadhaarUploadDocumentFlow}
      />
      <NotLinkedCheckbox
        checked={aadhaarNotLinked}
        disabled={record?.activation?.isFormLocked || isSaving}
        onChange={(isNotLinked) => {
          // The box follows the click at once, before the save is answered. The record holds the
          // opposite meaning: a ticked box gives `isNotLinked` true and saves `isAadharLinked:
          // false`.
          toggleAadhaarNotLinked(isNotLinked);
          activationMutation({ stakeholder: { isAadharLinked: !isNotLinked } });
        }}
      />
    </FormSection>
  );
}
