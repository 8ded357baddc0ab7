import { type ComponentType, createElement, use, useReducer } from 'react';
import type { RouteName } from '#/routes/RouteNames';
import type { ScreenFileName } from '#/routes/routeTable';
import { screenFiles } from './loadScreens';
import { UnloadedScreen } from './UnloadedScreen';

/** Draws a screen as soon as its file is there. */
export function createScreen(name: RouteName, fileName: ScreenFileName) {
  const file = screenFiles[fileName];
  return function FileScreen() {
    const [, drawAgain] = useReducer((tries: number) => tries + 1, 0);
    // A file that is loaded already is read directly: `use` would make React wait a third of a
    // second before it draws.
    const loaded = file.getScreens() ?? use<object | undefined>(file.load());
    if (!loaded) {
      return createElement(UnloadedScreen, { onRetry: drawAgain, onEnd: file.forgetFailure });
    }
    const screens: Partial<Record<RouteName, ComponentType>> = loaded;
    return screens[name] && createElement(screens[name]);
  };
}
