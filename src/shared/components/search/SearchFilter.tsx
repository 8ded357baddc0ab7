/*
 * Shows the chosen filter's label as a button, and opens a sheet in which another filter can be
 * picked. The choice belongs to the parent: it comes in as `selectedFilterIndex`, and `onChange`
 * is handed to the sheet as it is. The one state kept here is whether the sheet is open. A press
 * sets it, and the sheet gets the setter, so that it can close itself.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { BottomSheet } from './BottomSheet';
import { getSearchScreen, type SearchFilterOption } from './searchFilters';

interface SearchFilterProps {
  options: SearchFilterOption[];
  /**
   * A position in `options`, not a filter's value, so both have to change together. With a
   * position outside the list the button has no label.
   */
  selectedFilterIndex: number;
  onChange: (index: number) => void;
  /** The list tab on show. */
  screen: string;
  renderNewQuarl?: boolean;
}

export function SearchFilter(props: SearchFilterProps) {
  const { options, selectedFilterIndex, onChange, screen, renderNewQuarl } = props;
  const { t } = useTranslation();
  const ring = useFocusRing();
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  // Reports the press as two events before the sheet opens. Both name the same screen, which is
  // worked out from the tab and not from where this is rendered.
  const handlePress = () => {
    AnalyticsTracker.track({
      objectName: 'Searching For Dropdown',
      actionName: 'Clicked',
      screen: getSearchScreen(screen),
    });
    AnalyticsTracker.track({
      objectName: 'Settlements search by parameter',
      actionName: 'Clicked',
      screen: getSearchScreen(screen),
      properties: { settlementsExperimentName: 'V2' },
    });
    setIsSheetOpen(true);
    dismissKeyboard();
  };

  return (
    <View flexDirection="row" alignItems="center" padding={[1.5, 0, 0]}>
      <Text size="xsmall">{`${t('listViewSearch.searchFilterText')} `}</Text>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.7}
        hitSlop={12}
        onPress={handlePress}
        style={[styles.choice, ring]}
        testID={testId('filter-options-button')}
      >
        <Text size="xsmall" weight="bold">
          {options[selectedFilterIndex]?.label}
        </Text>
        <ChevronDown size="small" />
      </TouchableOpacity>
      <BottomSheet
        visible={isSheetOpen}
        setBottomSheetVisible={setIsSheetOpen}
        options={options}
        selectedFilterIndex={selectedFilterIndex}
        onChange={onChange}
        renderNewQuarl={renderNewQuarl}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
