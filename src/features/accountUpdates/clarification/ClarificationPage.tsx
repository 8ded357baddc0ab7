/*
 * Shows a reviewer's question with a comment field and a document slot, and sends the merchant's
 * answer. A chosen file is uploaded at once, and only its id is kept for the answer that follows.
 * Pressing the button checks the comment, then sends comment, document ids and workflow in one
 * mutation. However that request ends, the end is logged and passed on for reloading; success
 * leads back, and failure leaves the form filled in. The calling page supplies the texts, the
 * workflow and the analytics screen.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { object } from 'yup';
import { createTracker } from '#/core/analytics/createTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { reloadAfterRequest } from '#/features/accountUpdates/reloadAfterRequest';
import { isNeedsClarification } from '#/features/accountUpdates/selfServeWorkflow';
import { readWorkflow } from '#/features/accountUpdates/serverRecord';
import { FormFooter } from '#/features/activation/FormFooter';
import { useFaqPage } from '#/features/activation/useFaqPage';
import type { VariablesOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { Info } from '#/quarl/icons/Info';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { NegativeBanner } from '#/shared/components/banners/NegativeBanner';
import { Header } from '#/shared/components/headers/Header';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { DocumentSlot } from '#/shared/files/DocumentSlot';
import { DocumentUploadBottomSheetProvider } from '#/shared/files/DocumentUploadBottomSheet';
import { getUploadFile } from '#/shared/files/getUploadFile';
import type { PickedDocument } from '#/shared/files/useDocumentPicker';
import { CommentField } from '#/shared/forms/CommentField';
import { FormPage } from '#/shared/forms/FormPage';
import { FormSection } from '#/shared/forms/FormSection';
import { useForm } from '#/shared/forms/useForm';
import { useRequest } from '#/shared/requests/useRequest';
import {
  MERCHANT_DOCUMENT_UPLOAD_QUERY,
  MERCHANT_SUBMIT_NEEDS_CLARIFICATION_MUTATION,
} from './documents';
import { isValidMerchantComment } from './isValidMerchantComment';

/**
 * Caps what the comment field accepts. The lower limit lies in isValidMerchantComment, which
 * counts trimmed characters.
 */
const LONGEST_COMMENT = 255;

/** The comment is checked only when it is sent, so the form itself has no rules. */
const NO_RULES = object();

type ClarificationPageProps = {
  /** The change that the reviewer looks at. */
  workflow: VariablesOf<typeof MERCHANT_SUBMIT_NEEDS_CLARIFICATION_MUTATION>['workflow'];
  /** What analytics calls the screen. */
  screen: AppScreenName;
  /**
   * Heads the form section and also names the answer in news about it, as in "Your answer on GST
   * details: done".
   */
  title: string;
  question: string;
  /** True until the reviewer's question has loaded. */
  isLoading: boolean;
  /**
   * Labels the upload slot, together with the help text.
   */
  documentTitle: string;
  documentHelpText: string;
  /** Whether the comment may not go without a document. */
  isDocumentRequired?: boolean;
  loadingTestID?: string;
  backTestID: string;
  commentTestID: string;
};

