import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  type ComponentType,
  createContext,
  type ReactElement,
  useContext,
  useDeferredValue,
  useEffect,
  useState,
} from 'react';
import { createScreen } from '#/app/navigation/screens/createScreen';
import { preloadScreensBesideTabs } from '#/app/navigation/screens/preloadScreens';
import { useLostOrders } from '#/app/news/useLostOrders';
import { useNewSecret } from '#/app/news/useNewSecret';
import { useNews } from '#/app/news/useNews';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useUserRole } from '#/core/gates/useUserRole';
import { RoleNotServed } from '#/features/auth/session/RoleNotServed';
import { Home } from '#/features/home/Home';
import { whenIdle } from '#/platform/whenIdle';
import { navigate } from '#/routes/navigationRef';
import { useAppRoute } from '#/routes/useAppNavigation';
import { NetworkConnectivitySnackbar } from '#/shared/components/snackbar/NetworkConnectivitySnackbar';
import { TabBar } from './TabBar';
import { getTabs, type TabName } from './tabsByRole';

const Tab = createBottomTabNavigator();

const SCREEN_OPTIONS = { headerShown: false, header: () => null };

/** It comes with the screens of payment links: whoever else starts the app does without these. */
const SellerHome = createScreen('SellerHome', 'paymentLinks');

const TAB_SCREENS: Record<TabName, ComponentType> = {
  Home: () => <Home sellerHome={<SellerHome />} />,
  Transactions: createScreen('Transactions', 'app'),
  Products: createScreen('Products', 'app'),
};

/**
 * The keys of the open tab and of the first. Screens that ask the navigator themselves
 * don't hear of a tab that another screen has opened.
 */
const TabsContext = createContext<{ openKey?: string; firstKey?: string }>({});

type TabLayoutProps = { route: { key: string }; children: ReactElement };

/**
 * A tab starts afresh each time it is opened; a screen laid over the tabs leaves it as it is.
 * The bar answers the press before the content is drawn, except for the first tab, which
 * comes with the bar.
 */
function OpenTabOnly({ route, children }: TabLayoutProps) {
  const { openKey, firstKey } = useContext(TabsContext);
  const isOpen = openKey === route.key;
  const isDrawn = useDeferredValue(isOpen, firstKey === route.key);
  return isOpen && isDrawn ? children : null;
}

/** Opens the tab that a link asked for, as soon as the user's role is known to allow it. */
function useLinkedTab(tabs: TabName[]) {
  const linkedTab = useAppRoute<'Home'>().params?.deeplinkRouteName;
  const isAllowed: Partial<Record<string, boolean>> = {
    Transactions: useFeatureGate('bottomTabs.transactions'),
    Products: useFeatureGate('bottomTabs.products'),
  };
  const tabToOpen = tabs.find((tab) => tab === linkedTab && isAllowed[tab]);

  useEffect(() => {
    if (tabToOpen) navigate(tabToOpen);
  }, [tabToOpen]);
}

export function BottomTabsNavigation() {
  const { role: currentRole } = useUserRole();
  // A sign-out removes the role first, so the last role keeps the tabs in place until the login
  // appears.
  const [lastRole, setLastRole] = useState(currentRole);
  if (currentRole !== undefined && currentRole !== lastRole) setLastRole(currentRole);
  const role = currentRole === undefined ? lastRole : currentRole;
  const tabs = getTabs(role);
  useLinkedTab(tabs);
  useNews();
  useLostOrders();
  useNewSecret();

  useEffect(() => whenIdle(preloadScreensBesideTabs), []);

  if (tabs.length === 0) return <RoleNotServed role={role} />;

  return (
    <Tab.Navigator
      screenOptions={SCREEN_OPTIONS}
      layout={({ state, children }) => (
        <TabsContext
          value={{ openKey: state.routes[state.index]?.key, firstKey: state.routes[0]?.key }}
        >
          <NetworkConnectivitySnackbar />
          {children}
        </TabsContext>
      )}
      screenLayout={(props) => <OpenTabOnly {...props} />}
      tabBar={(props) => role !== 'SELLER_APP' && <TabBar {...props} />}
    >
      {tabs.map((tab) => (
        <Tab.Screen key={tab} name={tab} component={TAB_SCREENS[tab]} />
      ))}
    </Tab.Navigator>
  );
}
