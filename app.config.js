const { hasFirebaseFiles } = require('./plugins/firebaseFiles');
const keepSessionOnPhone = require('./plugins/keepSessionOnPhone');
const linkFirebase = require('./plugins/linkFirebase');
const saveDownloads = require('./plugins/saveDownloads');
const stayLight = require('./plugins/stayLight');
const { requireSettings } = require('./scripts/requireSettings');

const READS_FIREBASE_FILES = /^@react-native-(firebase|google-signin)\//;

/** Has each release upload its source maps, without which a crash names places that nobody can read. */
const uploadSourceMaps = [
  '@sentry/react-native/expo',
  { organization: process.env.SENTRY_ORG, project: process.env.SENTRY_PROJECT },
];

/** The configuration of app.json. Without the company's Firebase files, a phone build looks for none. */
module.exports = ({ config }) => {
  requireSettings();
  const { android } = config;
  // On iPhones the app shows its App Store page in a sheet, which has to know the app's id and a
  // country in which the store offers it.
  const store = { AppStoreID: process.env.EXPO_PUBLIC_IOS_APP_ID, AppStoreCountry: 'in' };
  const ios = { ...config.ios, infoPlist: { ...config.ios.infoPlist, ...store } };
  const plugins = [
    ...config.plugins,
    uploadSourceMaps,
    keepSessionOnPhone,
    linkFirebase,
    saveDownloads,
    stayLight,
  ];
  if (hasFirebaseFiles) return { ...config, ios, plugins };
  return {
    ...config,
    android: { ...android, googleServicesFile: undefined },
    ios: { ...ios, googleServicesFile: undefined },
    plugins: plugins.filter((plugin) => !READS_FIREBASE_FILES.test(plugin)),
  };
};
