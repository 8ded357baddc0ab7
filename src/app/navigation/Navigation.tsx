import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { SessionLoading } from '#/app/start/SessionLoading';
import { SplashCover } from '#/app/start/SplashCover';
import GraphQLClient from '#/core/graphql/client';
import { useDeviceLock } from '#/features/auth/lock/useDeviceLock';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { checkImmediateUpdate } from '#/features/storeUpdates/checkImmediateUpdate';
import { hideSplash } from '#/platform/lifecycle/splash';
import { PrivacyCover } from '#/platform/windows/PrivacyCover';
import { NavigationContext, type RootStack } from '#/routes/NavigationContext';
import { navigationRef } from '#/routes/navigationRef';
import { lightTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { chooseStack } from './chooseStack';
import './expectedWarnings';
import { ScreenFrame } from './ScreenFrame';
import { preloadLaterScreens, preloadLikelyScreens } from './screens/preloadScreens';
import { stackScreens } from './screens/stackScreens';
import { useFirstLaunch } from './useFirstLaunch';
import { useScreenTracking } from './useScreenTracking';

const Stack = createNativeStackNavigator();

/** Screens draw their own headers, so the navigator's needn't even load. */
const SCREEN_OPTIONS = { headerShown: false, header: () => null };

/** A screen that isn't drawn yet already shows its background colour. */
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: getColor(lightTheme, 'background.200') },
};

export function Navigation() {
  const { userAuthenticating, userAuthenticated } = useAuthContext();
  const [stack, setStack] = useState<RootStack>('loading');
  const [isScreenDrawn, setIsScreenDrawn] = useState(false);
  const isFirstLaunch = useFirstLaunch({ userAuthenticating, userAuthenticated });
  const { authenticating: isProvingPresence } = useDeviceLock({
    userAuthenticated,
    stack,
    setStack,
  });
  const screenTracking = useScreenTracking();

  useEffect(() => {
    const nextStack = chooseStack({ isFirstLaunch, userAuthenticating, userAuthenticated });
    // The loading screen hides the launch picture itself, once it is drawn.
    if (nextStack !== 'loading') hideSplash();
    if (nextStack) setStack(nextStack);
  }, [isFirstLaunch, userAuthenticating, userAuthenticated]);

  useEffect(() => {
    preloadLikelyScreens();
    checkImmediateUpdate();
  }, []);

  useEffect(() => {
    // The screens after the tour and the login load while the user is still busy with the first
    // one.
    if (stack !== 'walkthrough' && stack !== 'login') return undefined;
    const timer = setTimeout(preloadLaterScreens, 1000);
    return () => clearTimeout(timer);
  }, [stack]);

  const handleDrawn = () => {
    setIsScreenDrawn(true);
    // The requests sent ahead at the start have served the first screen; later screens ask anew.
    GraphQLClient.prioritizeCacheValues = false;
  };

  // The navigator only appears once the first screen is known, since switching screens would draw
  // all of it again.
  if (stack === 'loading') return <SessionLoading />;

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      {...screenTracking}
    >
      <NavigationContext value={{ stack, setStack }}>
        <Stack.Navigator
          screenOptions={SCREEN_OPTIONS}
          screenLayout={({ children, route, navigation }) => (
            <ScreenFrame
              isFirst={navigation.getState().routes[0]?.key === route.key}
              onDrawn={handleDrawn}
            >
              {children}
            </ScreenFrame>
          )}
        >
          {stackScreens[stack].map((screen) => (
            <Stack.Screen key={screen.name} {...screen} />
          ))}
        </Stack.Navigator>
        <SplashCover isScreenDrawn={isScreenDrawn} />
        {isProvingPresence && <PrivacyCover color={getColor(lightTheme, 'shade.900')} />}
      </NavigationContext>
    </NavigationContainer>
  );
}
