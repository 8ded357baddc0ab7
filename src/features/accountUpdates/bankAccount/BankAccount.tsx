/*
 * Draws a bank glyph centred in a bordered box that takes any View props.
 */
import { BankAccount as BankGlyph } from '#/quarl/icons/BankAccount';
import { View, type ViewProps } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

/** Stands at the head of what is told about the merchant's bank account. */
export function BankAccount({ style, ...viewProps }: ViewProps) {
  // Looked up from the theme here because it goes into a plain style object. The caller's style
  // stands last in that array, so it wins over the border.
  const borderColor = getColor(useTheme(), 'primary.300');
  return (
    <View
      width={6}
      height={6}
      alignItems="center"
      justifyContent="center"
      backgroundColor="primary.200"
      {...viewProps}
      style={[{ borderWidth: 1, borderRadius: 3.5, borderColor }, style]}
    >
      <BankGlyph size="large" fill="shade.980" />
    </View>
  );
}
