/*
 * Shows a locked field for a proved address, and otherwise a checkbox with one of two steps below
 * it. The steps hang on sentTo: the entry step reports an address and its token, the card keeps
 * both, and the code step then hands the typed code to the verification hook. Starting again, or
 * clearing the checkbox while there is an address, forgets sentTo and removes the address from the
 * merchant's record.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import { useTranslation } from '#/i18n/i18n';
import { Success } from '#/quarl/icons/Success';
import { Checkbox } from '#/quarl/old/Checkbox';
import { TextInput } from '#/quarl/old/TextInput';
import { useSentCode } from '#/shared/codes/useSentCode';
import { FormSection } from '#/shared/forms/FormSection';
import { useFormField } from '#/shared/forms/useFormField';
import { useWorkInForm } from '#/shared/forms/useWorkInForm';
import { testId } from '#/shared/theme/testIds';
import { EmailCodeStep } from './EmailCodeStep';
import { EmailEntryStep } from './EmailEntryStep';
import { useEmailVerification } from './useEmailVerification';

type ContactEmailVerificationCardProps = {
  isEmailAlreadyVerified: boolean;
  /** What the merchant's record holds. */
  email: string;
};

/**
 * Applies to the next layout change only, so it has to be called before the state changes that it
 * should animate.
 */
function animateNextLayout() {
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
}

/** Lets merchants who signed up by phone add an e-mail address and verify it by a code. */
export function ContactEmailVerificationCard(props: ContactEmailVerificationCardProps) {
  const { isEmailAlreadyVerified, email } = props;
  const { t } = useTranslation();
  const [wantsUpdates, setWantsUpdates] = useState(true);
  // The record only gives the first value. Later changes of the prop don't reach what is being
  // typed.
  const [typedEmail, setTypedEmail] = useState(email);
  /** The address to which the last code was sent. */
  const [sentTo, setSentTo] = useState<string>();
  const code = useSentCode();
  // The form around it asks for the proof, and can lead here.
  const { box, input, errorText } = useFormField('contactEmail', '');

  // The fallback is never sent, because verify goes only to the code step, which needs a sentTo to
  // show.
  const { verify, isVerifying } = useEmailVerification(sentTo ?? '', code);
  const clearing = useActivationUpdate({ subject: t('activation.contactEmail') });
  useWorkInForm(isVerifying || clearing.isSending);

  // The steps are reset at once, without waiting for the save. If the save fails, the email prop
  // still holds the address, and that is what allows another try.
  const startAgain = () => {
    animateNextLayout();
    setSentTo(undefined);
    setTypedEmail('');
    clearing.send({ contactPerson: { email: { value: null } } });
  };

  // The condition looks at the record's address as well as the typed one. After a failed removal
  // the typed one is already empty, and only the record's address makes the next clearing of the
  // checkbox send the removal again.
  const handleSendCommunicationClick = () => {
    // An unverified address would keep the merchant from submitting, so a merchant who wants no
    // e-mails has it removed.
    if (wantsUpdates && (typedEmail || email)) startAgain();
    setWantsUpdates(!wantsUpdates);
  };

  // This return must stay below the hooks, which have to run in the same order on every render.
  if (isEmailAlreadyVerified) {
    return (
      <FormSection title={t('activation.contactDetails')}>
        <TextInput
          label={t('activation.contactEmail')}
          helpText={t('activation.L2ContactDetailsVerifiedEmailHelpText')}
          value={email}
          iconRight={Success}
          disabled
          testID={testId('activation-form-contact-email-text-input-disabled')}
        />
      </FormSection>
    );
  }
  // The checkbox is locked during verification, so an address can't be removed between its proof
  // and its save. Clearing it while a code is being sent is allowed: the entry step closes, and
  // its late answer is dropped.
  return (
    <FormSection>
      <Checkbox
        title={t('activation.sendUpdatesOnEmailTitle')}
        checked={wantsUpdates}
        disabled={isVerifying}
        onChange={handleSendCommunicationClick}
        testID={testId('sendCommunication-checkbox')}
      />
      {wantsUpdates && (
        <View ref={box} style={styles.step}>
          {sentTo ? (
            <EmailCodeStep
              email={sentTo}
              code={code}
              isVerifying={isVerifying}
              onSubmit={verify}
              onStartAgain={startAgain}
            />
          ) : (
            <EmailEntryStep
              ref={input}
              email={typedEmail}
              awaitedText={errorText}
              onChange={setTypedEmail}
              onCodeSent={({ email: address, token }) => {
                // The animation is prepared before sentTo swaps the steps, and the token is handed
                // over first, so that the code step opens with the token its code belongs to.
                animateNextLayout();
                code.handleSent(token);
                setSentTo(address);
              }}
            />
          )}
        </View>
      )}
    </FormSection>
  );
}

const styles = StyleSheet.create({ step: { gap: 16 } });
