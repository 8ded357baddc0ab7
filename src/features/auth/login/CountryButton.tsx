/*
 * Shows the chosen country as a flag with a chevron and passes a press on to onClick. It holds no
 * selection of its own: the country comes from the caller.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { Country } from '#/core/country/countries';
import { useTranslation } from '#/i18n/i18n';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { Flag } from '#/shared/components/flag/Flag';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

export function CountryButton({ country, onClick }: { country: Country; onClick: () => void }) {
  const { t } = useTranslation();
  const theme = useTheme();
  const ring = useFocusRing();
  // The flag and chevron carry no text, so the label names both the purpose and the current
  // country for screen readers. The focus ring stands last in the style array, where it wins over
  // the styles before it.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${t('countrySelectorModal.heading')}: ${country.name}`}
      onPress={onClick}
      testID={testId('country-select-button')}
      style={({ pressed }) => [
        styles.button,
        {
          borderColor: getColor(theme, 'shade.940'),
          backgroundColor: getColor(theme, pressed ? 'primary.920' : 'background.300'),
        },
        ring,
      ]}
    >
      <View style={[styles.frame, { borderColor: getColor(theme, 'shade.930') }]}>
        <Flag id={country.code} width={16} height={12} />
      </View>
      <ChevronDown size="small" fill="shade.970" />
    </Pressable>
  );
}

/**
 * Colours are set in the component because they depend on the theme and, for the background, on
 * the press. The frame's border surrounds the 16 by 12 flag.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 48,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
  },
  frame: { borderWidth: 1 },
});
