/*
 * Draws a pressable header with the children below it, and keeps for itself whether they are open.
 * The caller hears of a press through `onToggle`, which isn't told the new state.
 */
import { type ReactNode, useState } from 'react';
import {
  LayoutAnimation,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { DURATIONS } from '#/quarl/motion';
import { useFocusRing } from '#/quarl/useFocusRing';

interface FoldableProps {
  /** What is pressed to open and close the rest. */
  header: (isOpen: boolean) => ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Read on the first render only; a later change has no effect.
   */
  isOpenAtFirst?: boolean;
  onToggle?: () => void;
  testID?: string;
  children: ReactNode;
}

/** Opens and closes what stands below its header. What is closed stays as it was left. */
export function Foldable(props: FoldableProps) {
  const { header, headerStyle, isOpenAtFirst = false, onToggle, testID, children } = props;
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  const ring = useFocusRing('inside');

  const toggle = () => {
    // Has to come before the state change, since it animates the next layout only.
    LayoutAnimation.configureNext(
      LayoutAnimation.create(DURATIONS.fold, 'easeInEaseOut', 'opacity'),
    );
    setIsOpen(!isOpen);
    onToggle?.();
  };

  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggle}
        testID={testID}
        style={({ pressed }) => [headerStyle, pressed && styles.pressed, ring]}
      >
        {header(isOpen)}
      </Pressable>
      <View style={!isOpen && styles.closed}>{children}</View>
    </>
  );
}

/**
 * `display: 'none'` takes the children out of the layout but keeps them mounted, so their state is
 * still there on reopening.
 */
const styles = StyleSheet.create({ pressed: { opacity: 0.8 }, closed: { display: 'none' } });
