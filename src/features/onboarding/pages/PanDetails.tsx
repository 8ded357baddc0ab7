/*
 * Asks for the merchant's PANs, saves them for checking and has the names that come back
 * confirmed. Usually this takes two saves, one with the PANs and one with the names confirmed in
 * the sheet; if the form itself asks for all names, a single save does. Answers to both meet in
 * followAnswer, which opens the sheet, shows a failure or goes on. PANs sent without names are
 * noted in storage, so that a reload can't skip the confirmation.
 */
import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import { readFields, toActivationUpdate } from '#/features/activation/record/activationFields';
import {
  type UpdateOptions,
  useActivationUpdate,
} from '#/features/activation/record/useActivationUpdate';
import { MERCHANT_CONFIG_QUERY } from '#/features/onboarding/documents';
import { OnboardingStackScreen } from '#/features/onboarding/pager/OnboardingStackScreen';
import {
  isPanDetailsComplete,
  joinPans,
  type OnboardingPageProps,
} from '#/features/onboarding/pager/onboardingPages';
import { createPageTracker } from '#/features/onboarding/pager/pageEvents';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { FormSection } from '#/shared/forms/FormSection';
import { useForm } from '#/shared/forms/useForm';
import { PanDetailsConfirmBottomSheet } from './PanDetailsConfirmBottomSheet';
import { PanFields } from './PanFields';
import {
  createPanPageRules,
  getPanFields,
  getPanOutcome,
  getSuggestedNames,
  hasAllNames,
  PAN_FIELDS,
} from './panForm';

const { track, trackField } = createPageTracker(AppScreenNames.PAN_DETAILS);

/**
 * A list of names gets a list of types of the same length: ['businessPan', 'personalPan'] goes out
 * with ['text', 'text'], a single name with 'text'.
 */
function trackSave(fieldName: string | string[]) {
  const fieldType = Array.isArray(fieldName) ? fieldName.map(() => 'text') : 'text';
  track('Form Page', 'Submitted', { funnelStage: 'L1', fieldName, fieldType });
  track('Form Field', 'Request', { fieldName, fieldType });
}

/** The page that asks who the merchant is for the tax office. */
export function PanDetails({ record, isShown, handleContinue }: OnboardingPageProps) {
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  // Cached settings are used at once but still asked for anew, since the attempts in them change
  // as the merchant tries. Continue is disabled while this loads.
  const { data, loading, refetch } = useQuery(MERCHANT_CONFIG_QUERY, {
    variables: { namespace: 'onboarding' },
    fetchPolicy: 'cache-and-network',
  });
  const config = data?.merchantConfig;
  // Stays undefined if the settings couldn't be loaded or hold no configData. The fields are then
  // chosen without it, so missing settings don't block the page.
  const attempts = config && 'configData' in config ? config.configData : undefined;
  const type = record.business?.type?.value;
  const fields = getPanFields(type, attempts);
  const names = getSuggestedNames(record);
  const [isConfirming, setIsConfirming] = useState(false);

  const form = useForm({
    initialValues: readFields(record, PAN_FIELDS),
    rules: createPanPageRules(t, fields),
  });

  // Holds the PANs last sent without names. It is read on submission to tell whether the names in
  // the record can be relied on for these PANs.
  const [unnamedPans, setUnnamedPans] = useStorageString('UNNAMED_PANS');

  // A failure is swallowed, as the page can go on with the settings it has.
  const recount = () => refetch().catch(() => {});

  // The order of the checks matters. What the tax office says comes first, and the message of a
  // refused save is shown only if the outcome gives no reason to stop. The success event and
  // handleContinue are reached when nothing else applies.
  const followAnswer = (merchant: ActivationData, areNamesGiven: boolean, refusal?: string) => {
    const outcome = getPanOutcome(merchant, areNamesGiven);
    // The stack turns such a merchant away.
    if (outcome === 'blocked') return;
    if (!areNamesGiven) recount();
    if (outcome === 'namesFound') return setIsConfirming(true);
    if (outcome === 'failed') {
      return showFailure(t('panDetailsOnboarding.panVerificationFailedMessage'));
    }
    if (refusal) return showFailure(refusal);
    track('Form Field', 'Result', { status: 'success' });
    handleContinue();
  };

  // Both saves share these options and differ in whether names go with them, which decides about
  // the recount and the stored note.
  const getSaveOptions = (areNamesGiven: boolean): UpdateOptions => ({
    subject: t('panDetailsOnboarding.addPanTitle'),
    onEnd: ({ end }) => {
      // The note is removed only after a save with names has ended as 'DONE'. If that save fails,
      // the PANs stay noted and the names are asked for again.
      if (areNamesGiven && end === 'DONE') setUnnamedPans('');
    },
    onSuccess: (merchant) => followAnswer(merchant, areNamesGiven),
    onFailure({ answer, message }) {
      // Also a save that was refused says what the tax office has answered.
      if (answer) return followAnswer(answer.merchant, areNamesGiven, message);
      recount();
      track('Form Field', 'Result', { status: 'failure', errorMessage: message });
      showFailure(message);
    },
  });
  const areAllNamesAsked = hasAllNames(fields);
  // Each save has its own sender because its options differ. The screen counts as submitting while
  // either is under way.
  const panSave = useActivationUpdate(getSaveOptions(areAllNamesAsked));
  const nameSave = useActivationUpdate(getSaveOptions(true));

  const handleSubmit = () => {
    if (!form.isValid) return form.showErrors();
    // An unchanged form isn't enough to go on: a PAN that still lacks a confirmed name is sent
    // again, which brings the confirmation back.
    if (!form.dirty && isPanDetailsComplete(record, unnamedPans)) return handleContinue();
    // The note is written before the save is sent, so it is there even if the app is closed before
    // the answer arrives.
    if (areAllNamesAsked) trackSave(['businessPan', 'personalPan']);
    else setUnnamedPans(joinPans(form.values));
    // Only the fields on screen are sent. The form also holds the other PAN_FIELDS from the
    // record, such as a name to a former PAN, and those must not go out with a new one.
    const answers = fields.map((field) => [field, form.values[field]]);
    panSave.send(toActivationUpdate(Object.fromEntries(answers)));
  };

  const handleConfirm = () => {
    // Closes the sheet before sending, so a failure message finds the merchant on the form.
    setIsConfirming(false);
    trackSave(names?.businessName ? ['personalPan', 'businessPan'] : 'personalPan');
    nameSave.send(toActivationUpdate({ ...names }));
  };

  return (
    <>
      <OnboardingStackScreen
        form={form}
        isSubmitting={panSave.isSending || nameSave.isSending}
        disabled={loading}
        onContinue={handleSubmit}
      >
        <FormSection
          title={t('panDetailsOnboarding.addPanTitle')}
          description={t('panDetailsOnboarding.addPanSubTitle')}
        >
          <PanFields fields={fields} type={type} trackField={trackField} />
        </FormSection>
      </OnboardingStackScreen>
      {names && (
        <PanDetailsConfirmBottomSheet
          // The answer may find the merchant on another page.
          visible={isConfirming && isShown}
          names={names}
          onClose={() => setIsConfirming(false)}
          onConfirm={handleConfirm}
        />
      )}
    </>
  );
}
