import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether no other screen lies over the calling one. What stands outside of all screens is always in front. */
export function useIsInFront() {
  const navigation = useContext(NavigationContext);

  const subscribe = (listener: () => void) => {
    const ignoreFocus = navigation?.addListener('focus', listener);
    const ignoreBlur = navigation?.addListener('blur', listener);
    return () => {
      ignoreFocus?.();
      ignoreBlur?.();
    };
  };

  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
