const { writeFileSync } = require('node:fs');
const path = require('node:path');
const { getSentryExpoConfig } = require('@sentry/react-native/metro');
const { getDefaultConfig } = require('expo/metro-config');
const { addLicences } = require('./scripts/addLicences');
const { forwardToSandbox } = require('./scripts/forwardToSandbox');
const { tellCompileErrors } = require('./scripts/tellCompileErrors');

// Expo's own fetch sends no files from the phone's disk; React Native's does.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

// Each phone bundle carries an id, by which the source map is found that was uploaded with it. A
// browser's scripts carry none: to learn its id a script asks for its own stack, for which the
// browser parses the whole script again.
const onPhones = (plugin) => (bundle) =>
  bundle.graph.transformOptions.platform === 'web' ? bundle.premodules : plugin(bundle);

const config = getSentryExpoConfig(__dirname, {
  getDefaultConfig: (folder, { unstable_beforeAssetSerializationPlugins: plugins }) =>
    getDefaultConfig(folder, { unstable_beforeAssetSerializationPlugins: plugins.map(onPhones) }),
  injectReleaseForWeb: false,
  // It records browsers only.
  includeWebReplay: false,
  enableSourceContextInDevelopment: false,
});

// The build configuration is written into the modules, so modules cached under
// another one must not be used again.
const buildSettings = Object.entries(process.env).filter(([name]) =>
  name.startsWith('EXPO_PUBLIC_'),
);
config.cacheVersion = JSON.stringify([config.cacheVersion, buildSettings.sort()]);

// The smaller of the two forms in which rxjs comes.
config.resolver.unstable_conditionsByPlatform.web.push('es2015');

// The player of vector animations is WebAssembly.
config.resolver.assetExts.push('wasm');

// A module runs when something first uses it, not when a file that may need it loads.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Modules of packages that browsers get in another form. Each says what it earns, in the
// milliseconds and kilobytes of a slow phone's start; phones run the packages as they come.
const replacements = {
  // 30 ms at the login and 44 at Home, 14 kB: Apollo walks through each document a dozen times.
  graphql: 'lighterGraphql.ts',
  // 14 ms at the login and 18 at Home, 15 kB: a browser draws SVG by itself.
  'react-native-svg': 'browserSvg.ts',
  // The right width: React Native Web takes the whole of a large window for the phone.
  'react-native-web/dist/exports/Dimensions/index.js': 'browserDimensions.ts',
};
const unmet = new Set(Object.keys(replacements));

const { resolveRequest } = config.resolver;
config.resolver.resolveRequest = (context, moduleName, platform) => {
  const resolution = resolveRequest(context, moduleName, platform);
  if (platform !== 'web') return resolution;
  const file = resolution.filePath?.split('/node_modules/').at(-1);
  const replaced = [moduleName, file].find((name) => name in replacements);
  if (!replaced) return resolution;
  unmet.delete(replaced);
  const filePath = path.join(__dirname, 'src/platform/libraryReplacements', replacements[replaced]);
  return { type: 'sourceFile', filePath };
};

/** What loads later scripts. */
const SCRIPT_LOADER = path.join('expo', 'src', 'async-require', 'asyncRequireModule.ts');

config.serializer.experimentalSerializerHook = ({ dependencies, transformOptions }) => {
  // Expo takes the loading of later scripts for a side effect of its module, and therefore would run
  // all that leads to one as soon as the app starts.
  const modules = [...dependencies.keys()];
  const loader = modules.find((file) => file.endsWith(SCRIPT_LOADER));
  if (!loader) throw new Error(`${SCRIPT_LOADER} has moved, which metro.config.js looks for.`);
  dependencies.get(loader).sideEffects = false;
  // A package that has changed must not lose its replacement in silence.
  if (transformOptions.platform === 'web' && unmet.size > 0) {
    throw new Error(`Nothing imports ${[...unmet].join(', ')}, which metro.config.js replaces.`);
  }
  addLicences(transformOptions.platform, modules);
  // For whoever wants to know what the scripts were made of.
  if (process.env.MODULE_LIST) writeFileSync(process.env.MODULE_LIST, JSON.stringify(modules));
};

// `npm run dev` serves the app and the sandbox at one address.
if (process.env.SANDBOX) {
  const forward = forwardToSandbox(JSON.parse(process.env.SANDBOX));
  config.server.enhanceMiddleware = (answerByMetro) => forward(tellCompileErrors(answerByMetro));
}

module.exports = config;
