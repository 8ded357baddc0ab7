/*
 * Puts together the answers of a phone's native modules for one run of the app. Windows, stores,
 * files and remote settings come from their own makers and are merged here with small fixed
 * answers. What the app does beyond itself goes back to the caller: reports and uninstall tokens
 * through callbacks, and a reload through `restart`. runApp asks for these answers before it
 * evaluates the bundle, so globals set here are there from the app's first line.
 */
import { createRequire } from 'node:module';
import type { NativeSide } from './appRun';
import type { ExpoAnswers } from './expoModules';
import { SCREEN, type View, WINDOW_METRICS } from './fabric';
import { createFileSystem } from './fileSystem';
import { createKeyValueStores, type StoredValues } from './keyValueStores';
import { createRemoteConfig } from './remoteConfig';
import type { SandboxWorld } from './sandboxWorld';
import { createStores } from './stores';
import { type Camera, createSystemWindows, type Person } from './systemWindows';
import type { TurboAnswers } from './turboModules';

const require = createRequire(__filename);
const readVersion = (name: string): string => require(`${name}/package.json`).version;
/**
 * The app is told the version of the installed package, so the native side agrees with the
 * JavaScript; `1.2.3` gives 1, 2 and 3.
 */
const [major, minor, patch] = readVersion('react-native').split('.').map(Number);

/**
 * The caller owns `stored`, `files` and `ownFiles`, so what they hold can outlast a single run.
 */
type DeviceOptions = {
  world: SandboxWorld;
  person: Person;
  camera: Camera;
  stored: StoredValues;
  files: Map<string, Buffer>;
  ownFiles: Set<string>;
  url?: string;
  quickAction?: string;
  kitPage?: string;
  fontScale?: number;
  hasFirebase: boolean;
  onReport: (report: string) => void;
  onUninstallToken: (token: string) => void;
  restart: () => void;
};

const PUSH_ALLOWED = 1;
const FIREBASE_APP = { appConfig: { name: '[DEFAULT]' }, options: { messagingSenderId: '1' } };

/** What the phone's modules answer, where nothing would not do. */
export function createDeviceAnswers(
  native: NativeSide,
  {
    world,
    person,
    camera,
    stored,
    files,
    ownFiles,
    url,
    quickAction,
    kitPage,
    fontScale = 1,
    hasFirebase,
    onReport,
    onUninstallToken,
    restart,
  }: DeviceOptions,
) {
  const { os } = native;
  const { globals, now, later } = native.engine;
  const systemWindows = createSystemWindows(native, { person, camera, files, restart });
  const stores = createStores(native, restart);
  // A page of the kit is chosen by path, as in a browser: `Forms` becomes `/kit/Forms`.
  if (kitPage) globals.location = { pathname: `/kit/${kitPage}` };

  const animations: TurboAnswers[string] = {
    startAnimatingNode(_id, _node, { iterations }, onEnd) {
      // An animation with an end finishes on the next timer, whatever its length. With -1 it loops
      // for ever, so no end is told.
      if (iterations !== -1) later(() => onEnd({ finished: true }));
    },
  };
  const launch = { getInitialURL: () => url ?? null };
  const window = { ...SCREEN, scale: 3, fontScale };
  // Screen sizes are in points; at scale 3, 390 by 844 become 1170 by 2532 pixels.
  const pixels = { ...window, width: 3 * SCREEN.width, height: 3 * SCREEN.height };

  // Merging goes by module: a name given below would replace the whole module of that name from
  // the spreads.
  const turbo: TurboAnswers = {
    ...systemWindows.turbo,
    ...stores.turbo,
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: {
          window,
          screen: window,
          windowPhysicalPixels: pixels,
          screenPhysicalPixels: pixels,
        },
      }),
    },
    IntentAndroid: launch,
    LinkingManager: launch,
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeDOMCxx: {
      getBoundingClientRect: () => [0, 0, SCREEN.width, SCREEN.height],
      // Views are numbered as they are made; the answers are those of a browser's elements.
      compareDocumentPosition: (view: View, other: View) => (view.tag < other.tag ? 4 : 2),
    },
    NativeIdleCallbacksCxx: {
      // The time left stays at 50 ms however long the work takes, so it isn't made to stop
      // halfway.
      requestIdleCallback: (work) =>
        later(() => work({ didTimeout: false, timeRemaining: () => 50 })),
    },
    NativeMicrotasksCxx: { queueMicrotask: (work) => queueMicrotask(work) },
    NativePerformanceCxx: { now },
    NativeRNFBTurboCrashlytics: hasFirebase ? {} : null,
    NativeRNFBTurboConfig: createRemoteConfig(world),
    NativeRNFBTurboApp: {
      // Without Firebase the list is empty instead of missing, so the app can look and find no
      // Firebase app.
      getConstants: () => ({ NATIVE_FIREBASE_APPS: hasFirebase ? [FIREBASE_APP] : [] }),
    },
    NativeRNFBTurboMessaging: {
      hasPermission: () => PUSH_ALLOWED,
      getToken: () => 'token-of-firebase',
      getAPNSToken: () => '0a1b2c',
    },
    NitroModules: {
      // Nitro's JavaScript calls this and then looks for the global proxy. The key-value stores
      // are built over `stored`, so a new run finds the values already there. An unknown name
      // gives undefined.
      install() {
        const version = readVersion('react-native-nitro-modules');
        const objects: Record<string, object> = createKeyValueStores(stored);
        const createHybridObject = (name: string) => objects[name];
        globals.NitroModulesProxy = { version, createHybridObject };
      },
    },
    PlatformConstants: {
      getConstants: () => ({ reactNativeVersion: { major, minor, patch } }),
    },
    RNAppsFlyer: {
      // The first argument is the place of an error, so null means success.
      getAppsFlyerUID: (onId) => onId(null, 'attribution-id'),
      updateServerUninstallToken: onUninstallToken,
    },
    RNCNetInfo: {
      // An iPhone says nothing of the internet beyond its own network.
      getCurrentState: () => ({
        type: 'wifi',
        isConnected: true,
        ...(os === 'android' && { isInternetReachable: true }),
        details: {},
      }),
    },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: WINDOW_METRICS }),
    },
    RNSentry: {
      initNativeSdk: () => true,
      // Envelopes come in base64; decoded, a report can be searched for its message.
      captureEnvelope: (content) => onReport(Buffer.from(content, 'base64').toString()),
    },
  };
  const expo: ExpoAnswers = {
    ...systemWindows.expo,
    ...stores.expo,
    ...createFileSystem({ os, files, ownFiles }),
    ExpoDevice: { platformApiLevel: 36 },
    ExpoQuickActions: { initial: quickAction ? { id: quickAction } : null },
    ExpoUpdates: { reload: async () => restart() },
  };
  return { turbo, expo };
}
