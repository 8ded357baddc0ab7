/*
 * Asks for the name, type and line of business, and for a business model where the chosen line
 * calls for one. The types and categories come from two queries, and the categories also shape the
 * rules and decide whether the model is asked. Answers depend on each other downwards: a new
 * category empties the subcategory and the model. A valid, changed form is cast by the rules and
 * saved, and the next page follows on success; an unchanged one goes on without a save.
 */
import { useQuery } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { BusinessModelField } from '#/features/activation/fields/BusinessModelField';
import { readFields } from '#/features/activation/record/activationFields';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import { BUSINESS_CATEGORIES_QUERY, BUSINESS_TYPES_QUERY } from '#/features/onboarding/documents';
import { OnboardingStackScreen } from '#/features/onboarding/pager/OnboardingStackScreen';
import type { OnboardingPageProps } from '#/features/onboarding/pager/onboardingPages';
import { createPageTracker } from '#/features/onboarding/pager/pageEvents';
import { useTranslation } from '#/i18n/i18n';
import { ChoiceField } from '#/shared/forms/ChoiceField';
import { FormSection } from '#/shared/forms/FormSection';
import { TextField } from '#/shared/forms/TextField';
import { useForm } from '#/shared/forms/useForm';
import { testId } from '#/shared/theme/testIds';
import { BusinessSubCategory } from './BusinessSubCategory';
import {
  createOverviewRules,
  getActivationFlow,
  getBusinessTypeOptions,
  getOverviewUpdate,
  OVERVIEW_FIELDS,
} from './overviewAnswers';

const { track, trackField, trackSubmitted } = createPageTracker(AppScreenNames.BUSINESS_OVERVIEW);

/** The first page of the guided onboarding: what the business is called, and what it does. */
export function BusinessOverview({ record, handleContinue }: OnboardingPageProps) {
  const { t } = useTranslation();
  const types = useQuery(BUSINESS_TYPES_QUERY);
  const categories = useQuery(BUSINESS_CATEGORIES_QUERY);
  // Empty until the categories have loaded. The picker, the rules and the flow below all have to
  // cope with an empty list until then.
  const parentCategories = categories.data?.merchantBusinessParentCategories ?? [];

  const initialValues = readFields(record, OVERVIEW_FIELDS);
  const rules = createOverviewRules(t, parentCategories);
  const form = useForm({ initialValues, rules });
  // Worked out anew on each render, so the model field comes and goes with the chosen line of
  // business. Only the 'GREYLIST' flow asks for it.
  const isModelAsked = getActivationFlow(parentCategories, form.values) === 'GREYLIST';
  const { send, isSending } = useActivationUpdate({
    subject: t('businessOverviewOnboarding.title'),
    onSuccess: handleContinue,
  });

  /** A list that hasn't loaded is asked for again. */
  const handleOpening = (fieldName: string, list: typeof types | typeof categories) => {
    // Applies when there is neither data nor a request under way, as after a failed load. If the
    // new try fails too, the empty catch keeps the rejection from going unhandled, and the next
    // opening tries again.
    if (!list.data && !list.loading) list.refetch().catch(() => {});
    // Reports expect this one event without the `p2pm` property.
    const p2pm = fieldName === 'Business Category' ? undefined : true;
    track('Form Field', 'Interacted', { fieldName, fieldType: 'select', p2pm });
    track('Bottomsheet', 'Loaded', { funnelStage: 'L1', fieldName, fieldType: 'select' });
  };

  const handleSubmit = () => {
    if (!form.isValid) return form.showErrors();
    // Without a change there is neither a save nor a submission event.
    if (!form.dirty) return handleContinue();
    trackSubmitted(
      {
        companyName: 'text',
        businessType: 'select',
        businessCategory: 'select',
        businessSubCategory: 'select',
        businessModel: 'text',
      },
      { fieldValue: Object.values(initialValues) },
    );
    // The form can hold a model that is no longer asked for, for instance one read from the
    // record. If the flow is anything but 'GREYLIST', it goes out as an empty string, so that an
    // answer the merchant can't see isn't saved. This has to happen before the cast, which also
    // prepares the values for the update.
    const answers = isModelAsked ? form.values : { ...form.values, businessModel: '' };
    send(getOverviewUpdate(rules.cast(answers)));
  };

  return (
    <OnboardingStackScreen form={form} isSubmitting={isSending} onContinue={handleSubmit}>
      <FormSection
        title={t('businessOverviewOnboarding.title')}
        description={t('businessOverviewOnboarding.titleDescription')}
      >
        <TextField
          name="billingLabel"
          label={t('businessOverviewSchema.companyName')}
          helpText={t('businessOverviewSchema.companyNameHelpText')}
          autoCapitalize="none"
          onBlur={() => trackField('Company Name')}
          testID={testId('company-name-textinput')}
        />
        <ChoiceField
          name="businessType"
          label={t('activation.businessType')}
          title={t('activation.businessType')}
          data={
            types.data
              ? getBusinessTypeOptions(
                  types.data.merchantBusinessTypes,
                  record,
                  form.values.businessType,
                )
              : []
          }
          onOpen={() => handleOpening('Business Type', types)}
          testID={testId('business-type-picker')}
        />
        <ChoiceField
          name="businessParentCategory"
          label={t('activation.businessCategory')}
          title={t('activation.businessCategory')}
          data={parentCategories.map(({ parentCategoryName, parentCategoryValue }) => ({
            label: parentCategoryName,
            value: parentCategoryValue,
          }))}
          onOpen={() => handleOpening('Business Category', categories)}
          onSelect={() => {
            // The subcategory belongs to the former category, and the model to the former
            // subcategory. Left in place, they would be submitted together with a category they
            // don't fit.
            form.setFieldValue('businessSubcategory', '');
            form.setFieldValue('businessModel', '');
          }}
          testID={testId('business-category-picker')}
        />
        <BusinessSubCategory
          parentCategories={parentCategories}
          onOpen={() => handleOpening('Business Sub Category', categories)}
        />
        {isModelAsked && (
          <BusinessModelField
            name="businessModel"
            testID={testId('business-model-activation-field')}
          />
        )}
      </FormSection>
    </OnboardingStackScreen>
  );
}
