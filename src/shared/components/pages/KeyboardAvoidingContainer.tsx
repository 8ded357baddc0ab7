/*
 * Gives React Native's keyboard-avoiding view the theme's background. The caller's style comes
 * last and may override it; other props, such as behavior, pass through unchanged.
 */
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

export function KeyboardAvoidingContainer({ style, ...props }: KeyboardAvoidingViewProps) {
  const backgroundColor = getColor(useTheme(), 'background.100');
  return <KeyboardAvoidingView {...props} style={[{ backgroundColor }, style]} />;
}
