import { createContext, useContext } from 'react';

/** The sets of screens between which the root navigator switches. */
export type RootStack =
  'loading' | 'walkthrough' | 'signup' | 'login' | 'Onboarding' | 'app' | 'lock';

export type NavigationContextValue = {
  stack: RootStack;
  setStack: (stack: RootStack) => void;
};

export const NavigationContext = createContext<NavigationContextValue>({
  stack: 'lock',
  setStack: () => {},
});

export function useNavigationContext() {
  return useContext(NavigationContext);
}
