/*
 * Shows a bottom sheet in which categories open and close like an accordion, with one open at
 * most, and a press on a row hands a sub-category to the owner. The sheet passes `categories` and
 * `onSelect` straight through to the list and keeps no choice of its own. The list holds only
 * which header was pressed last, and works out the open category from that and the number of
 * categories. A choice does not call `onClose`, so the owner has to set `visible` to false in its
 * `onSelect`.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import {
  type BusinessCategory,
  type BusinessSubCategory,
  OTHER_BUSINESS,
} from '#/features/activation/record/businessCategories';
import { useTranslation } from '#/i18n/i18n';
import { ActionListItem } from '#/quarl/ActionList';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import { ChevronUp } from '#/quarl/icons/ChevronUp';
import { Text } from '#/quarl/old/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';

/**
 * The list takes this share of the window's height, so 800 gives 520. The height is the same
 * whether a category is open or closed, and longer content scrolls.
 */
const SHEET_SHARE = 0.65;
const ROOM_BELOW = 60;

type CategoriesProps = {
  categories: readonly BusinessCategory[];
  onSelect: (subCategory: BusinessSubCategory) => void;
};

type CategoryHeaderProps = { category: BusinessCategory; isOpen: boolean; onPress: () => void };

function CategoryHeader({ category, isOpen, onPress }: CategoryHeaderProps) {
  const ring = useFocusRing('inside');
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={isOpen}
      onPress={onPress}
      testID={testId(`${category.categoryValue}-header`)}
      style={({ pressed }) => [styles.header, pressed && styles.pressed, ring]}
    >
      <Text size="large" weight={isOpen ? 'bold' : 'regular'} style={styles.name}>
        {category.categoryName}
      </Text>
      <Chevron fill="shade.950" />
    </Pressable>
  );
}

function Categories({ categories, onSelect }: CategoriesProps) {
  const { t } = useTranslation();
  // Read through the hook, so the list is measured again when the window changes size or the
  // device turns.
  const { height } = useWindowDimensions();
  // A single category is open from the start.
  const [pressed, setPressed] = useState<string | null>();
  // Three states matter here: `undefined` means nothing was pressed yet, `null` means the open
  // category was closed, and a string names the open one. With one category and no press, `second`
  // is missing and `first` opens. Pressing its header stores `null`, which is not `undefined`, so
  // it stays closed. An empty list gives `undefined` and draws no rows.
  const [first, second] = categories;
  const openCategory = pressed === undefined && !second ? first?.categoryValue : pressed;

  // `isVisible` is constant here, so the report depends on this component being mounted and not on
  // the sheet's `visible` prop.
  useSheetView({
    isVisible: true,
    screen: AppBottomSheetNames.PICKER_BOTTOMSHEET,
    title: t('activation.businessSubCategory'),
  });

  return (
    <ScrollView
      style={{ height: height * SHEET_SHARE }}
      contentContainerStyle={styles.list}
      showsVerticalScrollIndicator={false}
    >
      {categories.map((category) => {
        const { categoryValue, subCategories } = category;
        // This category has no header to open. It is a row that can be chosen at once, and it
        // hands over the `OTHER_BUSINESS` constant instead of an entry from `subCategories`.
        if (categoryValue === OTHER_BUSINESS.value) {
          return (
            <ActionListItem
              key={categoryValue}
              title={OTHER_BUSINESS.name}
              value={categoryValue}
              onClick={() => onSelect(OTHER_BUSINESS)}
              testID={testId(`${categoryValue}-header`)}
            />
          );
        }
        // Pressing another header replaces the stored value, which closes the category that was
        // open before.
        const isOpen = categoryValue === openCategory;
        return [
          <CategoryHeader
            key={categoryValue}
            category={category}
            isOpen={isOpen}
            onPress={() => setPressed(isOpen ? null : categoryValue)}
          />,
          isOpen &&
            subCategories.map((subCategory) => (
              <ActionListItem
                key={subCategory.value}
                title={subCategory.name}
                value={subCategory.value}
                onClick={() => onSelect(subCategory)}
                testID={testId(`${subCategory.value}-row`)}
              />
            )),
        ];
      })}
    </ScrollView>
  );
}

type SubCategorySheetProps = CategoriesProps & { visible: boolean; onClose: () => void };

/** All lines of business, by category. Its owner closes it, also after a choice. */
export function SubCategorySheet({ visible, onClose, ...categories }: SubCategorySheetProps) {
  const { t } = useTranslation();
  return (
    <Modal variant="bottomsheet" visible={visible} onClose={onClose} onBackdropClick={onClose}>
      <Modal.Header>
        <Modal.Title>{t('activation.businessSubCategory')}</Modal.Title>
      </Modal.Header>
      <Categories {...categories} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: ROOM_BELOW },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 24,
    gap: 12,
  },
  pressed: { opacity: 0.7 },
  name: { flex: 1 },
});