/** Where a merchant answers what a reviewer has to know before something changes. */
export function ClarificationPage(props: ClarificationPageProps) {
  const { workflow, screen, isDocumentRequired = false } = props;
  const { t } = useTranslation();
  const client = useApolloClient();
  const { goBack } = useAppNavigation();
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const openFaqPage = useFaqPage(screen);
  // The id of the uploaded document. A removal, a failed upload or an error in the slot clears it,
  // which disables sending again where a document is required.
  const [documentId, setDocumentId] = useState('');
  const form = useForm({ initialValues: { comment: '' }, rules: NO_RULES });

  const track = createTracker(screen);

  // Sends the file as soon as it is picked. A failure also drops the id of an earlier document, so
  // an answer can't go out with a file that the merchant meant to replace.
  const upload = useRequest(MERCHANT_DOCUMENT_UPLOAD_QUERY, {
    // An uploaded document has no effect until the answer is sent, so it needs no news.
    subject: null,
    pick: ({ documentUpload }) => documentUpload.id,
    onSuccess: setDocumentId,
    onFailure: ({ message }) => {
      setDocumentId('');
      showFailure(message);
    },
  });

  // Sends the answer. The work in onEnd has to be done even if the merchant has left the page,
  // which is why logging and reloading sit there and not in onSuccess, where going back belongs.
  const answer = useRequest(MERCHANT_SUBMIT_NEEDS_CLARIFICATION_MUTATION, {
    // Built from the section's title, so that the news makes sense on whatever screen the merchant
    // has reached by then.
    subject: () => constructTranslatedSentence(t('accountUpdate.answer'), [props.title]),
    pick: () => true,
    // Settles a request whose answer was lost. A record that no longer needs clarification means
    // that the answer arrived, and gives the same true as pick. A missing record, or one that
    // still waits for clarification, gives null, which confirms nothing.
    async find() {
      const request = await readWorkflow(client, workflow);
      return request && !isNeedsClarification(request) ? true : null;
    },
    onEnd: (outcome) => {
      track(
        'Self Serve Needs Clarification Submit',
        'Result',
        outcome.end === 'DONE'
          ? { status: 'success' }
          : {
              status: 'failure',
              // The server may refuse without a message. Merchants then read a general one, but the
              // event stays empty.
              errorMessage: outcome.answer ? (outcome.answer.message ?? '') : outcome.message,
            },
      );
      // Gets the outcome whether the request succeeded or failed, so it must stay outside the
      // choice made above.
      reloadAfterRequest(client, outcome);
    },
    onSuccess: goBack,
    onFailure: ({ message }) => showFailure(message),
  });

  const handleFileSelect = (file: PickedDocument) =>
    upload.send({ purpose: 'MERCHANT_WORKFLOW_CLARIFICATION', document: getUploadFile(file) });

  // Stops a short comment before anything is logged or sent. The field is marked and a warning
  // shown, so 49 characters between two spaces lead to both.
  const handleSubmit = () => {
    const { comment } = form.values;
    if (!isValidMerchantComment(comment)) {
      form.refuseField('comment', t('accountUpdate.minLengthErrorMessage'));
      const title = t('accountUpdate.noMerchantCommentError');
      return show({ variant: 'warning', icon: Info, title });
    }
    track('Self Serve Needs Clarification Submit', 'Request');
    // The comment goes out as typed, outer spaces included. The list of ids has one entry at most
    // and is empty when no document was added.
    answer.send({
      clarificationReason: comment,
      documentIds: documentId ? [documentId] : [],
      workflow,
    });
  };

  const openFaq = () => {
    track('Activation FAQ', 'Clicked');
    openFaqPage();
  };

  // The button waits for a running upload and a required document, but not for a long enough
  // comment: that press has to stay possible for handleSubmit to explain what is lacking. During
  // an upload the file can't be removed, because the upload's success would set the id again
  // afterwards. While the answer is on its way the slot is disabled, so the document shown stays
  // the one that was sent.
  return (
    <DocumentUploadBottomSheetProvider>
      <FormPage
        form={form}
        isSending={answer.isSending}
        header={
          <Header
            title={t('accountUpdate.headerTitle')}
            hasShadow={false}
            onBack={goBack}
            backTestID={props.backTestID}
          />
        }
        footer={
          <FormFooter
            label={t('accountUpdate.saveAndVerify')}
            savingLabel={t('accountUpdate.saving')}
            leadsOn
            isSaving={answer.isSending}
            disabled={upload.isSending || (isDocumentRequired && !documentId)}
            onSubmit={handleSubmit}
            navigateToFaq={openFaq}
          />
        }
      >
        <View padding={[1, 3, 2]} backgroundColor="background.300">
          <Text size="xsmall" color="shade.950">
            {t('accountUpdate.subHeading')}
          </Text>
        </View>
        <FormSection title={props.title}>
          {props.isLoading ? (
            <View testID={props.loadingTestID}>
              <Shimmer height={152} style={{ width: '100%' }} />
            </View>
          ) : (
            <>
              <NegativeBanner message={props.question} />
              <CommentField
                name="comment"
                maxCommentLength={LONGEST_COMMENT}
                onToggleCommentInput={() => track('Clarification Comment', 'Clicked')}
                testID={props.commentTestID}
              />
              <DocumentSlot
                title={props.documentTitle}
                helpText={props.documentHelpText}
                fileName={documentId}
                loading={upload.isSending}
                disabled={answer.isSending}
                onFileSelect={handleFileSelect}
                onFileRemoved={upload.isSending ? undefined : () => setDocumentId('')}
                onError={() => setDocumentId('')}
              />
            </>
          )}
        </FormSection>
      </FormPage>
    </DocumentUploadBottomSheetProvider>
  );
}
