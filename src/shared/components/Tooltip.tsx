import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  View as NativeView,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { ModalWindow } from '#/platform/windows/ModalWindow';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import type { OldColor } from '#/quarl/themes';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

const ARROW_SIZE = 6;
const SIDE_MARGIN = 12;
/** What a bubble of a few lines needs. */
const LEAST_ROOM = 140;
const BACKDROP = 'rgba(0, 0, 0, 0.7)';
const EDGE = 'rgba(255, 255, 255, 0.24)';

interface TooltipProps {
  isVisible: boolean;
  /** Asked for by a touch beside the bubble and by the back key. */
  onClose: () => void;
  /** For a bubble that goes at any touch; the others stay while somebody reads. */
  onBubblePress?: () => void;
  content: ReactNode;
  backgroundColor?: OldColor;
  /** Lies over what the bubble points at, and alone stays light. */
  spotlight?: ReactNode;
  parentStyle?: StyleProp<ViewStyle>;
  maxWidth?: number;
  /** Near the end of the window, the bubble stands above all the same. */
  placement?: 'above' | 'below';
  /** What the bubble points at. */
  children: ReactNode;
}

export default function Tooltip({
  isVisible,
  onClose,
  onBubblePress,
  content,
  backgroundColor = 'highlight.700',
  spotlight,
  parentStyle,
  maxWidth = 237,
  placement = 'above',
  children,
}: TooltipProps) {
  const anchor = useRef<NativeView>(null);
  const [tip, setTip] = useState<{ start: number; x: number; top: number; bottom: number }>();
  const window = useWindowDimensions();
  const color = getColor(useTheme(), backgroundColor);

  useEffect(() => {
    if (!isVisible) return;
    anchor.current?.measure((_x, _y, width, height, pageX, pageY) =>
      setTip({ start: pageX, x: pageX + width / 2, top: pageY, bottom: pageY + height }),
    );
    return () => setTip(undefined);
  }, [isVisible]);

  const wantedLeft = (tip?.x ?? 0) - maxWidth / 2;
  const isBelow =
    placement === 'below' && tip !== undefined && tip.bottom + LEAST_ROOM < window.height;
  const left = Math.max(SIDE_MARGIN, Math.min(wantedLeft, window.width - maxWidth - SIDE_MARGIN));

  return (
    <NativeView ref={anchor} collapsable={false} style={parentStyle}>
      {children}
      <ModalWindow
        visible={isVisible && tip !== undefined}
        onBackPress={onClose}
        onBackdropPress={onClose}
        backdropColor={spotlight ? BACKDROP : 'transparent'}
      >
        {tip && (
          <NativeView style={[styles.spotlight, { left: tip.start, top: tip.top }]}>
            {spotlight}
          </NativeView>
        )}
        {tip && (
          <NativeView
            style={[
              styles.place,
              { left, width: maxWidth },
              isBelow
                ? { top: tip.bottom, flexDirection: 'column-reverse' }
                : { bottom: window.height - tip.top },
            ]}
          >
            {/* At the window's edge, a small bubble stays over its anchor. */}
            <View alignItems={getAlignment(left - wantedLeft)}>
              {/* Screen readers and keyboards close the tooltip by its buttons or the back key
                  instead. */}
              <Pressable
                accessible={false}
                tabIndex={-1}
                onPress={onBubblePress}
                style={[
                  styles.bubble,
                  { backgroundColor: color, cursor: onBubblePress ? 'pointer' : 'auto' },
                ]}
              >
                {content}
              </Pressable>
            </View>
            <NativeView
              style={[
                styles.arrow,
                isBelow && styles.arrowUp,
                { marginLeft: tip.x - left - ARROW_SIZE, borderTopColor: color },
              ]}
            />
          </NativeView>
        )}
      </ModalWindow>
    </NativeView>
  );
}

function getAlignment(shift: number) {
  if (shift === 0) return 'center';
  return shift > 0 ? 'flex-start' : 'flex-end';
}

export function ToolTipContent({ message }: { message: string }) {
  return (
    <View margin={0.5}>
      <Text size="xsmall" color="light.800">
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  spotlight: { position: 'absolute', pointerEvents: 'none' },
  // The edge is seen where the page behind is as dark as the bubble.
  bubble: { borderRadius: 4, borderWidth: 1, borderColor: EDGE, padding: 8 },
  arrow: {
    width: 0,
    height: 0,
    marginVertical: -1,
    borderWidth: ARROW_SIZE,
    borderBottomWidth: 0,
    borderColor: 'transparent',
  },
  arrowUp: { transform: [{ rotate: '180deg' }] },
});
