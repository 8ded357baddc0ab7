/*
 * Shows a bottom sheet in which a currency is searched for and picked. The search text is the only
 * state here; at each render filterCurrencies narrows the sections by it, and the list draws a
 * CurrencyRow for what is left. The caller owns both the chosen currency and whether the sheet is
 * visible. A pick is merely reported, so the caller has to hide the sheet itself.
 */
import { useState } from 'react';
import { Pressable, SectionList, StyleSheet } from 'react-native';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { type CurrencyInfo, currencyList } from '#/core/country/currencies';
import type { CurrencyCodeEnum } from '#/graphql/generated/enums';
import { chosenState } from '#/platform/accessibility/chosenState';
import { Check } from '#/quarl/icons/Check';
import { Search } from '#/quarl/icons/Search';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { Flag } from '../flag/Flag';
import { Modal } from '../sheets/Modal';
import { filterCurrencies } from './filterCurrencies';

/**
 * Serves as the field's placeholder, as its accessibility label and as the title in the tracked
 * sheet view.
 */
const TITLE = 'Search Currencies';

interface CurrencySelectorProps {
  visible: boolean;
  onClose: () => void;
  onSearchInputFocus: () => void;
  /**
   * Called at each press of a row, also of the one already chosen. onClose is not called along
   * with it.
   */
  onCurrencySelect: (code: CurrencyCodeEnum) => void;
  selectedCurrency: CurrencyCodeEnum;
}

interface CurrencyRowProps {
  currency: CurrencyInfo;
  isSelected: boolean;
  onPress: () => void;
  /**
   * Built from the row's index, which SectionList counts from 0 again in each section.
   */
  testID: string;
}

/**
 * The tick is drawn in every row and only its colour marks the chosen one, so the name keeps its
 * place when the choice changes.
 */
function CurrencyRow({ currency, isSelected, onPress, testID }: CurrencyRowProps) {
  // The code is used twice: whole as the label, and cut to its first two letters for the flag, so
  // MYR asks for the flag MY.
  const { code, symbol, name } = currency;
  const ring = useFocusRing('inside');
  const codeColor = isSelected ? 'shade.900' : 'shade.970';
  return (
    <Pressable
      accessibilityRole="button"
      {...chosenState(isSelected)}
      onPress={onPress}
      style={[styles.row, ring]}
      testID={testID}
    >
      {/* A currency's code begins with the letters of its country. */}
      <Flag id={code.slice(0, 2)} width={12} height={8} />
      <Text size="xsmall" weight="bold" color={codeColor}>
        {code}
      </Text>
      <Text size="xsmall" weight="bold" color={codeColor}>{`(${symbol})`}</Text>
      <View flex={1}>
        <Text size="xsmall" align="right" color={isSelected ? 'shade.980' : 'shade.950'}>
          {name}
        </Text>
      </View>
      <Check size="xsmall" fill={isSelected ? 'primary.900' : 'primary.400'} />
    </Pressable>
  );
}

export function CurrencySelector(props: CurrencySelectorProps) {
  const { visible, onClose, onSearchInputFocus, onCurrencySelect, selectedCurrency } = props;
  // This lives as long as the component is mounted, not as long as the sheet is visible. After a
  // pick that merely sets visible to false, the same search stands there at the next opening.
  const [searchText, setSearchText] = useState('');

  useSheetView({
    isVisible: visible,
    screen: AppBottomSheetNames.CURRENCY_SELECTOR_BOTTOMSHEET,
    title: TITLE,
  });

  // The way out without a pick, by the sheet's own closing or a press on the backdrop. It empties
  // the search first, so the next opening starts with the full list.
  const handleClose = () => {
    setSearchText('');
    onClose();
  };

  // Titles are left out during a search because filterCurrencies keeps emptied sections: "ringgit"
  // would otherwise leave a title with no rows below it. Taps persist so that a row can be picked
  // at the first press while the keyboard is still up.
  return (
    <Modal
      variant="bottomsheet"
      visible={visible}
      onClose={handleClose}
      onBackdropClick={handleClose}
    >
      <Modal.Header>
        <View padding={[0, 3, 2]}>
          <TextInput
            value={searchText}
            onChange={setSearchText}
            onFocus={onSearchInputFocus}
            placeholder={TITLE}
            accessibilityLabel={TITLE}
            iconRight={Search}
            variant="filled"
            autoCorrect={false}
            testID={testId('currency-search-input')}
          />
        </View>
      </Modal.Header>
      <View padding={[0, 3]} style={styles.content}>
        <SectionList
          sections={filterCurrencies(currencyList, searchText)}
          keyExtractor={({ code }) => code}
          renderSectionHeader={({ section }) =>
            searchText ? null : (
              <View padding={[1, 0, 0.5]}>
                <Text size="xsmall" weight="bold" color="shade.960" accessibilityRole="header">
                  {section.title}
                </Text>
              </View>
            )
          }
          renderItem={({ item, index }) => (
            <CurrencyRow
              currency={item}
              isSelected={item.code === selectedCurrency}
              onPress={() => onCurrencySelect(item.code)}
              testID={testId(`currency-selector-button-${index}`)}
            />
          )}
          stickySectionHeadersEnabled={false}
          keyboardShouldPersistTaps="always"
          bounces={false}
          style={styles.list}
          contentContainerStyle={styles.rows}
        />
      </View>
    </Modal>
  );
}

/**
 * The list has a set height so that the sheet doesn't jump as a search shortens the results.
 */
const styles = StyleSheet.create({
  // Above a keyboard there may be less room than the list would take.
  content: { flexShrink: 1 },
  list: { height: 245 },
  rows: { paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12 },
});
