/*
 * Draws the bar of tabs from the navigator's state and turns presses into navigation. The routes
 * in that state decide which tabs appear and in what order, and their index decides which one is
 * active. Both the drawing and the presses are sent to analytics under the screen name of the tab
 * concerned.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { os } from '#/platform/os';
import { Grid } from '#/quarl/icons/Grid';
import { Home } from '#/quarl/icons/Home';
import { Transactions } from '#/quarl/icons/Transactions';
import { View } from '#/quarl/old/View';
import { RouteToScreenMap } from '#/routes/RouteToScreenMap';
import { ScreenFloor } from '#/shared/components/snackbar/ScreenFloor';
import { BottomTab } from './BottomTab';
import type { TabName } from './tabsByRole';

/**
 * Keyed by tab name: a new TabName needs an icon here, or the lookup below no longer type-checks.
 */
const ICONS = { Home, Transactions, Products: Grid };

const BAR_HEIGHT = os === 'ios' ? 64 : 60;
/** The bar's own height already keeps clear of most of an iPhone's home indicator. */
const COVERED_INSET = os === 'ios' ? 32 : 0;

function trackBar(actionName: string, tab: TabName, properties?: { iconName: TabName }) {
  const screen = RouteToScreenMap[tab];
  AnalyticsTracker.track({ objectName: 'Bottom Navigation', actionName, screen, properties });
}

export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  // The cast holds because the navigator names its screens from the TabName list of the user's
  // role.
  const tabs = state.routes.map((route) => route.name as TabName);
  const activeTab = tabs[state.index];

  // The event is sent each time that the bar is drawn, so this effect has no list of dependencies.
  useEffect(() => {
    if (activeTab) trackBar('Displayed', activeTab);
  });

  // On iOS an inset of 34 leaves 2 of padding and a bar 66 high; an inset of 0 would give -32,
  // which is raised to 0. Elsewhere the whole inset counts, so 24 makes the bar 84 high.
  const paddingBottom = Math.max(0, insets.bottom - COVERED_INSET);

  const openTab = (tab: TabName) => {
    // A press on the open tab neither navigates nor counts as a click.
    if (tab === activeTab) return;
    trackBar('Clicked', tab, { iconName: tab });
    navigation.navigate(tab);
  };

  return (
    <View
      accessibilityRole="tablist"
      flexDirection="row"
      backgroundColor="background.300"
      style={{
        height: BAR_HEIGHT + paddingBottom,
        paddingBottom,
      }}
    >
      <ScreenFloor />
      {tabs.map((tab) => (
        <BottomTab
          key={tab}
          label={tab}
          icon={ICONS[tab]}
          isActive={tab === activeTab}
          onPress={() => openTab(tab)}
        />
      ))}
    </View>
  );
}
