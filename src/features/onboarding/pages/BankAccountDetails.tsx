/*
 * Asks for a bank account number and IFSC, saves them, and sends the merchant on according to what
 * the bank check says. A save that succeeds and a form submitted unchanged both end in
 * followOutcome, which opens the refusal window, calls handleContinue or navigates to the success
 * screen. A save that fails joins the same path if its answer still carries a failed bank check.
 * While a save is under way a fullscreen loader covers the form, and the refusal window waits
 * until the loader has gone.
 */
import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { IfscField } from '#/features/activation/fields/IfscField';
import { readFields, toActivationUpdate } from '#/features/activation/record/activationFields';
import { getAccountOwner, isCheckFailed } from '#/features/activation/record/activationRecord';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import { BANK_REFUSAL_QUERY } from '#/features/onboarding/documents';
import { OnboardingStackScreen } from '#/features/onboarding/pager/OnboardingStackScreen';
import type { OnboardingPageProps } from '#/features/onboarding/pager/onboardingPages';
import { createPageTracker } from '#/features/onboarding/pager/pageEvents';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { AnimatedVerificationLoader } from '#/shared/bankVerification/AnimatedVerificationLoader';
import { Modal } from '#/shared/components/sheets/Modal';
import { usePopUp } from '#/shared/components/sheets/usePopUp';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { FormSection } from '#/shared/forms/FormSection';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';
import { testId } from '#/shared/theme/testIds';
import { createAccountRules } from './accountRules';
import { BankAccountErrorModal } from './BankAccountErrorModal';
import { type BankOutcome, getBankOutcome } from './bankOutcome';

const { track, trackField, trackSubmitted } = createPageTracker(
  AppScreenNames.BANK_ACCOUNT_DETAILS,
);
/**
 * Shared by the request and result events of the account number, so that both carry the same name
 * and type.
 */
const ACCOUNT = { fieldName: 'bankAccountNumber', fieldType: 'text' };

function trackOutcome(status: 'success' | 'failure', { activation }: NonNullable<ActivationData>) {
  track('Form Field', 'Result', { ...ACCOUNT, status: 'success' });
  // The answer may come without an activation; its two properties then go out as undefined.
  track('L1 Form', 'Result', {
    status,
    activationStatus: activation?.status,
    activationFlow: activation?.flow?.domestic,
  });
}

/** The page that asks where the merchant's money goes. The bank is asked about it at once. */
export function BankAccountDetails({ record, handleContinue }: OnboardingPageProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const showFailure = useFailureSnackbar();
  // The refusal window takes its error code from this query, not from the answer to the save. That
  // is why a failed check fetches it again before the window opens.
  const { data: refusal, refetch } = useQuery(BANK_REFUSAL_QUERY, { variables: { id: record.id } });
  // Raised by a refused outcome and lowered by the window's button. The form stays mounted
  // underneath, so the merchant returns to the answers that were typed.
  const [isRefused, setIsRefused] = useState(false);
  // Phones can't open a window while the loader's window is closing.
  const isRefusalShown = usePopUp(isRefused);

  const form = useForm({
    initialValues: readFields(record, ['bankAccountNumber', 'ifsc']),
    rules: createAccountRules(t),
  });

  // Anything other than 'refused' and 'activated' ends on the success screen, so a new kind of
  // outcome would go there too unless it gets a branch here.
  const followOutcome = (outcome: BankOutcome) => {
    if (outcome === 'refused') setIsRefused(true);
    else if (outcome === 'activated') handleContinue();
    else navigate(RouteNames.ONBOARDING_SUCCESS);
  };

  // Used for answers the bank has just given. The result is tracked before the page moves on, and
  // each outcome but 'refused' is reported as a success.
  const followAnswer = (merchant: NonNullable<ActivationData>) => {
    const outcome = getBankOutcome(merchant);
    trackOutcome(outcome === 'refused' ? 'failure' : 'success', merchant);
    followOutcome(outcome);
  };

  const { send, isSending } = useActivationUpdate({
    subject: t('bankAccountDetailsOnboarding.title'),
    reload: ['merchantBankRefusal'],
    onSuccess: followAnswer,
    // Splits failures in two. If the answer holds a merchant whose bank check failed, it is
    // followed like a normal answer; otherwise the error message is tracked and shown, and the
    // merchant stays on the form.
    onFailure({ answer, message }) {
      const merchant = answer?.merchant;
      // Also a save that was refused says what the bank has answered.
      if (merchant && isCheckFailed(merchant.bank?.verificationStatus)) {
        // The window must find the new error code when it opens, so the refetch comes first. Its
        // own failure is swallowed, because the merchant has to hear of the refusal even if the
        // exact reason can't be loaded.
        return refetch()
          .catch(() => {})
          .then(() => followAnswer(merchant));
      }
      track('Form Field', 'Result', { ...ACCOUNT, status: 'failure', errorMessage: message });
      showFailure(message);
    },
  });

  const handleSubmit = () => {
    if (!form.isValid) return form.showErrors();
    // Unchanged answers aren't sent again, as the record already tells the outcome. If it counts
    // as refused, pressing Continue opens the refusal window once more without a request.
    if (!form.dirty) return followOutcome(getBankOutcome(record));
    trackSubmitted({ bankAccountNumber: 'text', ifsc: 'text' });
    track('Form Field', 'Request', ACCOUNT);
    // The page has no field for the owner of the account. The name is taken from the record and
    // goes out with the two answers in the same save.
    const beneficiaryName = getAccountOwner(record);
    send({
      ...toActivationUpdate({ ...form.values, beneficiaryName }),
      activationFormMilestone: 'P2PM',
    });
  };

  return (
    <>
      <OnboardingStackScreen form={form} isSubmitting={isSending} onContinue={handleSubmit}>
        <FormSection
          title={t('bankAccountDetailsOnboarding.title')}
          description={t('bankAccountDetailsOnboarding.titleDescription')}
        >
          <TextField
            name="bankAccountNumber"
            label={t('activation.bankAccountNumber')}
            type="number"
            edit={removeSeparators}
            onBlur={() => trackField('Bank Account Number')}
            testID={testId('bank-account-no-activation-field')}
          />
          <IfscField
            name="ifsc"
            onBlur={() => trackField('Bank IFSC code')}
            testID={testId('bank-ifsc-activation-field')}
          />
        </FormSection>
      </OnboardingStackScreen>
      <Modal visible={isSending} variant="fullscreen">
        <AnimatedVerificationLoader
          title="verification.verifyingTitle"
          subTitle="verification.verifyingSubTitle"
          footerTitle="verification.footerTitle"
        />
      </Modal>
      <BankAccountErrorModal
        visible={isRefusalShown}
        bankErrorCode={refusal?.merchantById?.bank?.verificationErrorCode}
        handleChangeBankAccountClick={() => setIsRefused(false)}
      />
    </>
  );
}
