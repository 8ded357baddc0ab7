/*
 * Centres a modal's children in a box that is as high as they need, up to the height there is, and
 * scrolls beyond that. The close icon is drawn only where the modal has an `onClose`.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { useNoticeFloor } from '#/quarl/NoticeFloor';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { CloseButton } from './CloseButton';
import { useModal } from './ModalContext';

export function CenteredPanel({ children }: { children: ReactNode }) {
  const { onClose } = useModal();
  const { spacings } = useTheme().quarlOld;
  const windowHeight = useWindowDimensions().height;
  // 0 until the first layout. In a window 800 high, a box of 300 gives (800 + 300) / 2 = 550,
  // which is how far its top edge lies above the window's foot.
  const [height, setHeight] = useState(0);
  // Notices stand above it, since the bar of the screen beneath may leave them no room below.
  useNoticeFloor((windowHeight + height) / 2);

  return (
    <View padding={3} style={styles.place}>
      <View
        maxHeight="100%"
        backgroundColor="background.300"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={{ borderRadius: spacings.xsmall }}
      >
        <ScrollView style={styles.body} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
        {onClose && (
          <View position="absolute" top={0} right={0}>
            <CloseButton />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `box-none` lets presses beside the box through to what lies behind. `flexGrow: 0` undoes the
 * growth a ScrollView has by default.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  body: { flexGrow: 0 },
});
