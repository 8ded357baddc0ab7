import { Children, type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pager } from './Pager';
import { TabBar, type TabRoute } from './TabBar';

interface TabProps extends TabRoute {
  children?: ReactNode;
}

interface TabsProps {
  /** `Tabs.Tab` elements; what is no element, such as false, is left out. */
  children: ReactNode;
  /** Given, the caller keeps the selection; else the tabs do. */
  value?: string;
  defaultValue?: string;
  onChange?: (value: string) => void;
  /** The bar scrolls sideways, and each tab takes the width of its title. */
  scrollEnabled?: boolean;
}

export function Tabs(props: TabsProps) {
  const { children, value, defaultValue, onChange, scrollEnabled = false } = props;
  const tabs = (Children.toArray(children) as ReactElement<TabProps>[]).map((tab) => tab.props);
  const [ownValue, setOwnValue] = useState(defaultValue);
  const selectedIndex = Math.max(
    0,
    tabs.findIndex((tab) => tab.value === (value ?? ownValue)),
  );

  const handleSelect = (index: number) => {
    const selected = tabs[index];
    if (!selected || index === selectedIndex) return;
    setOwnValue(selected.value);
    onChange?.(selected.value);
  };

  return (
    <View style={styles.container}>
      <TabBar
        routes={tabs.map(({ children: _content, ...route }) => route)}
        selectedIndex={selectedIndex}
        onSelect={handleSelect}
        scrollEnabled={scrollEnabled}
      />
      <Pager
        pages={tabs.map((tab) => ({ key: tab.value, content: tab.children }))}
        selectedIndex={selectedIndex}
        onSelect={handleSelect}
        swipeEnabled={!tabs.some((tab) => tab.disabled)}
      />
    </View>
  );
}

/** Says what a tab is; `Tabs` draws it. */
Tabs.Tab = function Tab(_props: TabProps) {
  return null;
};

const styles = StyleSheet.create({
  container: { flex: 1 },
});
