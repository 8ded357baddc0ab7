/**
 * Builds the configuration Expo asks for out of the one it read from app.json. The top-level
 * settings pass through, each phone's settings keep the path of their Firebase file if that file
 * is here, and the plugins of app.json are framed by the app's own.
 */
const { hasFirebaseFile } = require('./plugins/firebaseFiles');
const followEachLinkOnce = require('./plugins/followEachLinkOnce');
const keepSessionOnPhone = require('./plugins/keepSessionOnPhone');
const linkFirebase = require('./plugins/linkFirebase');
const nameWhatIsMissing = require('./plugins/nameWhatIsMissing');
const saveDownloads = require('./plugins/saveDownloads');
const showAppStorePage = require('./plugins/showAppStorePage');
const stayLight = require('./plugins/stayLight');
const useFirebase = require('./plugins/useFirebase');
const { requireSettings } = require('./scripts/requireSettings');

/** Has each release upload its source maps, without which a crash names places that nobody can read. */
const uploadSourceMaps = [
  '@sentry/react-native/expo',
  { organization: process.env.SENTRY_ORG, project: process.env.SENTRY_PROJECT },
];

/** The configuration of app.json, with what can't be said there. */
module.exports = ({ config: { android, ios, plugins, ...config } }) => {
  requireSettings();
  // The parameter has taken android, ios and plugins out of config, so the spread carries the rest
  // and these three are put together anew.
  return {
    ...config,
    android: {
      ...android,
      googleServicesFile: hasFirebaseFile.android ? android.googleServicesFile : undefined,
    },
    ios: {
      ...ios,
      googleServicesFile: hasFirebaseFile.ios ? ios.googleServicesFile : undefined,
    },
    plugins: [
      useFirebase,
      ...plugins,
      uploadSourceMaps,
      followEachLinkOnce,
      keepSessionOnPhone,
      linkFirebase,
      saveDownloads,
      showAppStorePage,
      stayLight,
      nameWhatIsMissing,
    ],
  };
};
