/*
 * Gives a view a dark blue ground, unless the caller's style sets another.
 */
import { View, type ViewProps } from '#/quarl/old/View';

export function DarkBackgroundContainer({ style, ...viewProps }: ViewProps) {
  return <View {...viewProps} style={[{ backgroundColor: 'rgba(17, 27, 51, 1)' }, style]} />;
}
