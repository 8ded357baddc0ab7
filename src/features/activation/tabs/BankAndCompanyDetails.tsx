/*
 * Renders the bank tab and decides what a press of its button does. The stored record fills the
 * form, the form's values and errors are boiled down to an update, and useTabSave sends that
 * update and moves on through onFilled.
 */
import { FirebaseConversionEvents } from '#/core/analytics/AnalyticsTracker';
import { BankDetailsCard } from '#/features/activation/fields/BankDetailsCard';
import { CompanyDetailsCard } from '#/features/activation/fields/CompanyDetailsCard';
import { trackConversion, trackOnForm } from '#/features/activation/formEvents';
import { isFormClosed } from '#/features/activation/record/activationRecord';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { useForm } from '#/shared/forms/useForm';
import { createBankTabRules, getAccountHolder, getBankUpdate, readBankDetails } from './bankForm';
import { TabForm } from './TabForm';
import { useActivationTabs } from './useActivationTabs';
import { useMissingTabs } from './useMissingTabs';
import { useTabSave } from './useTabSave';

/** The tab of the activation form that asks where the merchant's money goes. */
export function BankAndCompanyDetails({ record }: { record: ActivationData }) {
  const { t } = useTranslation();
  const { activeTab, setTab } = useActivationTabs();
  const askForTabs = useMissingTabs();
  // The type comes from the stored record, not from this form. While it is unknown, the company
  // card is shown, since only UNREGISTERED hides it.
  const type = record?.business?.type?.value;

  const form = useForm({
    initialValues: readBankDetails(record),
    rules: createBankTabRules(t, type),
  });

  const { save, isSaving } = useTabSave({
    tab: 'bankAndCompanyDetails',
    form,
    onFilled: (merchant) => {
      trackConversion(FirebaseConversionEvents.SAVE_AND_NEXT, merchant);
      setTab('documentUpload');
    },
  });

  const handleSave = () => {
    // The errors go in along with the values, so one wrong field need not keep the others from
    // being saved.
    const update = getBankUpdate(record, form.values, form.errors);
    // With nothing to send, the merchant goes on without a request. This has to come before the
    // check of the account holder, which matters only for a save.
    if (!Object.keys(update).length) return setTab('documentUpload');
    // Without an account holder in the record nothing is sent, and the merchant is pointed to the
    // tab that asks for the names.
    if (!getAccountHolder(record)) return askForTabs(['businessDetails']);
    trackOnForm('Save And Next', 'Clicked', { tab: activeTab });
    trackOnForm('Save And Next', 'Clicked', { tab: 'Bank And Company Details' });
    save(update);
  };

  return (
    <TabForm
      form={form}
      eventName="Bank And Company Details"
      isSaving={isSaving}
      disabled={isFormClosed(record)}
      onSubmit={handleSave}
    >
      <BankDetailsCard />
      {type !== 'UNREGISTERED' && <CompanyDetailsCard record={record} />}
    </TabForm>
  );
}
