/*
 * Shows a merchant the open questions about its activation record and sends the answers back. The
 * questions come from a kept copy of the record, and they decide which cards and documents appear
 * and which mistakes hold back the submit button. Typed values live in the form hook and uploaded
 * kinds in local state, and the leave question looks at both. The update is worked out against the
 * newest record instead of the kept one. A successful send opens the closing dialog, and closing
 * that goes back.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FormFooter } from '#/features/activation/FormFooter';
import { useBusinessCategories } from '#/features/activation/fields/useBusinessCategories';
import { PapersLeft } from '#/features/activation/papers/PapersLeft';
import { ACTIVATION_FIELDS, readFields } from '#/features/activation/record/activationFields';
import { getDedupeStatus } from '#/features/activation/record/activationRecord';
import type { DocumentKind } from '#/features/activation/record/documentKinds';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import { useFaqPage } from '#/features/activation/useFaqPage';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { DocumentUploadBottomSheetProvider } from '#/shared/files/DocumentUploadBottomSheet';
import { FormPage } from '#/shared/forms/FormPage';
import { LeaveQuestion } from '#/shared/forms/LeaveQuestion';
import { useForm } from '#/shared/forms/useForm';
import { useLeaveQuestion } from '#/shared/forms/useLeaveQuestion';
import { testId } from '#/shared/theme/testIds';
import { ClarificationCards } from './ClarificationCards';
import { ClarificationHeader } from './ClarificationHeader';
import { ClarificationSuccess } from './ClarificationSuccess';
import {
  createClarificationRules,
  getClarificationUpdate,
  hasWrongAnswer,
} from './clarificationAnswers';
import { getClarificationFields } from './clarificationFields';
import { countPapers, getClarificationCards, getWantedDocuments } from './shownCards';
import { trackClick } from './trackClick';

/**
 * False has two causes: no question is open, or the record still lacks its bank part, for which
 * `getClarificationFields` returns an empty object.
 */
const hasQuestions = (record: ActivationData) =>
  Object.keys(getClarificationFields(record)).length > 0;

type ClarificationFormProps = { record: ActivationData; isRefreshing: boolean };

