/*
 * Lets the merchant upload the last papers and submit the form for review. The record and the
 * address answer decide which papers, number and tabs are still missing; these feed the form's
 * rules, the count in the footer and the checks made on submit. A submission and an address save
 * both hand their answer to the same outcome handler, which supplies the modal's content. The
 * cards report the chosen kind of business proof back to this component, because the number asked
 * for depends on it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { useAddressAnswer } from '#/features/activation/aadhaar/useAddressAnswer';
import { FormFooter } from '#/features/activation/FormFooter';
import { trackL2Answer, trackOnForm } from '#/features/activation/formEvents';
import { L2SubmissionModal } from '#/features/activation/outcomes/L2SubmissionModal';
import { useL2Outcome } from '#/features/activation/outcomes/useL2Outcome';
import { PapersLeft } from '#/features/activation/papers/PapersLeft';
import { readStoredValue } from '#/features/activation/record/activationFields';
import { isFormClosed } from '#/features/activation/record/activationRecord';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { DocumentUploadBottomSheetProvider } from '#/shared/files/DocumentUploadBottomSheet';
import { Form } from '#/shared/forms/Form';
import { FormSection } from '#/shared/forms/FormSection';
import { useForm } from '#/shared/forms/useForm';
import { testId } from '#/shared/theme/testIds';
import { ConsentLine } from './ConsentLine';
import { DocumentUploadCards } from './DocumentUploadCards';
import {
  countMissingPapers,
  createDocumentRules,
  findMissingPapers,
  findMissingTabs,
  getAskedNumber,
  getKycSubmission,
  readDocumentForm,
} from './documentForm';
import { ReviewNotice } from './ReviewNotice';
import { useFormFaq } from './useFormFaq';
import { useL2Submission } from './useL2Submission';
import { useMissingTabs } from './useMissingTabs';

type DocumentUploadProps = {
  record: ActivationData;
  /**
   * Adds the review notice above the footer; it does not disable the button.
   */
  isReloading: boolean;
  /** Such users have no tab for their contact details, and may prove an e-mail address here. */
  isSignupViaMobile: boolean;
  isEmailVerified: boolean;
};

