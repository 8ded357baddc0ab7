import { type ReactNode, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDeparture } from '#/platform/motion/departure';
import { DURATIONS } from './motion';
import { NoticeFloor } from './NoticeFloor';
import { useQuarlTheme } from './QuarlProvider';
import { CORNER } from './themes';
import { useSwipeDown } from './useSwipeDown';

/** Some of what lies beneath stays in view, and can be touched to close the sheet. */
const LEAST_GAP = 24;

type SheetPanelProps = { onSwipeDown?: () => void; children: ReactNode };

/** Rises from the bottom edge, and is sent back by a swipe on its handle. */
export function SheetPanel({ onSwipeDown, children }: SheetPanelProps) {
  const { colors } = useQuarlTheme().quarlOld;
  const { top } = useSafeAreaInsets();
  const { offset, panHandlers } = useSwipeDown(onSwipeDown);
  const panel = useRef<View>(null);
  useDeparture(panel, 'sink', DURATIONS.sheetOut);

  return (
    <View style={[styles.place, { paddingTop: top + LEAST_GAP }]}>
      <Animated.View
        ref={panel}
        style={[
          styles.panel,
          {
            backgroundColor: colors.background[300],
            boxShadow: `0px -4px 15px ${colors.primary[930]}`,
            transform: [{ translateY: offset }],
          },
        ]}
      >
        <NoticeFloor />
        <View {...panHandlers} style={styles.grip}>
          <View style={[styles.handle, { backgroundColor: colors.overlay[50] }]} />
        </View>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  panel: { maxHeight: '100%', borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  // A mouse that pulls the panel would select its texts.
  grip: { alignItems: 'center', paddingTop: 8, paddingBottom: 12, userSelect: 'none' } as object,
  handle: { width: 64, height: 4, borderRadius: 4 },
});
