/*
 * Draws a day of the single day picker: filled if chosen, outlined if today, plain otherwise.
 * Unlike in a span, each day stands alone, so its place in the week doesn't matter.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { type Theme, useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { DayButton, type DayProps } from './DayButton';

function getLook(theme: Theme, { marking, state }: DayProps): ViewStyle {
  // Checked first, so today is filled without an outline once chosen.
  if (marking.selected) {
    return { ...styles.curved, backgroundColor: getColor(theme, 'primary.900') };
  }
  if (state !== 'today') return {};
  return { ...styles.curved, borderWidth: 2, borderColor: getColor(theme, 'primary.930') };
}

function getNumberColor({ marking, state }: DayProps) {
  // Chosen days keep a light number even when disabled, to match their fill.
  if (marking.selected) return 'light.900';
  return state === 'disabled' ? 'shade.940' : 'shade.970';
}

export function SingleDay(props: DayProps) {
  const theme = useTheme();
  return <DayButton {...props} color={getNumberColor(props)} style={getLook(theme, props)} />;
}

const styles = StyleSheet.create({
  curved: { borderRadius: 8 },
});
