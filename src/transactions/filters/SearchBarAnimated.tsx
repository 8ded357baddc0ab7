/*
 * Looks like a search field but takes no text: it is a button around SearchBarLook that dims while
 * pressed and leaves the opening to its owner.
 */
import { Pressable } from 'react-native';
import { focusRing } from '#/platform/keyboardFocus';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { SearchBarLook } from './SearchBarLook';

interface SearchBarAnimatedProps {
  placeHolderText: string;
  onPress: () => void;
}

/** Opens the search that takes the list's place. */
export function SearchBarAnimated({ placeHolderText, onPress }: SearchBarAnimatedProps) {
  // Colours the focus ring. Its offset of -2 comes after the spread so that it wins, and draws the
  // ring inside the bar's edge.
  const { primary } = useTheme().quarlOld.colors;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [
        pressed && { opacity: 0.8 },
        { ...focusRing(primary[700]), outlineOffset: -2 },
      ]}
      testID={testId('search-button-container')}
    >
      <SearchBarLook placeHolderText={placeHolderText} />
    </Pressable>
  );
}
