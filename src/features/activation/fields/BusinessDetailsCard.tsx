/*
 * Asks for the type, category, subcategory and model of a business, where earlier answers limit
 * later ones. The category waits for a type, and the subcategories offered follow from the
 * category in the form. Choosing a type or category may therefore reset the fields below it, so
 * that no subcategory is left over from another category. Once the record has a milestone, a
 * stored category and subcategory can't be changed any more.
 */
import { readStoredValue } from '#/features/activation/record/activationFields';
import {
  type BusinessCategory,
  getSubCategories,
  OTHER_BUSINESS,
} from '#/features/activation/record/businessCategories';
import { getOfferedBusinessTypes } from '#/features/activation/record/businessTypes';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { ChoiceField } from '#/shared/forms/ChoiceField';
import { useFormContext } from '#/shared/forms/useFormContext';
import { ActivationCard, type ClarificationFields } from './ActivationCard';
import { ActivationFormField } from './ActivationFormField';
import { BusinessModelField } from './BusinessModelField';

type BusinessDetailsCardProps = {
  record: ActivationData;
  /** As `useBusinessCategories` gives them. */
  categories: readonly BusinessCategory[];
  /**
   * Called when the category picker opens with an empty list, which gives the merchant another try
   * at loading it.
   */
  reloadCategories: () => void;
  clarificationFields?: ClarificationFields;
};

/** What kind of business the merchant runs. */
export function BusinessDetailsCard(props: BusinessDetailsCardProps) {
  const { record, categories, reloadCategories, clarificationFields } = props;
  const { t } = useTranslation();
  const { values, setFieldValue } = useFormContext<Record<string, string>>();
  const { businessType, businessCategory = '' } = values;
  // Worked out from the form's values, not the record, so the list changes as soon as another
  // category is chosen.
  const subCategories = getSubCategories(categories, businessCategory);
  // The merchant was judged by its line of business. What it hasn't told is still asked.
  const hasMilestone = Boolean(record?.activation?.milestone);
  // Needs both the milestone and a stored value. With a milestone but no stored category, the
  // picker stays open to the merchant.
  const isCategoryFixed = hasMilestone && Boolean(readStoredValue(record, 'businessCategory'));
  // Builds on `isCategoryFixed`, so a subcategory is never fixed while its category can still
  // change.
  const isSubCategoryFixed =
    isCategoryFixed && Boolean(readStoredValue(record, 'businessSubcategory'));

  // Only a change to `UNREGISTERED` resets anything, and fixed values are spared. If the category
  // is fixed but no subcategory was stored, just the subcategory is emptied.
  const handleTypeChoice = (type: string) => {
    if (type !== 'UNREGISTERED') return;
    if (!isCategoryFixed) setFieldValue('businessCategory', '');
    if (!isSubCategoryFixed) setFieldValue('businessSubcategory', '');
  };

  // Fills in the subcategory when there is exactly one, and otherwise empties it if the category
  // is a new one. With `[a]` the form gets `a`; with `[a, b]` it gets an empty string. Choosing
  // the current category again, with `[a, b]`, keeps what was picked before.
  const handleCategoryChoice = (category: string) => {
    const [first, second] = getSubCategories(categories, category);
    if (first && !second) setFieldValue('businessSubcategory', first.value);
    else if (category !== businessCategory) setFieldValue('businessSubcategory', '');
  };

  return (
    <ActivationCard
      title={t('activation.aboutYourBusiness')}
      eventTitle="Business Details Card"
      tab="businessOverview"
      answerTab="contactDetails"
      clarificationFields={clarificationFields}
    >
      <ActivationFormField name="businessType" eventName="Business Type" fieldType="Picker">
        {({ name, onFocus, onBlur }) => (
          <ChoiceField
            name={name}
            label={t('activation.businessType')}
            title={t('activation.businessType')}
            data={getOfferedBusinessTypes(record)}
            onOpen={onFocus}
            onSelect={({ value }) => {
              // The reset belongs to the choice itself, so it runs here and not in an effect on
              // `businessType`, which could also wipe stored answers when the form first fills.
              handleTypeChoice(value);
              onBlur();
            }}
          />
        )}
      </ActivationFormField>
      <ActivationFormField name="businessCategory" eventName="Business Category" fieldType="Picker">
        {({ name, onFocus, onBlur }) => (
          <ChoiceField
            name={name}
            label={t('activation.businessCategory')}
            searchLabel={t('activation.businessCategory')}
            data={categories.map(({ categoryName, categoryValue }) => ({
              label: categoryName,
              value: categoryValue,
            }))}
            disabled={!businessType || isCategoryFixed}
            onOpen={() => {
              // An empty list means that there is nothing to choose from yet. Opening the picker
              // still counts as entering the field.
              if (!categories.length) reloadCategories();
              onFocus();
            }}
            onSelect={({ value }) => {
              handleCategoryChoice(value);
              onBlur();
            }}
          />
        )}
      </ActivationFormField>
      <ActivationFormField
        name="businessSubcategory"
        eventName="Business Sub Category"
        fieldType="Picker"
      >
        {({ name, onFocus, onBlur }) => (
          <ChoiceField
            name={name}
            label={t('activation.businessSubCategory')}
            searchLabel={t('activation.businessSubCategory')}
            data={subCategories.map(({ name: label, value }) => ({ label, value }))}
            disabled={
              !subCategories.length ||
              businessCategory === OTHER_BUSINESS.value ||
              isSubCategoryFixed
            }
            onOpen={onFocus}
            onSelect={onBlur}
          />
        )}
      </ActivationFormField>
      <ActivationFormField name="businessModel" eventName="Business Model">
        {(field) => <BusinessModelField {...field} />}
      </ActivationFormField>
    </ActivationCard>
  );
}
