/*
 * Wraps the drawn search field in one button, so that a press on it calls `onPress` and no typing
 * starts here.
 */
import { Pressable } from 'react-native';
import { useFocusRing } from '#/quarl/useFocusRing';
import { testId } from '#/shared/theme/testIds';
import { SearchBarLook } from './SearchBarLook';

interface SearchBarAnimatedProps {
  placeHolderText: string;
  onPress: () => void;
}

/** Opens the search that takes the list's place. */
export function SearchBarAnimated({ placeHolderText, onPress }: SearchBarAnimatedProps) {
  // Goes last in the style list, so its values win over those of the pressed state.
  const ring = useFocusRing('inside');
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [pressed && { opacity: 0.8 }, ring]}
      testID={testId('search-button-container')}
    >
      <SearchBarLook placeHolderText={placeHolderText} />
    </Pressable>
  );
}
