/*
 * Places a sheet at the bottom of a modal and lets it be swiped away. The swipe moves the sheet
 * through offset and ends in the onClose that the surrounding modal provides, so this must be
 * rendered inside one.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { View } from '#/quarl/old/View';
import { useSwipeDown } from '#/quarl/useSwipeDown';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { useModal } from './ModalContext';

export function BottomSheetPanel({ children }: { children: ReactNode }) {
  const { onClose } = useModal();
  const theme = useTheme();
  const { offset, panHandlers } = useSwipeDown(() => onClose?.());

  // Only the grip takes the swipe handlers, which leaves drags on the children to the children,
  // such as a list that scrolls.
  return (
    <View style={styles.place}>
      <Animated.View
        style={[
          styles.sheet,
          {
            backgroundColor: getColor(theme, 'background.300'),
            boxShadow: `0px -4px 15px ${getColor(theme, 'primary.930')}`,
            transform: [{ translateY: offset }],
          },
        ]}
      >
        <View {...panHandlers} alignItems="center" padding={[1, 0, 1.5]} style={styles.grip}>
          <View width={8} height={0.5} backgroundColor="overlay.50" style={{ borderRadius: 4 }} />
        </View>
        {children}
      </Animated.View>
    </View>
  );
}

/**
 * With box-none the empty room above the sheet takes no touches itself, so they reach what lies
 * behind it.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  // A mouse that pulls the sheet would select its texts.
  grip: { userSelect: 'none' } as object,
  sheet: { maxHeight: '100%', borderTopLeftRadius: 8, borderTopRightRadius: 8 },
});
