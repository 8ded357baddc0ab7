const { existsSync } = require('node:fs');
const path = require('node:path');
const { withPodfileProperties } = require('expo/config-plugins');

const READS_FIREBASE_FILES = /^@react-native-(firebase|google-signin)\//;

const isInPlace = ({ googleServicesFile }) => existsSync(path.join(__dirname, googleServicesFile));

/** Firebase's code for iPhones links only this way. */
const linkFrameworks = (config) =>
  withPodfileProperties(config, ({ modResults, ...mod }) => ({
    ...mod,
    modResults: { ...modResults, 'ios.useFrameworks': 'static' },
  }));

/** The configuration of app.json. Without the company's Firebase files a phone build leaves Firebase out. */
module.exports = ({ config }) => {
  const { android, ios, plugins } = config;
  if (isInPlace(android) && isInPlace(ios)) {
    return { ...config, plugins: [...plugins, linkFrameworks] };
  }
  return {
    ...config,
    android: { ...android, googleServicesFile: undefined },
    ios: { ...ios, googleServicesFile: undefined },
    plugins: plugins.filter((plugin) => !READS_FIREBASE_FILES.test(plugin)),
  };
};