/** Only the cards that a reviewer asks about, and on them only what was asked. */
export function ClarificationForm({ record, isRefreshing }: ClarificationFormProps) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const openFaqPage = useFaqPage(AppScreenNames.NEEDS_CLARIFICATION);
  const [uploadedKinds, setUploadedKinds] = useState<readonly DocumentKind[]>([]);
  // Undefined until an answer is sent, then true, then false. The difference between undefined and
  // false matters for `visible` below: undefined lets the record's status decide, while false
  // keeps a dialog that was just closed from opening again.
  const [isNewsOpen, setIsNewsOpen] = useState<boolean>();

  // The questions are kept as they were at first, since saved answers would remove them from the
  // record.
  const [questionedRecord, setQuestionedRecord] = useState(record);
  // Setting state while rendering makes React render again at once. It can't loop, because the
  // kept record has questions afterwards and the first condition turns false. This lets an
  // incomplete cached record be replaced when the full one arrives.
  if (!hasQuestions(questionedRecord) && hasQuestions(record)) setQuestionedRecord(record);

  const { activation, business } = record ?? {};
  const clarificationFields = getClarificationFields(questionedRecord);
  // The list is skipped as long as no business details card is shown.
  const { categories, reloadCategories } = useBusinessCategories({
    skip: !getClarificationCards(record, clarificationFields).includes('businessDetails'),
  });

  // The starting values come from the kept record too. A refresh of `record` therefore doesn't
  // move the baseline that decides what counts as changed.
  const storedAnswers = readFields(questionedRecord, ACTIVATION_FIELDS);
  const initialValues = { ...storedAnswers, hasWebsite: storedAnswers.businessWebsite !== '' };
  const form = useForm({
    initialValues,
    rules: createClarificationRules(t, { type: business?.type?.value, categories }),
  });
  // With the website switched off, an empty address is handed on while `form.values` keeps the
  // typed one. A stored address then differs from '' and is sent as a removal; without a stored
  // one nothing differs.
  const answers = {
    clarificationFields,
    initialValues,
    values: form.values.hasWebsite ? form.values : { ...form.values, businessWebsite: '' },
    errors: form.errors,
  };

  const { send, isSending } = useActivationUpdate({
    subject: t('needsClarification.headerTitle'),
    onSuccess: () => setIsNewsOpen(true),
  });

  // Uploads are no form values, so `form.dirty` alone would miss a merchant who has only given
  // files.
  const hasChanges = form.dirty || uploadedKinds.length > 0;
  // Sent answers can still differ from the starting values, so the question is switched off while
  // the dialog is open.
  const { leave, question } = useLeaveQuestion({
    hasChanges: !isNewsOpen && hasChanges,
    onLeave: goBack,
  });

  const handleSubmit = () => {
    trackClick('Save and Verify');
    // Takes the latest `record`, so a correction that the server already holds is left out.
    send(getClarificationUpdate(record, answers));
  };

  // Calls `goBack` and not `leave`, as there is nothing left to ask about once the answers are in.
  const handleSuccessModalClose = () => {
    setIsNewsOpen(false);
    goBack();
  };

  const openFaq = () => {
    trackClick('Activation FAQ');
    openFaqPage();
  };

  // With two documents wanted and one of them uploaded here, one is left. A kind that is listed
  // twice does no harm, since it is only looked up, and removal filters out each entry of that
  // kind.
  const missingPapers = getWantedDocuments(record, clarificationFields).filter(
    (kind) => !uploadedKinds.includes(kind),
  );
  // Without an activation the form counts as closed. A lock that is null or undefined doesn't
  // close it, only true does.
  const isOpen =
    activation?.status === 'NEEDS_CLARIFICATION' &&
    activation.isFormLocked !== true &&
    getDedupeStatus(activation.dedupe) !== 'blocked';

  // The submit button needs an open form, no missing papers and no wrong answer among the
  // questions. The dialog falls back on the record's status only when no refresh is running, since
  // a cached status may be out of date, and only when nothing was changed here.
  return (
    <DocumentUploadBottomSheetProvider>
      <FormPage
        form={form}
        isSending={isSending}
        header={<ClarificationHeader onBack={leave} />}
        footer={
          <>
            {isOpen && <PapersLeft count={countPapers(missingPapers)} />}
            <FormFooter
              label={t('activation.saveAndVerify')}
              leadsOn
              isSaving={isSending}
              disabled={!isOpen || missingPapers.length > 0 || hasWrongAnswer(answers)}
              onSubmit={handleSubmit}
              navigateToFaq={openFaq}
              testID={testId('needs-clarification-submit-button')}
            />
          </>
        }
      >
        <View padding={[1, 3, 2]} backgroundColor="background.300">
          <Text size="xsmall" color="shade.950">
            {t('needsClarification.subHeading')}
          </Text>
        </View>
        <ClarificationCards
          record={record}
          clarificationFields={clarificationFields}
          categories={categories}
          reloadCategories={reloadCategories}
          onDocumentUpload={(kind) => setUploadedKinds((kinds) => [...kinds, kind])}
          onDocumentRemove={(removed) =>
            setUploadedKinds((kinds) => kinds.filter((kind) => kind !== removed))
          }
        />
      </FormPage>
      <LeaveQuestion {...question} />
      <ClarificationSuccess
        // An old link can open this page after the questions were answered. What is typed into it
        // now isn't among these answers.
        visible={
          isNewsOpen ?? (!isRefreshing && !hasChanges && activation?.status === 'UNDER_REVIEW')
        }
        onClose={handleSuccessModalClose}
      />
    </DocumentUploadBottomSheetProvider>
  );
}
