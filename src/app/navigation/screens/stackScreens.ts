import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { isAskedFor } from '#/app/navigation/isAskedFor';
import type { RootStack } from '#/routes/NavigationContext';
import type { RouteName } from '#/routes/RouteNames';
import { type Route, routeTable } from '#/routes/routeTable';
import { createScreen } from './createScreen';

type StackScreen = {
  name: RouteName;
  component: ComponentType;
  options?: NativeStackNavigationOptions;
  initialParams?: object;
  navigationKey?: string;
};

// A route has one component however many stacks offer it, so that it stays on screen
// when the stack around it changes.
const screens = Object.values<Route<RouteName>>(routeTable).flatMap(
  ({ name, file, isTab, stacks = { app: {} } }) =>
    file && !isTab ? [{ name, stacks, component: createScreen(name, file) }] : [],
);

function listScreens(stack: RootStack, firstRoute: RouteName): StackScreen[] {
  // Screens that two stacks share stay open when one takes the other's place. Those of the sign-up
  // and the lock are over by then: what comes after them begins at its own first screen.
  const navigationKey = stack === 'signup' || stack === 'lock' ? stack : undefined;
  return screens
    .flatMap(({ name, component, stacks }) => {
      const opening = stacks[stack];
      if (!opening) return [];
      const { initialParams, ...options } = opening;
      return [{ name, component, options, initialParams, navigationKey }];
    })
    .sort((a, b) => Number(b.name === firstRoute) - Number(a.name === firstRoute));
}

/** Each stack starts at the route that is named here. */
export const stackScreens: Record<Exclude<RootStack, 'loading'>, StackScreen[]> = {
  walkthrough: listScreens('walkthrough', 'Walkthrough'),
  signup: listScreens('signup', isAskedFor('sign-up') ? 'Signup' : 'OnboardingWebView'),
  login: listScreens('login', 'LoginLanding'),
  Onboarding: listScreens('Onboarding', 'Onboarding'),
  app: listScreens('app', 'Home'),
  lock: listScreens('lock', 'Lock'),
};
