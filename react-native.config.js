const { hasFirebaseFile } = require('./plugins/firebaseFiles');

// Crashlytics checks for the company's file from Firebase while an iPhone's app is built, and ends
// the build without it.
const withoutCrashlytics = { '@react-native-firebase/crashlytics': { platforms: { ios: null } } };

module.exports = { dependencies: hasFirebaseFile.ios ? {} : withoutCrashlytics };
