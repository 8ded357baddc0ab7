/*
 * Draws a strip of tabs and, below it, the content of all of them, with only the chosen one
 * visible. The caller holds the choice: a press calls `onChange`, and nothing moves until a new
 * `value` comes back.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { chooseByArrows, pressByKey } from '#/platform/accessibility/keyboardFocus';
import { Box } from '#/quarl/Box';
import { Text } from '#/quarl/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { useTheme } from '#/shared/theme/theme';

/**
 * `value` serves as React key in both strip and panels, so it must be unique among the tabs. If
 * the chosen value matches no tab, every panel is hidden.
 */
interface TabsProps<Value extends string> {
  tabs: { value: Value; title: string; content: ReactNode }[];
  value: Value;
  /** Also called for the tab that is open already. */
  onChange: (value: Value) => void;
}

/** Small tabs within a card. All of them are there from the start, and stay as they were left. */
export function Tabs<Value extends string>({ tabs, value, onChange }: TabsProps<Value>) {
  return (
    <>
      <View role="tablist" style={styles.strip} {...chooseByArrows('tab')}>
        {tabs.map((tab) => (
          <Tab
            key={tab.value}
            title={tab.title}
            isActive={tab.value === value}
            onPress={() => onChange(tab.value)}
          />
        ))}
      </View>
      {tabs.map((tab) => (
        <View
          key={tab.value}
          role="tabpanel"
          style={tab.value === value ? styles.open : styles.hidden}
        >
          {tab.content}
        </View>
      ))}
    </>
  );
}

interface TabProps {
  title: string;
  isActive: boolean;
  onPress: () => void;
}

function Tab({ title, isActive, onPress }: TabProps) {
  const { surface } = useTheme().colors;
  // Comes last in the style array, so that where it sets the same property as the tab's own style,
  // the ring wins.
  const ring = useFocusRing('inside');
  return (
    <Pressable
      {...pressByKey(' ', onPress, isActive)}
      role="tab"
      aria-selected={isActive}
      onPress={onPress}
      style={[styles.tab, { borderBottomColor: surface.text.subtle.highContrast }, ring]}
    >
      <Text
        weight="bold"
        maxLines={1}
        color={isActive ? 'action.text.secondary.default' : 'surface.text.normal.lowContrast'}
      >
        {title}
      </Text>
      {isActive && <Box style={styles.bar} backgroundColor="action.border.primary.hover" />}
    </Pressable>
  );
}

/**
 * `hidden` takes a panel out of the layout but leaves it mounted, which keeps its state; it also
 * means that hidden contents run their hooks, queries included, from the start. `bar` is
 * positioned absolutely, so choosing a tab doesn't change its height.
 */
const styles = StyleSheet.create({
  strip: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 11, borderBottomWidth: 1 },
  bar: { position: 'absolute', bottom: 0, width: '100%', height: 1.5 },
  open: { flexGrow: 1 },
  hidden: { display: 'none' },
});
