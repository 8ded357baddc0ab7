/*
 * Renders the tab for PANs, names and addresses, which has two endings. Users who signed up by
 * phone and have not yet submitted get a Submit button, which checks that enough is filled in and
 * hands the changes to useL1Submission. Everyone else gets a button that saves the changes through
 * useTabSave and goes on. Both endings look at the PAN in the answer, and scroll to the top of the
 * form if it was refused.
 */
import { BusinessAddressCard } from '#/features/activation/fields/BusinessAddressCard';
import { OperationAddressCard } from '#/features/activation/fields/OperationAddressCard';
import { PanDetailsCard } from '#/features/activation/fields/PanDetailsCard';
import { trackOnForm } from '#/features/activation/formEvents';
import { getL1Outcome } from '#/features/activation/outcomes/l1Outcome';
import {
  getDedupeStatus,
  isCheckFailed,
  isFormClosed,
  isL1Completed,
  isL1Submitted,
} from '#/features/activation/record/activationRecord';
import { isTabFilled } from '#/features/activation/record/activationTabs';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { Info } from '#/quarl/icons/Info';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useForm } from '#/shared/forms/useForm';
import {
  createDetailsRules,
  getDetailsUpdate,
  getFieldsForPayments,
  readDetails,
} from './detailsForm';
import { TabForm } from './TabForm';
import { useActivationTabs } from './useActivationTabs';
import { useL1Submission } from './useL1Submission';
import { useMissingTabs } from './useMissingTabs';
import { useTabSave } from './useTabSave';

type BusinessDetailsProps = {
  /**
   * May be empty, which is why the component reads it with fallbacks throughout.
   */
  record: ActivationData;
  /** Users who signed up by phone submit the first half of the form on this tab. */
  isSignupViaMobile: boolean;
  /** True while the new payment handle is looked up after a submission. */
  isFetchingPaymentHandle: boolean;
  /** Shows what came of the submission. */
  handleL1Submission: (merchant: NonNullable<ActivationData>) => void;
};

/** The tab of the activation form that asks for PANs, names and addresses. */
export function BusinessDetails(props: BusinessDetailsProps) {
  const { record, isSignupViaMobile, isFetchingPaymentHandle } = props;
  const { t } = useTranslation();
  const { activeTab, setTab } = useActivationTabs();
  const { show } = useSnackbar();
  const askForTabs = useMissingTabs();

  const { activation, business } = record ?? {};
  const type = business?.type?.value;
  // An individual has no card for a business address. The operational address is then the only
  // one, and is shown whatever hasSameAddress says.
  const isIndividual = type === 'UNREGISTERED';
  // Turns false once the record counts as submitted, and the same tab then saves like any other.
  const endsL1 = isSignupViaMobile && !isL1Submitted(record);

  const form = useForm({
    initialValues: readDetails(record),
    rules: createDetailsRules(t, type),
  });

  // Users who signed up by phone have no contact tab, so the bank tab is next for them. Until
  // their first half is completed they stay here, as neither branch applies.
  const goOn = (saved: ActivationData) => {
    if (!isSignupViaMobile) setTab('contactDetails');
    else if (isL1Completed(saved)) setTab('bankAndCompanyDetails');
  };

  const isPanRefused = (saved: ActivationData) =>
    isCheckFailed(saved?.stakeholder?.panVerificationStatus);
  /** The error about a refused PAN stands at the top of the form. */
  const showTop = () => form.fields.scroller.current?.showTop();

  const { save, isSaving } = useTabSave({
    tab: 'businessDetails',
    form,
    // The merchant stays once to correct a refused PAN. The next press goes on, since the check may
    // be wrong.
    onFilled: (merchant) => (isPanRefused(merchant) ? showTop() : goOn(merchant)),
  });
  // The parent shows the outcome first. The form scrolls to the PAN error only if there is no
  // outcome to show, so that the two don't compete for attention.
  const { submit, isSubmitting } = useL1Submission(record, (merchant) => {
    props.handleL1Submission(merchant);
    if (!getL1Outcome(merchant) && isPanRefused(merchant)) showTop();
  });

  const handleSave = () => {
    const update = getDetailsUpdate(record, form.values, form.errors);
    // This is the way past a refused PAN: the first press saved it, so an unchanged form yields an
    // empty update and goOn runs without another look at the PAN.
    if (!Object.keys(update).length) return goOn(record);
    trackOnForm('Save And Next', 'Clicked', { tab: activeTab });
    save(update);
  };

  const handleSubmit = () => {
    // The other tab comes first, because the type of business stored there decides which fields
    // are needed below.
    if (!isTabFilled(record, 'businessOverview')) {
      return askForTabs(['businessOverview'], t('activation.businessOverviewTabIncomplete'));
    }
    // Blanks count as missing: a billing label of " " trims to an empty string and is asked for
    // again.
    const missing = getFieldsForPayments(type).filter((field) => !form.values[field].trim());
    if (missing.length) {
      form.showErrors(missing);
      const title = t('activation.businessDetailsInCompleteHelpText');
      return show({ variant: 'warning', icon: Info, title });
    }
    // Unlike a save, a submission goes ahead with an empty update, since all the fields may have
    // been stored earlier.
    submit(getDetailsUpdate(record, form.values, form.errors));
  };

  return (
    <TabForm
      form={form}
      eventName="Business Details"
      submitLabel={endsL1 ? t('activation.submit') : undefined}
      isSaving={isSaving || isSubmitting || isFetchingPaymentHandle}
      disabled={isFormClosed(record) || getDedupeStatus(activation?.dedupe) === 'blocked'}
      onSubmit={endsL1 ? handleSubmit : handleSave}
    >
      <PanDetailsCard record={record} />
      {!isIndividual && <BusinessAddressCard />}
      {(isIndividual || !form.values.hasSameAddress) && <OperationAddressCard record={record} />}
    </TabForm>
  );
}
