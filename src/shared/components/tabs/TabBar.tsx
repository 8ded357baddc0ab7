/*
 * Draws a row of tabs and scrolls the selected one into view. Each tab's left edge is noted when
 * it is laid out, and read again when the selection changes. The caller keeps the selection and
 * hears of presses through `onSelect`.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { chooseByArrows } from '#/platform/accessibility/keyboardFocus';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { TabButton } from './TabButton';

const REVEALED_BEFORE_TAB = 48;

export interface TabRoute {
  title: string;
  value: string;
  onPress?: () => void;
  disabled?: boolean;
  icon?: OldIcon;
  testID?: string;
}

interface TabBarProps {
  routes: TabRoute[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  scrollEnabled: boolean;
}

/**
 * Stops short of the tab so that the one before it peeks in: a tab at 200 scrolls to 152. A tab
 * not measured yet counts as 0.
 */
function revealTab(scroller: ScrollView | null, start = 0) {
  scroller?.scrollTo({ x: start - REVEALED_BEFORE_TAB });
}

export function TabBar({ routes, selectedIndex, onSelect, scrollEnabled }: TabBarProps) {
  const scroller = useRef<ScrollView>(null);
  const tabStarts = useRef<number[]>([]);

  // Covers later selections only in part: on the first render the edges may be unknown, and
  // `onLayout` below then does the scrolling.
  useEffect(() => revealTab(scroller.current, tabStarts.current[selectedIndex]), [selectedIndex]);

  // A bar that scrolls lets its tabs be as wide as their titles, with gaps between; one that
  // doesn't is stretched to the full width, for the tabs to share.
  return (
    <ScrollView
      ref={scroller}
      horizontal
      scrollEnabled={scrollEnabled}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={!scrollEnabled && styles.filled}
    >
      <View
        role="tablist"
        style={[styles.tabs, scrollEnabled ? styles.spaced : styles.filled]}
        {...chooseByArrows('tab')}
      >
        {routes.map(({ value, onPress, ...route }, index) => (
          <TabButton
            key={value}
            {...route}
            active={index === selectedIndex}
            scrollEnabled={scrollEnabled}
            onLayout={({ nativeEvent }) => {
              tabStarts.current[index] = nativeEvent.layout.x;
              if (index === selectedIndex) revealTab(scroller.current, nativeEvent.layout.x);
            }}
            onPress={() => {
              // The tab's own handler runs before the selection is reported.
              onPress?.();
              onSelect(index);
            }}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  tabs: { flexDirection: 'row' },
  spaced: { gap: 24, paddingHorizontal: 24 },
  filled: { width: '100%' },
});
