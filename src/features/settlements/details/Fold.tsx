import { type ReactNode, useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet, View } from 'react-native';
import { ChevronDownIcon } from '#/quarl/icons/ChevronDown';
import { ChevronUpIcon } from '#/quarl/icons/ChevronUp';
import { DURATIONS } from '#/quarl/motion';
import { useFocusRing } from '#/quarl/useFocusRing';

interface FoldProps {
  header: ReactNode;
  isOpenAtFirst?: boolean;
  onToggle?: () => void;
  children: ReactNode;
}

/** Opens and closes what stands below its header. What is closed stays as it was left. */
export function Fold({ header, isOpenAtFirst = true, onToggle, children }: FoldProps) {
  const [isOpen, setIsOpen] = useState(isOpenAtFirst);
  const ring = useFocusRing('inside');
  const Chevron = isOpen ? ChevronUpIcon : ChevronDownIcon;

  const toggle = () => {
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
        style={({ pressed }) => [styles.header, pressed && styles.pressed, ring]}
      >
        <View style={styles.title}>{header}</View>
        <Chevron size="large" />
      </Pressable>
      <View style={!isOpen && styles.closed}>{children}</View>
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 8, padding: 16 },
  pressed: { opacity: 0.8 },
  title: { flex: 1 },
  closed: { display: 'none' },
});
