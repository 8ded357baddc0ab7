const { writeFileSync } = require('node:fs');
const path = require('node:path');
const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { forwardToSandbox } = require('./scripts/forwardToSandbox');

// Expo's own fetch sends no files from the phone's disk; React Native's does.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

// Each bundle gets an id, by which the source map is found that was uploaded with it.
const config = getSentryExpoConfig(__dirname, {
  injectReleaseForWeb: false,
  enableSourceContextInDevelopment: false,
});

// The build configuration is written into the modules, so modules cached under
// another one must not be used again.
const buildSettings = Object.entries(process.env).filter(([name]) =>
  name.startsWith('EXPO_PUBLIC_'),
);
config.cacheVersion = JSON.stringify([config.cacheVersion, buildSettings.sort()]);

// The smaller of the two forms in which rxjs comes.
config.resolver.unstable_conditionNames = ['es2015', ...config.resolver.unstable_conditionNames];

// The player of vector animations is WebAssembly.
config.resolver.assetExts.push('wasm');

const replacements = path.join(__dirname, 'src/platform/libraryReplacements');

// Small twins of packages that the browser's start would otherwise carry whole.
const lighterModules = {
  graphql: path.join(replacements, 'lighterGraphql.ts'),
};
const lighterBrowserModules = {
  ...lighterModules,
  // A browser draws SVG by itself.
  'react-native-svg': path.join(replacements, 'browserSvg.ts'),
};

// Modules inside packages that don't fit this app's browsers as they are.
const adaptedModules = {
  // React Native Web measures the whole window, of which the app fills only a column.
  'react-native-web/dist/exports/Dimensions/index.js': 'browserDimensions.ts',
  // React Native Web's Animated would bring every kind of list into the start.
  'react-native-web/dist/exports/Animated/index.js': 'browserAnimated.ts',
  // React Native Web tries each CSS rule in the spellings of all browsers.
  'react-native-web/dist/exports/StyleSheet/dom/createOrderedCSSStyleSheet.js':
    'browserStyleSheet.ts',
  // React Native Web parses every colour and writes it anew, although browsers know them all.
  'react-native-web/dist/exports/StyleSheet/compiler/normalizeColor.js': 'browserColor.ts',
  // Lucide's icons draw four times as much as their picture takes.
  'lucide-react-native/dist/esm/createLucideIcon.mjs': 'browserIcon.ts',
};
const packagedModule = /.*\/node_modules\/(.+)$/;

// What other packages bring along for what the app never asks of them in a browser: native
// screens, the navigators' own headers and tabs, and streams.
const unusedInBrowsers = ['react-native-screens', 'color', 'tslib'];

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (platform === 'web' && unusedInBrowsers.includes(moduleName)) return { type: 'empty' };
  const modules = platform === 'web' ? lighterBrowserModules : lighterModules;
  const resolution = context.resolveRequest(context, modules[moduleName] ?? moduleName, platform);
  const adapted = adaptedModules[resolution.filePath?.match(packagedModule)?.[1]];
  if (platform !== 'web' || !adapted) return resolution;
  return { ...resolution, filePath: path.join(replacements, adapted) };
};

// A module runs when something first uses it, not when a file that may need it loads. In a
// browser packages use nearly all that they import, and are faster without asking each time.
const runsItsImports = new Proxy({}, { has: (_, file) => file.includes('node_modules') });
config.transformer.getTransformOptions = async (_, { platform }) => ({
  transform: { inlineRequires: platform === 'web' ? { blockList: runsItsImports } : true },
});

// Expo's own way to load a module later counts as one that must run at once, and with it
// all modules that lead to an import().
config.transformer.asyncRequireModulePath = 'metro-runtime/src/modules/asyncRequire';

// Only what every component needs is looked up once, and not at each use. The graph's own
// optimiser reads this list from here, and not from the options above.
const USED_BY_ALL = ['react', 'react/compiler-runtime', 'react/jsx-runtime'];
config.serializer.experimentalSerializerHook = ({ dependencies, transformOptions }) => {
  transformOptions.nonInlinedRequires = USED_BY_ALL;
  // For whoever wants to know what the scripts were made of.
  if (process.env.MODULE_LIST) {
    writeFileSync(process.env.MODULE_LIST, JSON.stringify([...dependencies.keys()]));
  }
};

// A browser runs this one while the rest of the app is still loading.
const { getModulesRunBeforeMainModule } = config.serializer;
config.serializer.getModulesRunBeforeMainModule = (entry) => [
  ...getModulesRunBeforeMainModule(entry),
  path.join(__dirname, 'src/app/start/beforeDrawing.ts'),
];

// `npm run dev` serves the app and the sandbox at one address.
if (process.env.SANDBOX) {
  config.server.enhanceMiddleware = forwardToSandbox(JSON.parse(process.env.SANDBOX));
}

module.exports = config;
