/*
 * Collects the account number, IFSC, holder's name and an optional document, and hands them to the
 * verification screen as route params. No change is sent from here. The rules judge the values as
 * typed, while IfscField reports that a code was found, and the button needs both. The form stays
 * beneath the screens it leads to, so that a merchant who comes back from a refusal finds the
 * values still there.
 */
import { useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { IfscField } from '#/features/activation/fields/IfscField';
import { useActivation } from '#/features/activation/record/useActivation';
import type { UploadFile } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { DocumentUploadBottomSheetProvider } from '#/shared/files/DocumentUploadBottomSheet';
import { FileField } from '#/shared/forms/FileField';
import { FormPage } from '#/shared/forms/FormPage';
import { FormSection } from '#/shared/forms/FormSection';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';
import { testId } from '#/shared/theme/testIds';
import { BankAccountHeader } from './BankAccountHeader';
import { BeneficiaryNameField } from './BeneficiaryNameField';
import { createBankAccountRules } from './bankAccountRules';
import { createFieldTracker } from './createFieldTracker';
import { editIfsc } from './editIfsc';
import { maskValue } from './maskValue';

/**
 * How many characters of the PAN stay readable. With 4, a PAN of ten characters that begins with
 * ABCP reads ABCPXXXXXX.
 */
const SHOWN_OF_PAN = 4;

const track = createTracker(AppScreenNames.BANK_ACCOUNT_UPDATE);
/**
 * Its result is spread into each text field and supplies the focus and blur handlers, which
 * BeneficiaryNameField requires.
 */
const trackField = createFieldTracker('Focused');

/** The form for a new bank account, with an optional document that proves it. */
export function BankAccountUpdate() {
  const { t } = useTranslation();
  const { goBack, navigate } = useAppNavigation();
  const { activationData } = useActivation();
  // The last IFSC that was found. Keeping the code instead of a flag lets an edit outdate it
  // without a reset: after KESB0000123 is found, typing KESB0000999 makes the two differ, and the
  // button goes off until the new code is found too.
  const [knownIfsc, setKnownIfsc] = useState('');

  const form = useForm({
    initialValues: {
      bankAccountNumber: '',
      ifsc: '',
      beneficiaryName: '',
      addressProofDocument: null as UploadFile | null,
    },
    rules: createBankAccountRules(t),
    // Two values are renamed to accountNumber and ifscCode here, because the verification screen
    // passes its params on to the request as they are. The name and the document already have the
    // right keys.
    onSubmit: async ({ bankAccountNumber, ifsc, ...values }) =>
      navigate(RouteNames.BANK_ACCOUNT_UPDATE_VERIFICATION, {
        ...values,
        accountNumber: bankAccountNumber,
        ifscCode: ifsc,
      }),
  });
  // The code of this render; onFound stores it, and the button compares it with what was stored.
  const { ifsc } = form.values;

  const pan = activationData?.stakeholder?.pan?.value ?? '';
  // A PAN under four characters, including the empty one used when the record has none, gives an
  // empty string, so maskValue gets at least as many characters as it is to leave readable.
  const maskedPan = pan.length < SHOWN_OF_PAN ? '' : maskValue(pan, SHOWN_OF_PAN);

  const handleBack = () => {
    track('Back', 'Clicked');
    goBack();
  };

  return (
    <DocumentUploadBottomSheetProvider>
      <FormPage
        form={form}
        header={
          <BankAccountHeader title={t('bankAccountUpdate.headerTitle')} onBack={handleBack} />
        }
        footer={
          <Button
            size="large"
            block
            disabled={!form.isValid || knownIfsc !== ifsc}
            onClick={form.submitForm}
            testID={testId('bank-account-update-button')}
          >
            {t('bankAccountUpdate.footerTitle')}
          </Button>
        }
      >
        <FormSection
          title={constructTranslatedSentence(t('bankAccountUpdate.cardTitle'), [maskedPan])}
          description={t('bankAccountUpdate.cardSubTitle')}
        >
          <TextField
            {...trackField('Bank Account Number')}
            name="bankAccountNumber"
            label={t('bankAccountUpdate.bankAccountNumber')}
            edit={removeSeparators}
            autoCapitalize="none"
            testID={testId('bank-account-number-text-input')}
          />
          <IfscField
            {...trackField('Bank Account IFSC Code')}
            name="ifsc"
            edit={editIfsc}
            onFound={() => setKnownIfsc(ifsc)}
            testID={testId('ifsc-code-text-input')}
          />
          <BeneficiaryNameField
            {...trackField('Bank Account Beneficiary Name')}
            businessType={activationData?.business?.type?.value}
          />
          <FileField
            name="addressProofDocument"
            title={t('bankAccountUpdate.documentUploadCTALabel')}
            helpText={t('bankAccountUpdate.uploadFileHelpText')}
          />
        </FormSection>
      </FormPage>
    </DocumentUploadBottomSheetProvider>
  );
}