/** The last tab of the activation form: the merchant proves what it has said, and asks for its review. */
export function DocumentUpload(props: DocumentUploadProps) {
  const { record, isReloading, isSignupViaMobile, isEmailVerified } = props;
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const askForTabs = useMissingTabs();
  const navigateToFaq = useFormFaq();
  const { trackModalViewed } = useModalEvents(AppScreenNames.ACTIVATION_FORM, {
    tab: 'Document Upload',
  });

  const address = useAddressAnswer(record);
  // Kept here rather than in the card, since both the rules and the submission need the number
  // that follows from this choice.
  const [businessProof, setBusinessProof] = useState('');
  const askedNumber = getAskedNumber(record, businessProof);
  const missingPapers = findMissingPapers(record, address);
  // Waits for an address only if there is one: a mobile signup without a stored e-mail address is
  // not held up.
  const isEmailAwaited =
    isSignupViaMobile && !isEmailVerified && Boolean(readStoredValue(record, 'contactEmail'));
  // The rules are built from the current record and choice on each render, so an uploaded paper
  // drops out of them when the record changes.
  const form = useForm({
    initialValues: readDocumentForm(record),
    rules: createDocumentRules(t, { askedNumber, missingPapers, isEmailAwaited }),
  });

  const { handleL2Answer, isActivatedStatusRefetching, ...l2Outcome } = useL2Outcome();
  const { submit, isSubmitting } = useL2Submission(record, handleL2Answer);
  // Saves the merchant's answer about the address. Its reply can already carry an outcome, so it
  // goes to the same handler as that of a submission.
  const addressSave = useActivationUpdate({
    subject: t('activation.documentUploadAadhaarVerificationText'),
    onEnd: (outcome) => {
      // Other endings have no result to report, so they are not tracked here.
      if (outcome.end === 'DONE') trackL2Answer(record, outcome.result);
    },
    onSuccess: handleL2Answer,
  });
  const missingTabs = findMissingTabs(record, { ...address, isSignupViaMobile });
  // Null means that no number is asked for; then no error can block the submission.
  const hasWrongNumber = askedNumber !== null && form.errors[askedNumber] !== undefined;
  // Locks the form and the cards. The footer gets its own flags, so that an address save disables
  // the button without the label that says it is submitting.
  const isBusy = isSubmitting || addressSave.isSending || isActivatedStatusRefetching;

  useEffect(() => {
    trackOnForm('Activation Tab', 'Loaded', { tab: 'Document Upload' });
  }, []);

  // Shows the number's error without a touch when it is the only thing that prevents the
  // submission.
  const isNumberAwaited = hasWrongNumber && missingTabs.length === 0;
  // Reads the latest number without being a dependency of the effect. The field is thus touched
  // when the number becomes the last obstacle, not each time another number is asked for.
  const showNumberError = useEffectEvent(() => askedNumber && form.setFieldTouched(askedNumber));
  useEffect(() => {
    if (isNumberAwaited) showNumberError();
  }, [isNumberAwaited]);

  // The checks run from the e-mail address over missing tabs to the number, and the first that
  // fails ends the click. The order matters: the number is judged alone only after the papers are
  // complete.
  const handleSubmitAndVerify = () => {
    trackOnForm('Submit KYC CTA', 'Clicked', {
      ctaLabel: 'Submit KYC',
      ctaLocation: 'Documents Upload Tab',
      tab: 'Document Upload',
    });
    if (isEmailAwaited) {
      form.showErrors(['contactEmail']);
      return show({ variant: 'warning', title: t('activation.emailNotVerifiedError') });
    }
    if (missingTabs.length) {
      // The call to askForTabs also yields the label of the event, so it must run before the event
      // is sent.
      trackModalViewed({ popUpLabel: `${askForTabs(missingTabs)} Pop Up` });
      // With business details and documents both missing, and business details first, the click
      // ends here and this tab's fields show no errors yet.
      if (missingTabs[0] !== 'documentUpload') return;
      // Marks the number along with the papers, so that one click shows all that this tab lacks.
      return form.showErrors(askedNumber ? [...missingPapers, askedNumber] : missingPapers);
    }
    // A wrong number implies that one is asked for, which is why it can be used here without a
    // test for null.
    if (hasWrongNumber) return form.showErrors([askedNumber]);
    // A record at any other milestone is not submitted; the click then ends without a message.
    if (record?.activation?.milestone !== 'L1_COMPLETED') return;
    submit(getKycSubmission(record, address, { asked: askedNumber, values: form.values }));
  };

  return (
    <DocumentUploadBottomSheetProvider>
      <Form
        form={form}
        isSending={isBusy}
        footer={
          <>
            {(isActivatedStatusRefetching || isReloading) && <ReviewNotice />}
            {!isFormClosed(record) && <PapersLeft count={countMissingPapers(record, address)} />}
            <FormFooter
              label={t('activation.submitKyc')}
              leadsOn
              isSaving={isSubmitting || isActivatedStatusRefetching}
              savingLabel={t('activation.submitting')}
              disabled={addressSave.isSending || isFormClosed(record)}
              onSubmit={handleSubmitAndVerify}
              navigateToFaq={navigateToFaq}
              testID={testId('submit-kyc-button')}
            />
          </>
        }
      >
        <DocumentUploadCards
          record={record}
          address={address}
          activationMutation={addressSave.send}
          isSaving={isBusy}
          isSignupViaMobile={isSignupViaMobile}
          isEmailVerified={isEmailVerified}
          onDocumentTypeChange={setBusinessProof}
        />
        <FormSection>
          <ConsentLine />
        </FormSection>
      </Form>
      <L2SubmissionModal
        record={record}
        outcome={l2Outcome.outcome}
        onClose={l2Outcome.closeOutcome}
      />
    </DocumentUploadBottomSheetProvider>
  );
}
