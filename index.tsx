import '#/platform/reactNamespace';
import '#/platform/lazyStyles';
import { registerRootComponent } from 'expo';
import { lazy } from 'react';
import { AppRegistry } from 'react-native';
import { initialiseServices } from '#/app/start/initialiseServices';
import { prefetchStart } from '#/app/start/prefetch';
import { Wrapper } from '#/app/start/Wrapper';

initialiseServices();

if (
  process.env.EXPO_PUBLIC_STAGE === 'development' &&
  globalThis.location?.pathname.startsWith('/kit')
) {
  registerRootComponent(lazy(() => import('#/kitPage/KitPage')));
} else {
  // Whatever fails is asked for again by who needs it, and the user hears of that.
  prefetchStart().catch(() => {});
  registerRootComponent(Wrapper);
  // The call above registers "main", which generated phone projects start; ours start by this name.
  AppRegistry.registerComponent('tolvane', () => Wrapper);
}
