const { hasFirebaseFiles } = require('./plugins/firebaseFiles');

// Crashlytics checks for the company's Firebase files while an iPhone's app is built, and ends
// the build without them.
const withoutCrashlytics = { '@react-native-firebase/crashlytics': { platforms: { ios: null } } };

module.exports = { dependencies: hasFirebaseFiles ? {} : withoutCrashlytics };
