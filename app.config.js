const { hasFirebaseFiles } = require('./plugins/firebaseFiles');
const keepSessionOnPhone = require('./plugins/keepSessionOnPhone');
const linkFirebase = require('./plugins/linkFirebase');
const saveDownloads = require('./plugins/saveDownloads');
const stayLight = require('./plugins/stayLight');

const READS_FIREBASE_FILES = /^@react-native-(firebase|google-signin)\//;

/** The configuration of app.json. Without the company's Firebase files, a phone build looks for none. */
module.exports = ({ config }) => {
  const { android, ios } = config;
  const plugins = [...config.plugins, keepSessionOnPhone, linkFirebase, saveDownloads, stayLight];
  if (hasFirebaseFiles) return { ...config, plugins };
  return {
    ...config,
    android: { ...android, googleServicesFile: undefined },
    ios: { ...ios, googleServicesFile: undefined },
    plugins: plugins.filter((plugin) => !READS_FIREBASE_FILES.test(plugin)),
  };
};
