import '#/app/start/beforeDrawing';
import { registerRootComponent } from 'expo';
import { lazy } from 'react';
import { AppRegistry } from 'react-native';
import { Wrapper } from '#/app/start/Wrapper';
import { beginDrawing } from '#/platform/lifecycle/beginDrawing';

beginDrawing(() => {
  if (
    process.env.EXPO_PUBLIC_STAGE === 'development' &&
    globalThis.location?.pathname.startsWith('/kit')
  ) {
    registerRootComponent(lazy(() => import('#/kitPage/KitPage')));
  } else {
    registerRootComponent(Wrapper);
    // The call above registers "main", which generated phone projects start; ours start by this name.
    AppRegistry.registerComponent('tolvane', () => Wrapper);
  }
});
