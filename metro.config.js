const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The build configuration is written into the modules, so modules cached under
// another one must not be used again.
const buildSettings = Object.entries(process.env).filter(([name]) =>
  name.startsWith('EXPO_PUBLIC_'),
);
config.cacheVersion = JSON.stringify([config.cacheVersion, buildSettings.sort()]);

// The player of vector animations is WebAssembly.
config.resolver.assetExts.push('wasm');

// Small twins of packages that the browser's start would otherwise carry whole.
const lighterModules = {
  // The app only reads and prints GraphQL documents.
  graphql: '@0no-co/graphql.web',
};
const lighterBrowserModules = {
  ...lighterModules,
  // A browser draws SVG by itself.
  'react-native-svg': path.join(__dirname, 'src/platform/browserSvg.ts'),
};

// React Native for the browser takes the whole window for the phone.
const windowDimensions = path.join('react-native-web', 'dist', 'exports', 'Dimensions', 'index.js');
const appDimensions = path.join(__dirname, 'src/platform/browserDimensions.ts');

config.resolver.resolveRequest = (context, moduleName, platform) => {
  const modules = platform === 'web' ? lighterBrowserModules : lighterModules;
  const resolution = context.resolveRequest(context, modules[moduleName] ?? moduleName, platform);
  return resolution.filePath?.endsWith(windowDimensions)
    ? { ...resolution, filePath: appDimensions }
    : resolution;
};

// A module runs when something first uses it, not when a file that may need it loads.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

module.exports = config;
