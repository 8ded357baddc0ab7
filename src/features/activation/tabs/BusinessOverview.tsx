/*
 * Renders the tab about the line of business and the website, and saves what has changed in it.
 * The stored record gives the first values, the loaded categories take part in the rules, and
 * handleSave compares the form with the record to find what to send. Whether there is a website is
 * a field of the form alone, worked out from the stored address and turned back into an address on
 * saving.
 */
import { useEffect } from 'react';
import { FirebaseConversionEvents } from '#/core/analytics/AnalyticsTracker';
import AuthStorage from '#/core/store/AuthStorage';
import { BusinessDetailsCard } from '#/features/activation/fields/BusinessDetailsCard';
import { ContactNameCard } from '#/features/activation/fields/ContactNameCard';
import { useBusinessCategories } from '#/features/activation/fields/useBusinessCategories';
import { WebsiteDetailsCard } from '#/features/activation/fields/WebsiteDetailsCard';
import { trackConversion, trackOnForm } from '#/features/activation/formEvents';
import {
  getChangedAndValidFields,
  readFields,
  readStoredValue,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import { isFormClosed } from '#/features/activation/record/activationRecord';
import { TAB_FIELDS } from '#/features/activation/record/activationTabs';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { useForm } from '#/shared/forms/useForm';
import { createOverviewRules } from './overviewForm';
import { TabForm } from './TabForm';
import { useActivationTabs } from './useActivationTabs';
import { useTabSave } from './useTabSave';

type BusinessOverviewProps = {
  record: ActivationData;
  /** Such users have no tab for their contact details, and are asked for their name here. */
  isSignupViaMobile: boolean;
};

/** The first tab of the activation form: what the business does, and where its customers pay. */
export function BusinessOverview({ record, isSignupViaMobile }: BusinessOverviewProps) {
  const { t } = useTranslation();
  const { activeTab, setTab } = useActivationTabs();
  // One list serves both the rules and the card, so a choice is checked against the same
  // categories that are offered.
  const { categories, reloadCategories } = useBusinessCategories();

  const storedWebsite = readStoredValue(record, 'businessWebsite');
  const initialValues = {
    ...readFields(record, TAB_FIELDS.businessOverview),
    hasWebsite: Boolean(storedWebsite),
  };
  const form = useForm({
    initialValues,
    rules: createOverviewRules(t, { categories, isContactNameAsked: isSignupViaMobile }),
  });

  const { save, isSaving } = useTabSave({
    tab: 'businessOverview',
    form,
    // The merchant in the answer is used for tracking, as it already holds what was just saved.
    onFilled: (merchant) => {
      trackConversion(FirebaseConversionEvents.SAVE_AND_NEXT, merchant);
      setTab('businessDetails');
    },
  });

  // Runs once each time the tab is mounted. The flag is not worth disturbing the form for, so a
  // failure to store it is ignored.
  useEffect(() => {
    AuthStorage.setItem('PAYMENT_HANDLE_NEW_USER', 'true').catch(() => {});
  }, []);

  const handleSave = () => {
    // "No website" is saved as an empty address.
    const stored = { ...initialValues, businessWebsite: storedWebsite };
    // An address typed before "no website" was chosen is left out of what is sent, but the form's
    // own values are not touched.
    const values = form.values.hasWebsite ? form.values : { ...form.values, businessWebsite: '' };
    // The comparison uses the stored address as it was read, so an address that was never stored
    // differs from the empty one and the first "no website" is sent. Once stored, the empty
    // address equals itself and is not sent again.
    const update = toActivationUpdate(getChangedAndValidFields(stored, values, form.errors));
    if (!Object.keys(update).length) return setTab('businessDetails');
    trackOnForm('Save And Next', 'Clicked', { tab: activeTab });
    trackOnForm('Save And Next', 'Clicked', { tab: 'Business Overview' });
    save(update);
  };

  return (
    <TabForm
      form={form}
      eventName="Business Overview"
      isSaving={isSaving}
      disabled={isFormClosed(record)}
      onSubmit={handleSave}
    >
      <BusinessDetailsCard
        record={record}
        categories={categories}
        reloadCategories={reloadCategories}
      />
      {isSignupViaMobile && <ContactNameCard />}
      <WebsiteDetailsCard />
    </TabForm>
  );
}
