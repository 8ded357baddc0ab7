/*
 * Collects the details of a new account and passes them to the verification screen, along with a
 * handler by which that screen reports a failure. The form itself sends nothing to the server. A
 * reported failure opens the error sheet over the form, while a second failed rupee test replaces
 * the form with the upload of papers. The count of failed tests lives as long as the form stays
 * mounted, so it carries over from one try to the next.
 */
import { useRef, useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { BankAccountHeader } from '#/features/accountUpdates/bankAccount/BankAccountHeader';
import { BeneficiaryNameField } from '#/features/accountUpdates/bankAccount/BeneficiaryNameField';
import { createFieldTracker } from '#/features/accountUpdates/bankAccount/createFieldTracker';
import { editIfsc } from '#/features/accountUpdates/bankAccount/editIfsc';
import { BankAccountInfoBanner } from '#/features/accountUpdates/bankAccount/proof/BankAccountInfoBanner';
import { IfscField } from '#/features/activation/fields/IfscField';
import { useActivation } from '#/features/activation/record/useActivation';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { FormPage } from '#/shared/forms/FormPage';
import { FormSection } from '#/shared/forms/FormSection';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';
import { testId } from '#/shared/theme/testIds';
import { BankAccountVerificationErrorBottomsheet } from './BankAccountVerificationErrorBottomsheet';
import { maskPan } from './maskPan';
import { PENNY_TEST_FAILED } from './pennyTestErrors';
import { createPennyTestTracker, FORM_PROPERTIES } from './pennyTestEvents';
import { createPennyTestRules } from './pennyTestRules';

/**
 * Entering a field is reported as Displayed and leaving it as Entered, both with the same form
 * properties.
 */
const trackField = createFieldTracker('Displayed', FORM_PROPERTIES);
const trackOnSheet = createPennyTestTracker(AppScreenNames.BANK_ACCOUNT_UPDATE_ERROR);

/** Where a merchant changes the account that its money goes to, and proves by a rupee that it owns it. */
export function BankAccountUpdateV2() {
  const { t } = useTranslation();
  const { goBack, navigate, replace } = useAppNavigation();
  const { activationData } = useActivation();
  // Kept apart from the flag that shows the sheet, so that its text doesn't change when the sheet
  // is closed.
  const [verificationErrorType, setVerificationErrorType] = useState<string>();
  const [isErrorShown, setIsErrorShown] = useState(false);
  // A ref, because the verification screen calls a handler from an earlier drawing of this one.
  const failedTests = useRef(0);
  // Empty while the record has no PAN or has yet to load.
  const maskedPan = maskPan(activationData?.stakeholder?.pan?.value);

  // Takes the form's place instead of going on top of it, so going back from the upload doesn't
  // lead to the form.
  const openDocumentUpload = () => replace(RouteNames.BANK_ACCOUNT_DOCUMENT_UPLOAD, { maskedPan });

  // Runs after the verification screen has gone back, when the form is on top again; the
  // replacement above relies on that.
  const handleBankAccountVerificationFailure = (errorType: string) => {
    // Only a failed rupee test counts. The first makes the count 1 and opens the sheet, the second
    // makes it 2 and goes to the upload. A bank's refusal such as KC05 opens the sheet and leaves
    // the count alone, so failed, refused, failed still ends at the upload.
    if (errorType === PENNY_TEST_FAILED) {
      failedTests.current += 1;
      if (failedTests.current > 1) return openDocumentUpload();
    }
    setVerificationErrorType(errorType);
    setIsErrorShown(true);
  };

  const form = useForm({
    initialValues: {
      bankAccountNumber: '',
      confirmBankAccountNumber: '',
      ifsc: '',
      beneficiaryName: '',
    },
    rules: createPennyTestRules(t),
    // The repeated number serves only the rules and is not passed on. The handler is a function,
    // which JSON can't carry, so these params have to stay in memory.
    onSubmit: async ({ bankAccountNumber, ifsc, beneficiaryName }) =>
      navigate(RouteNames.BANK_ACCOUNT_UPDATE_VERIFICATION_V2, {
        accountNumber: bankAccountNumber,
        ifscCode: ifsc,
        beneficiaryName,
        handleBankAccountVerificationFailure,
      }),
  });

  // Serves both the button to try again and the one to change details. What was typed and the
  // count of failed tests stay as they are.
  const handleBankVerificationRetry = () => {
    trackOnSheet('Try again', 'Clicked', FORM_PROPERTIES);
    setIsErrorShown(false);
  };

  // The sheet is closed first, so that it isn't left open when the form is replaced.
  const handleBankVerificationDocumentUpload = () => {
    trackOnSheet('Upload Bank Account Proof', 'Clicked', FORM_PROPERTIES);
    setIsErrorShown(false);
    openDocumentUpload();
  };

  // The sheet stays mounted beside the form, and its flag alone decides whether it shows.
  return (
    <>
      <FormPage
        form={form}
        header={
          <>
            <BankAccountHeader title={t('bankAccountUpdate.headerTitle')} onBack={goBack} />
            <BankAccountInfoBanner maskedPan={maskedPan} />
          </>
        }
        footer={
          <Button
            size="large"
            block
            disabled={!form.isValid || form.isWorkInside}
            onClick={form.submitForm}
            testID={testId('bank-account-update-button')}
          >
            {t('bankAccountUpdate.submitDetailsButtonTitleV2')}
          </Button>
        }
      >
        <FormSection title={t('bankAccountUpdate.cardTitleV2')}>
          <TextField
            {...trackField('Bank Account Number')}
            name="bankAccountNumber"
            label={t('bankAccountUpdate.bankAccountNumber')}
            edit={removeSeparators}
            type="password"
            keyboardType="number-pad"
            autoComplete="off"
            testID={testId('bank-account-number-text-input')}
          />
          <TextField
            {...trackField('Confirm Bank Account Number')}
            name="confirmBankAccountNumber"
            label={t('bankAccountUpdate.confirmBankAccountNumber')}
            edit={removeSeparators}
            keyboardType="number-pad"
            autoComplete="off"
            testID={testId('confirm-bank-account-number-text-input')}
          />
          <IfscField
            {...trackField('IFSC Code')}
            name="ifsc"
            edit={editIfsc}
            refusedText={t('bankAccountUpdate.invalidIfsc')}
            testID={testId('ifsc-code-text-input')}
          />
          <BeneficiaryNameField
            {...trackField('Beneficiary Name')}
            businessType={activationData?.business?.type?.value}
          />
        </FormSection>
      </FormPage>
      <BankAccountVerificationErrorBottomsheet
        visible={isErrorShown}
        verificationErrorType={verificationErrorType}
        onTryAgain={handleBankVerificationRetry}
        onDocumentUpload={handleBankVerificationDocumentUpload}
      />
    </>
  );
}
