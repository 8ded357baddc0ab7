import { useQuery } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { readFields, toActivationUpdate } from '#/features/activation/record/activationFields';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import { MERCHANT_CONFIG_QUERY } from '#/features/onboarding/documents';
import { OnboardingStackScreen } from '#/features/onboarding/pager/OnboardingStackScreen';
import {
  isPanDetailsComplete,
  type OnboardingPageProps,
} from '#/features/onboarding/pager/onboardingPages';
import { createPageTracker } from '#/features/onboarding/pager/pageEvents';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { FormSection } from '#/shared/forms/FormSection';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';
import { testId } from '#/shared/theme/testIds';
import { PanDetailsConfirmBottomSheet } from './PanDetailsConfirmBottomSheet';
import {
  createPanPageRules,
  getPanFields,
  getPanOutcome,
  getSuggestedNames,
  hasAllNames,
  PAN_FIELDS,
  type PanField,
} from './panForm';

const { track, trackField } = createPageTracker(AppScreenNames.PAN_DETAILS);

function trackSave(fieldName: string | string[]) {
  const fieldType = Array.isArray(fieldName) ? fieldName.map(() => 'text') : 'text';
  track('Form Page', 'Submitted', { funnelStage: 'L1', fieldName, fieldType });
  track('Form Field', 'Request', { fieldName, fieldType });
}

function PartTitle({ children }: { children: string }) {
  return (
    <Text weight="bold" accessibilityRole="header">
      {children}
    </Text>
  );
}

type FieldProps = { name: PanField; eventName: string; testID: string };

function PanTextField({ eventName, ...props }: FieldProps & { label: string }) {
  return (
    <TextField
      {...props}
      autoCapitalize="characters"
      edit={removeSeparators}
      onBlur={() => trackField(eventName)}
    />
  );
}

function NameField({ eventName, ...props }: FieldProps) {
  const { t } = useTranslation();
  return (
    <TextField
      {...props}
      label={t('panDetailsOnboarding.authorizedSignatoryName')}
      helpText={t('activation.contactNameHelpText')}
      autoCapitalize="none"
      onBlur={() => trackField(eventName)}
    />
  );
}

/** The page that asks who the merchant is for the tax office. */
export function PanDetails({ record, isShown, handleContinue }: OnboardingPageProps) {
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  const { data, loading, refetch } = useQuery(MERCHANT_CONFIG_QUERY, {
    variables: { namespace: 'onboarding' },
    fetchPolicy: 'cache-and-network',
  });
  const config = data?.merchantConfig;
  const attempts = config && 'configData' in config ? config.configData : undefined;
  const type = record.business?.type?.value;
  const fields = getPanFields(type, attempts);
  const hasTitles = fields.includes('companyPan') && fields.length > 2;
  const names = getSuggestedNames(record);
  const [isConfirming, setIsConfirming] = useState(false);
  // A ref, because the answer is handled by the render that sent the request.
  const areNamesGiven = useRef(false);

  const form = useForm({
    initialValues: readFields(record, PAN_FIELDS),
    rules: createPanPageRules(t, fields),
  });

  const recount = () => refetch().catch(() => {});

  const handleAnswer = (merchant: ActivationData, refusal?: string) => {
    const outcome = getPanOutcome(merchant, areNamesGiven.current);
    // The stack turns such a merchant away.
    if (outcome === 'blocked') return;
    if (!areNamesGiven.current) recount();
    if (outcome === 'namesFound') return setIsConfirming(true);
    if (outcome === 'failed') {
      return showFailure(t('panDetailsOnboarding.panVerificationFailedMessage'));
    }
    if (refusal) return showFailure(refusal);
    track('Form Field', 'Result', { status: 'success' });
    handleContinue();
  };

  const { send, isSending } = useActivationUpdate({
    subject: t('panDetailsOnboarding.addPanTitle'),
    onSuccess: (merchant) => handleAnswer(merchant),
    onFailure({ answer, message }) {
      // Also a save that was refused says what the tax office has answered.
      if (answer) return handleAnswer(answer.merchant, message);
      recount();
      track('Form Field', 'Result', { status: 'failure', errorMessage: message });
      showFailure(message);
    },
  });

  const handleSubmit = () => {
    if (!form.isValid) return form.showErrors();
    if (!form.dirty && isPanDetailsComplete(record)) return handleContinue();
    areNamesGiven.current = hasAllNames(fields);
    if (areNamesGiven.current) trackSave(['businessPan', 'personalPan']);
    const answers = fields.map((field) => [field, form.values[field]]);
    send(toActivationUpdate(Object.fromEntries(answers)));
  };

  const handleConfirm = () => {
    setIsConfirming(false);
    areNamesGiven.current = true;
    trackSave(names?.businessName ? ['personalPan', 'businessPan'] : 'personalPan');
    send(toActivationUpdate({ ...names }));
  };

  return (
    <>
      <OnboardingStackScreen
        form={form}
        isSubmitting={isSending}
        disabled={loading}
        onContinue={handleSubmit}
      >
        <FormSection
          title={t('panDetailsOnboarding.addPanTitle')}
          description={t('panDetailsOnboarding.addPanSubTitle')}
        >
          {hasTitles && <PartTitle>{t('panDetailsOnboarding.personalPanTitle')}</PartTitle>}
          <PanTextField
            name="promoterPan"
            label={t(
              type === 'UNREGISTERED'
                ? 'panDetailsOnboarding.personalPanTitle'
                : 'panDetailsOnboarding.personalPan',
            )}
            eventName="Personal Pan"
            testID={testId('personal-pan-activation-field')}
          />
          {fields.includes('promoterPanName') && (
            <NameField
              name="promoterPanName"
              eventName="Personal Pan Name"
              testID={testId('personal-pan-name-activation-field')}
            />
          )}
          {hasTitles && <PartTitle>{t('panDetailsOnboarding.businessPan')}</PartTitle>}
          {fields.includes('companyPan') && (
            <PanTextField
              name="companyPan"
              label={t('panDetailsOnboarding.businessPan')}
              eventName="Business Pan"
              testID={testId('business-pan-activation-field')}
            />
          )}
          {fields.includes('businessName') && (
            <NameField
              name="businessName"
              eventName="Business Pan Name"
              testID={testId('business-pan-name-activation-field')}
            />
          )}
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
