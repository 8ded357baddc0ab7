/*
 * Shows a box that opens a sheet with the subcategories of the chosen parent category, and writes
 * the choice into the surrounding form. The box is disabled until a parent category is chosen.
 * Choosing and dismissing both end in close, so the field counts as left either way.
 */
import { useState } from 'react';
import { LayoutAnimation, View } from 'react-native';
import { SubCategorySheet } from '#/features/activation/fields/SubCategorySheet';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { PickerBox } from '#/shared/forms/PickerBox';
import { useFormContext } from '#/shared/forms/useFormContext';
import { useFormField } from '#/shared/forms/useFormField';
import { testId } from '#/shared/theme/testIds';
import {
  findSubCategory,
  getCategories,
  type OverviewAnswers,
  type ParentCategories,
} from './overviewAnswers';

type BusinessSubCategoryProps = { parentCategories: ParentCategories; onOpen: () => void };

/** One of the lines of business within the chosen category. Each is described anew. */
export function BusinessSubCategory({ parentCategories, onOpen }: BusinessSubCategoryProps) {
  const { t } = useTranslation();
  const { values, setFieldValue } = useFormContext<OverviewAnswers>();
  const { box, input, ...field } = useFormField('businessSubcategory');
  const [isOpen, setIsOpen] = useState(false);

  // The keyboard may still be up from a text field, so it is put away before the sheet appears.
  // The parent's onOpen tracks the opening and retries a list that failed to load.
  const open = () => {
    dismissKeyboard();
    setIsOpen(true);
    onOpen();
  };

  const close = () => {
    setIsOpen(false);
    field.leave();
  };

  return (
    <View ref={box}>
      <PickerBox
        ref={input}
        label={t('activation.businessSubCategory')}
        text={findSubCategory(parentCategories, values)?.name}
        errorText={field.errorText}
        disabled={!values.businessParentCategory}
        onPress={open}
        testID={testId('business-subcategory-picker')}
      />
      <SubCategorySheet
        visible={isOpen}
        categories={getCategories(parentCategories, values.businessParentCategory)}
        onClose={close}
        onSelect={({ value }) => {
          // A question may come or go with it.
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          field.change(value);
          // Here field.value is still the one from this render, so it is the former choice even
          // though the change has just been made. Picking the same subcategory again keeps the
          // model; another one empties it, since it described the former line.
          if (value !== field.value) setFieldValue('businessModel', '');
          close();
        }}
      />
    </View>
  );
}
