/*
 * Draws a screen's bottom bar with a line above it, keeps its content clear of the safe area and
 * can report its height.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { ScreenFloor } from '../snackbar/ScreenFloor';

/**
 * The larger of this and the inset is used, not their sum: an inset of 34 stays 34, and 0 becomes
 * 24.
 */
const LEAST_BOTTOM_PADDING = 24;

interface ScreenFooterProps {
  children: ReactNode;
  /**
   * Told the whole height after a layout, bottom padding included.
   */
  onHeight?: (height: number) => void;
  testID?: string;
}

/** Holds what a screen is there to do, below the part that scrolls. */
export function ScreenFooter({ children, onHeight, testID }: ScreenFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const rule = { borderTopWidth: 1, borderTopColor: getColor(useTheme(), 'shade.920') };
  return (
    <View
      backgroundColor="background.300"
      padding={[1.5, 3, `${Math.max(bottom, LEAST_BOTTOM_PADDING)}px`]}
      style={rule}
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      testID={testID}
    >
      <ScreenFloor />
      {children}
    </View>
  );
}
