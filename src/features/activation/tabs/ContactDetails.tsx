/*
 * Renders the contact tab, which submits the first half of the form the first time and merely
 * saves changes later. The update is worked out anew on each render, and both handlers use it. On
 * a submission the name and number also go to the user's account through updateUser, which is
 * handed to useL1Submission along with the update. A new number is finally passed on to analytics.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import AnalyticsTracker, { FirebaseConversionEvents } from '#/core/analytics/AnalyticsTracker';
import { makePhoneNumber } from '#/core/formats/phoneNumbers';
import { useStorageString } from '#/core/store/storageHooks';
import { USER_CONTACT_DETAILS_UPDATE_MUTATION } from '#/features/activation/documents';
import { ContactDetailsCard } from '#/features/activation/fields/ContactDetailsCard';
import { createContactRules } from '#/features/activation/fields/contactRules';
import { trackConversion, trackOnForm } from '#/features/activation/formEvents';
import {
  getChangedAndValidFields,
  readFields,
  toActivationUpdate,
} from '#/features/activation/record/activationFields';
import {
  isFormClosed,
  isL1Completed,
  isL1Submitted,
} from '#/features/activation/record/activationRecord';
import { isTabFilled, TAB_FIELDS } from '#/features/activation/record/activationTabs';
import { allowWhatsApp } from '#/features/signUp/account/allowWhatsApp';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { WhatsAppCheckbox } from '#/shared/components/inputs/WhatsAppCheckbox';
import { useForm } from '#/shared/forms/useForm';
import { sendRequest } from '#/shared/requests/sendRequest';
import { CouponEntry } from './CouponEntry';
import { TabForm } from './TabForm';
import { useActivationTabs } from './useActivationTabs';
import { useL1Submission } from './useL1Submission';
import { useMissingTabs } from './useMissingTabs';
import { useTabSave } from './useTabSave';

type ContactDetailsProps = {
  record: ActivationData;
  isEmailVerified: boolean;
  /** True while the new payment handle is looked up after a submission. */
  isFetchingPaymentHandle: boolean;
  /** Shows what came of the submission. */
  handleL1Submission: (merchant: NonNullable<ActivationData>) => void;
};

/** The tab on which users who signed up by e-mail submit the first half of the form. */
export function ContactDetails(props: ContactDetailsProps) {
  const { record, isEmailVerified, isFetchingPaymentHandle } = props;
  const { t } = useTranslation();
  const client = useApolloClient();
  const { activeTab, setTab } = useActivationTabs();
  const askForTabs = useMissingTabs();
  const [userId] = useStorageString('USER_ID');
  // Ticked from the start, and kept outside the form: it is neither checked by the rules nor part
  // of the update.
  const [wantsWhatsApp, setWantsWhatsApp] = useState(true);

  // Decides between the two handlers and shows or hides the WhatsApp box. Between submission and
  // completion the tab is disabled, so in that time neither handler can be used.
  const endsL1 = !isL1Submitted(record);

  // Read from the record on each render, so that the comparisons below are made with what is
  // stored now.
  const initialValues = readFields(record, TAB_FIELDS.contactDetails);
  const form = useForm({ initialValues, rules: createContactRules(t) });
  const update = toActivationUpdate(
    getChangedAndValidFields(initialValues, form.values, form.errors),
  );
  const number = form.values.contactNumber.trim();
  // The number is trimmed before it is compared, so a space typed after the stored number does not
  // make it a new one.
  const hasNewNumber = number !== initialValues.contactNumber;

  const { save, isSaving } = useTabSave({
    tab: 'contactDetails',
    form,
    onFilled: () => {
      trackConversion(FirebaseConversionEvents.SAVE_AND_NEXT, record);
      setTab('bankAndCompanyDetails');
    },
  });

  const submission = useL1Submission(record, props.handleL1Submission);

  /** The merchant can be reached as the form says, even if its user can't be. */
  const updateUser = async () => {
    const outcome = await sendRequest(client, USER_CONTACT_DETAILS_UPDATE_MUTATION, {
      name: form.values.contactName.trim(),
      contact: hasNewNumber ? { number } : undefined,
    });
    if (outcome.end !== 'DONE') return outcome.answer ? undefined : outcome;
    // Reached only after the user was updated. It is not awaited, so the submission does not wait
    // for it.
    if (wantsWhatsApp) allowWhatsApp(client);
    return undefined;
  };

  const handleSave = () => {
    trackOnForm('Save And Next', 'Clicked', { tab: activeTab });
    // The button serves for going on as well, so an unchanged tab moves to the next one without a
    // request.
    if (Object.keys(update).length) save(update);
    else setTab('bankAndCompanyDetails');
  };

  const handleSubmit = async () => {
    // The tabs are checked in the stored record, so something typed on another tab but not saved
    // counts as missing. If both are incomplete, both are named at once.
    const missingTabs = (['businessDetails', 'businessOverview'] as const).filter(
      (tab) => !isTabFilled(record, tab),
    );
    if (missingTabs.length) return askForTabs(missingTabs);
    // Comes after the check of the other tabs. Here the whole form has to be valid, whereas
    // handleSave sends whatever fields are right.
    if (!form.isValid) return form.showErrors();
    // The handler keeps the values of the render in which it was pressed. Even if the record holds
    // the new number by the time this ends, hasNewNumber below still tells whether it was new at
    // the press.
    await submission.submit(update, updateUser);
    if (!hasNewNumber || !userId) return;
    AnalyticsTracker.identify({ id: userId, properties: { phone: makePhoneNumber({ number }) } });
  };

  return (
    <TabForm
      form={form}
      eventName="Contact Details"
      submitLabel={endsL1 ? t('activation.submit') : undefined}
      isSaving={isSaving || submission.isSubmitting || isFetchingPaymentHandle}
      disabled={isFormClosed(record) || (!endsL1 && !isL1Completed(record))}
      onSubmit={endsL1 ? handleSubmit : handleSave}
    >
      <ContactDetailsCard isEmailVerified={isEmailVerified}>
        {endsL1 && (
          <WhatsAppCheckbox
            checked={wantsWhatsApp}
            onChange={(checked) => {
              // The state changes only with the next render, so the event takes the new value from
              // checked and not from wantsWhatsApp.
              setWantsWhatsApp(checked);
              trackOnForm('Checkbox', 'Clicked', {
                tab: 'Contact Details',
                checkboxLabel: '',
                mandatory: 'No',
                optionSelected: checked,
                elementType: 'Form',
              });
            }}
          />
        )}
        <CouponEntry />
      </ContactDetailsCard>
    </TabForm>
  );
}
