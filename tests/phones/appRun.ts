/*
 * Runs the app's bundle in a bare engine, with Node.js as the phone's native side. The app calls
 * modules and the renderer through its globals; native code answers through `tellApp` and view
 * events. The order in runApp matters: the globals must stand before the bundle is evaluated, and
 * the app can start only once the bundle has registered it.
 */
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { findPhoneBundle } from '../../scripts/buildPhones.mjs';
import { createEngine, type Engine } from './engine';
import { createExpoModule, EventEmitter, type ExpoAnswers } from './expoModules';
import { createFabric } from './fabric';
import type { Os } from './packageSources';
import { createTurboModule, type TurboAnswers } from './turboModules';
import type { Windows } from './windows';

/** Sends an event to whoever listens in the app. */
export type TellApp = (event: string, payload: unknown) => void;

/** What the phone's modules work with. */
export type NativeSide = { os: Os; engine: Engine; windows: Windows; tellApp: TellApp };

type AppRunOptions = {
  os: Os;
  createAnswers: (phone: NativeSide) => { turbo: TurboAnswers; expo: ExpoAnswers };
  onFault: (fault: string) => void;
};

/** What React Native registers for native code to call. */
type AppModules = {
  AppRegistry: { runApplication: (name: string, parameters: object) => void };
  RCTDeviceEventEmitter: { emit: TellApp };
};

/**
 * A compiled script keeps no state of its runs, so one for each system serves any number of fresh
 * engines.
 */
const bundles = new Map<Os, vm.Script>();

function readBundle(os: Os) {
  const known = bundles.get(os);
  if (known) return known;
  const filename = findPhoneBundle(os);
  const bundle = new vm.Script(readFileSync(filename, 'utf8'), { filename });
  bundles.set(os, bundle);
  return bundle;
}

/** Makes each module when it is first asked for. */
function createLazily(create: (name: string) => unknown) {
  const made = new Map<string | symbol, unknown>();
  return new Proxy(
    {},
    {
      get(_, name) {
        // Asks `has` instead of testing the value, so a module found to be undefined is remembered
        // too. Returning the same object each time keeps the listeners added to it.
        if (!made.has(name)) made.set(name, create(String(name)));
        return made.get(name);
      },
    },
  );
}

/** Starts the app's bundle with a phone's native side around it. */
export function runApp({ os, createAnswers, onFault }: AppRunOptions) {
  const engine = createEngine(onFault);
  const fabric = createFabric({ os, later: engine.later, onFault });
  // Holds loaders, not modules, and is empty until the bundle registers them; an event told before
  // that is dropped by the `?.` in `tellApp`.
  const appModules: { [Name in keyof AppModules]?: () => AppModules[Name] } = {};
  const tellApp: TellApp = (event, payload) =>
    engine.run(() => appModules.RCTDeviceEventEmitter?.().emit(event, payload));
  const { turbo, expo } = createAnswers({ os, engine, windows: fabric.windows, tellApp });

  Object.assign(engine.globals, {
    RN$Bridgeless: true,
    RN$registerCallableModule(name: keyof AppModules, load: () => never) {
      appModules[name] = load;
    },
    nativeModuleProxy: createLazily((name) => createTurboModule(os, name, turbo, onFault)),
    nativeFabricUIManager: fabric.manager,
    expo: {
      EventEmitter,
      NativeModule: EventEmitter,
      SharedObject: EventEmitter,
      SharedRef: EventEmitter,
      modules: createLazily((name) => createExpoModule(os, name, expo)),
      uuidv4: randomUUID,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  });
  // Neither this nor the start goes through `engine.run`, so an error thrown here reaches the
  // caller instead of `onFault`.
  readBundle(os).runInContext(engine.globals);
  appModules.AppRegistry?.().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });

  const { listViews, scroll, send } = fabric;
  return { listViews, scroll, send, end: engine.stop };
}

export type AppRun = ReturnType<typeof runApp>;
