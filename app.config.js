const { existsSync } = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withPodfileProperties,
} = require('expo/config-plugins');

const READS_FIREBASE_FILES = /^@react-native-(firebase|google-signin)\//;

const isInPlace = ({ googleServicesFile }) => existsSync(path.join(__dirname, googleServicesFile));

/** Firebase's code for iPhones links only this way. */
const linkFrameworks = (config) =>
  withPodfileProperties(config, ({ modResults, ...mod }) => ({
    ...mod,
    modResults: { ...modResults, 'ios.useFrameworks': 'static' },
  }));

/** A library may ask for backups, in which the session of whoever is signed in would leave the phone. */
const refuseBackups = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    attributes['tools:replace'] = 'android:allowBackup';
    return mod;
  });

/** The app has no dark colours, so what Android draws of it keeps to light ones as well. */
const stayLight = (config) =>
  withAndroidStyles(config, (mod) => {
    const theme = mod.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return mod;
  });

/** The configuration of app.json. Without the company's Firebase files a phone build leaves Firebase out. */
module.exports = ({ config }) => {
  const { android, ios } = config;
  const plugins = [...config.plugins, refuseBackups, stayLight];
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
