const { withPlugins } = require('expo/config-plugins');
const { hasFirebaseFile } = require('./firebaseFiles');

/** Each of them ends the build of a phone whose file from Firebase is missing. */
const PLUGINS = [
  '@react-native-firebase/app',
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/messaging',
  '@react-native-firebase/perf',
  '@react-native-google-signin/google-signin',
];

/** Sets Firebase up on each phone that has its file. */
module.exports = (config) => {
  const former = { android: { ...config.mods?.android }, ios: { ...config.mods?.ios } };
  const changed = withPlugins(config, PLUGINS);
  for (const phone of ['android', 'ios']) {
    if (!hasFirebaseFile[phone]) changed.mods[phone] = former[phone];
  }
  return changed;
};
