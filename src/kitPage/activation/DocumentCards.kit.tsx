/*
 * Shows the document cards of the activation forms on the record that useActivation gives, not on
 * sample data. All cards take the same props: the record, the reviewer's questions if they are
 * switched on, and two callbacks that report uploads and removals. The form's footer repeats the
 * latest report, so one can see what a card tells its parent.
 */
import { useState } from 'react';
import { object } from 'yup';
import { AdditionalDocumentCard } from '#/features/activation/papers/AdditionalDocumentCard';
import { AddressProofCard } from '#/features/activation/papers/AddressProofCard';
import { BankAccountProofCard } from '#/features/activation/papers/BankAccountProofCard';
import { BankVerificationCard } from '#/features/activation/papers/BankVerificationCard';
import { BusinessPanCard } from '#/features/activation/papers/BusinessPanCard';
import { BusinessProofCard } from '#/features/activation/papers/BusinessProofCard';
import { FormEightyAllotmentLetterCard } from '#/features/activation/papers/FormEightyAllotmentLetterCard';
import { FormTwelveAllotmentLetterCard } from '#/features/activation/papers/FormTwelveAllotmentLetterCard';
import { IncorporationCertificateCard } from '#/features/activation/papers/IncorporationCertificateCard';
import { PersonalPanCard } from '#/features/activation/papers/PersonalPanCard';
import { useActivation } from '#/features/activation/record/useActivation';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { SnackbarProvider } from '#/shared/components/snackbar/SnackbarProvider';
import { DocumentUploadBottomSheetProvider } from '#/shared/files/DocumentUploadBottomSheet';
import { Form } from '#/shared/forms/Form';
import { useForm } from '#/shared/forms/useForm';
import { AppFrame } from '../AppFrame';
import { OtherPage } from '../forms/OtherPage';

/**
 * Questions by document kind. They reach every card together, so each card has to find its own
 * among them.
 */
const QUESTIONS = {
  passportBack: 'The address page is missing.',
  businessRegistration: 'Please submit all the pages merged as one document.',
  shopEstablishmentCertificate: 'The certificate has expired.',
  businessPan: 'The document attached is not legible.',
  personalPan: 'The document attached is not legible.',
  form12a: 'This letter belongs to another trust.',
  form80g: 'This letter belongs to another trust.',
  nbfcRegistrationCertificate: 'The certificate has expired.',
  slaNbfcRegistrationCertificate: 'The agreement has ended.',
};

/** The papers of whoever is signed in, on every card that there is. */
function Cards() {
  // The default covers undefined, so the cards get null for as long as the hook has no record to
  // give.
  const { activationData = null } = useActivation();
  const [isAsked, setIsAsked] = useState(false);
  // Held above the keyed view below, as the form is, so the last report and the typed numbers
  // survive the switch that starts the cards anew.
  const [news, setNews] = useState('nothing');
  // The two numbers start empty, whatever the record holds, and the empty schema puts no rule on
  // them.
  const form = useForm({
    initialValues: { gstNumber: '', shopEstablishmentNumber: '' },
    rules: object(),
  });
  // Spread into each card, so a new shared prop needs adding only here. The bank proof card
  // repeats the questions after the spread: it is shown only while the reviewer asks, so the value
  // is the same, but its type no longer includes undefined.
  const card = {
    record: activationData,
    clarificationFields: isAsked ? QUESTIONS : undefined,
    // A call with 'businessPan' makes the footer read 'Heard: businessPan uploaded'. Each report
    // replaces the one before.
    onDocumentUpload: (kind: string) => setNews(`${kind} uploaded`),
    onDocumentRemove: (kind: string) => setNews(`${kind} removed`),
  };
  return (
    <DocumentUploadBottomSheetProvider>
      <Button size="small" onClick={() => setIsAsked(!isAsked)}>
        {isAsked ? 'Show all papers' : 'Have a reviewer ask'}
      </Button>
      <Form form={form} footer={<Text size="xsmall">{`Heard: ${news}`}</Text>}>
        {/* A card begins anew with the reviewer's questions, as it does on their own screen. */}
        <View key={String(isAsked)} gap={1}>
          <AddressProofCard {...card} />
          <IncorporationCertificateCard {...card} />
          <BusinessProofCard {...card} />
          <BusinessPanCard {...card} />
          <PersonalPanCard {...card} />
          <FormTwelveAllotmentLetterCard {...card} />
          <FormEightyAllotmentLetterCard {...card} />
          <AdditionalDocumentCard {...card} />
          {isAsked ? (
            <BankAccountProofCard {...card} clarificationFields={QUESTIONS} />
          ) : (
            <BankVerificationCard {...card} />
          )}
        </View>
      </Form>
    </DocumentUploadBottomSheetProvider>
  );
}

/**
 * Cards is handed over as a screen and so renders inside the frame. The negative side margin
 * widens the frame beyond the padding that the page puts around a section.
 */
export default function DocumentCards() {
  return (
    <SnackbarProvider>
      <View height={100} margin={[0, -2]}>
        <AppFrame screens={{ ActivationTabs: Cards, WebView: OtherPage }} />
      </View>
    </SnackbarProvider>
  );
}
