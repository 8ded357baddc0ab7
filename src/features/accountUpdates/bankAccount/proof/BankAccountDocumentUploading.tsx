/*
 * Uploads the picked proof as soon as the screen opens, and shows a loader meanwhile. The file
 * arrives as a name and a uri in the route params, and `useBankAccountRequest` sends it. Success
 * leads to the bank account section with the status `under_review`, while a failure shows a
 * message and goes back.
 */
import { useApolloClient } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { BANK_DOCUMENT_UPLOAD } from '#/features/accountUpdates/bankAccount/documents';
import { findBankAccountReview } from '#/features/accountUpdates/bankAccount/findBankAccountChange';
import { createPennyTestTracker } from '#/features/accountUpdates/bankAccount/pennyTest/pennyTestEvents';
import { useBankAccountRequest } from '#/features/accountUpdates/bankAccount/useBankAccountRequest';
import { useBankAccountSection } from '#/features/accountUpdates/bankAccount/useBankAccountSection';
import { useChangeFailure } from '#/features/auth/stepUp/useChangeFailure';
import { useTranslation } from '#/i18n/i18n';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { AnimatedVerificationLoader } from '#/shared/bankVerification/AnimatedVerificationLoader';
import { getUploadFile } from '#/shared/files/getUploadFile';
import { BANK_PROOFS } from './bankProofs';

/**
 * These events carry the screen name of the step before, so picking and sending appear under one
 * screen in the analytics.
 */
const trackScreen = createPennyTestTracker(AppScreenNames.BANK_ACCOUNT_UPDATE_DOCUMENT_UPLOAD);
const track = (properties: Record<string, string>) =>
  trackScreen('Bank Account Number Verification', 'Requested', properties);

/** Sends the proof of a new account to the people who look at it. */
export function BankAccountDocumentUploading() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { goBack } = useAppNavigation();
  const { params } = useAppRoute<'BankAccountDocumentUploading'>();
  const { document: proofType, documentName: name, documentUri: uri } = params;
  const showFailure = useChangeFailure();
  const openBankAccountSection = useBankAccountSection();
  const { uploadingTitle, uploadingFooterTitle } = BANK_PROOFS[proofType];

  useBankAccountRequest(
    BANK_DOCUMENT_UPLOAD,
    { document: getUploadFile({ uri, name }) },
    {
      subject: () => t('bankAccountUpdate.proof'),
      // Nothing in the answer is needed later, so it is reduced to `true`.
      pick: () => true,
      find: () => findBankAccountReview(client),
      onStart: () => track({ proofType }),
      onEnd(outcome) {
        // A failure is tracked here only if it came without an answer.
        if (outcome.end === 'DONE') track({ status: 'success' });
        else if (!outcome.answer) {
          track({ proofType, status: 'failure', errorMessage: outcome.message });
        }
      },
      onSuccess: () => openBankAccountSection('under_review'),
      onFailure(failure) {
        const { answer, message } = failure;
        // If the server answered, the merchant reads a general text about the upload, otherwise
        // the message of the failure itself.
        showFailure(failure, answer ? t('bankAccountUpdate.errorInDocumentUpload') : message);
        // The request is sent only as the screen opens, so another attempt has to start from the
        // step before.
        goBack();
      },
    },
  );

  return (
    <AnimatedVerificationLoader
      title={uploadingTitle}
      subTitle="bankAccountUpdate.documentUploadingSubtitle"
      footerTitle={uploadingFooterTitle}
    />
  );
}
