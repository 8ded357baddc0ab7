/*
 * Lists the countries in a bottom sheet as a group of radio buttons, one row per entry of
 * countryList. The caller owns both the selection and the visibility: a pressed row hands its
 * country to onCountrySelect, and the sheet closes when the caller changes visible.
 */
import { Pressable, StyleSheet } from 'react-native';
import { type Country, countryList } from '#/core/country/countries';
import { useTranslation } from '#/i18n/i18n';
import { Check } from '#/quarl/icons/Check';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { Flag } from '#/shared/components/flag/Flag';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

type CountrySelectorProps = {
  visible: boolean;
  /**
   * Runs when the sheet is closed and also when its backdrop is pressed. Choosing a country
   * doesn't call it.
   */
  onDismiss: () => void;
  /**
   * Has to be the very object from countryList, because rows are compared by identity. A copy with
   * the same code would leave every row unchecked.
   */
  selectedCountry: Country;
  onCountrySelect: (country: Country) => void;
};

export function CountrySelector(props: CountrySelectorProps) {
  const { visible, onDismiss, selectedCountry, onCountrySelect } = props;
  const { t } = useTranslation();
  // Rows are keyed by country code, so codes must be unique in the list. The test ids use the
  // position instead and shift when the list is reordered.
  return (
    <Modal variant="bottomsheet" visible={visible} onClose={onDismiss} onBackdropClick={onDismiss}>
      <Modal.Header>
        <Modal.Title>{t('countrySelectorModal.heading')}</Modal.Title>
      </Modal.Header>
      <View role="radiogroup" padding={[0, 0, 2]}>
        {countryList.map((country, index) => (
          <CountryRow
            key={country.code}
            country={country}
            isSelected={country === selectedCountry}
            onClick={() => onCountrySelect(country)}
            testID={testId(`country-selector-button-${index}`)}
          />
        ))}
      </View>
    </Modal>
  );
}

type CountryRowProps = {
  country: Country;
  isSelected: boolean;
  onClick: () => void;
  testID: string;
};

/**
 * Draws one country and announces its state through aria-checked, since colour alone wouldn't
 * reach a screen reader.
 */
function CountryRow({ country, isSelected, onClick, testID }: CountryRowProps) {
  const theme = useTheme();
  const ring = useFocusRing();
  // The check mark is drawn in unselected rows too, just in another colour, so the layout stays
  // the same when the selection moves. The flexible middle column pushes it to the far edge.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onClick}
      testID={testID}
      style={({ pressed }) => [
        styles.row,
        pressed && { backgroundColor: getColor(theme, 'primary.920') },
        ring,
      ]}
    >
      <Flag id={country.code} width={12} height={8} />
      <Text weight="bold" color={isSelected ? 'shade.900' : 'shade.970'}>
        {country.name}
      </Text>
      <View flex={1}>
        <Text color={isSelected ? 'shade.980' : 'shade.950'}>{country.code}</Text>
      </View>
      <Check size="medium" fill={isSelected ? 'primary.900' : 'primary.400'} />
    </Pressable>
  );
}

/**
 * A minimum height, not a fixed one, lets a row grow when its text needs more room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 24,
  },
});
