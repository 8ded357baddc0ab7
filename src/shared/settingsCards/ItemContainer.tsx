/*
 * Draws a themed box with a border and a shadow around whatever it is given.
 */
import { StyleSheet } from 'react-native';
import { View, type ViewProps } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

/** The box around the rows of a settings card. */
export function ItemContainer({ style, ...viewProps }: ViewProps) {
  const theme = useTheme();
  const edge = {
    borderColor: getColor(theme, 'shade.920'),
    boxShadow: `0px 4px 10px ${getColor(theme, 'sapphire.920')}`,
  };
  // The caller's props come after the background and its style comes last, so both can override
  // the defaults here.
  return <View backgroundColor="background.300" {...viewProps} style={[styles.box, edge, style]} />;
}

const styles = StyleSheet.create({ box: { borderWidth: 1, borderRadius: 4 } });
