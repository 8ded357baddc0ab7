const { WarningAggregator, withFinalizedMod } = require('expo/config-plugins');
const { privacyManifests } = require('../app.json').expo.ios;
const { readReleaseSetting } = require('../scripts/requireSettings');
const { hasFirebaseFile } = require('./firebaseFiles');

const WITHOUT_FIREBASE = 'isn’t here. The app gets no push messages and no remote switches';

/** What merchants' builds need: its name, whether it is there, and what comes of it if it isn't. */
const NEEDS = {
  android: [['google-services.json', hasFirebaseFile.android, `${WITHOUT_FIREBASE}.`]],
  ios: [
    [
      'GoogleService-Info.plist',
      hasFirebaseFile.ios,
      `${WITHOUT_FIREBASE}, and may name no Google client id.`,
    ],
    [
      'EXPO_PUBLIC_IOS_APP_ID',
      readReleaseSetting('EXPO_PUBLIC_IOS_APP_ID'),
      'isn’t set. The app offers no newer one from the App Store.',
    ],
    [
      'NSPrivacyTrackingDomains',
      privacyManifests.NSPrivacyTrackingDomains.length > 0,
      'is empty in app.json. The App Store asks where an app sends what follows people.',
    ],
  ],
};

/** Says what a phone's project lacks as soon as it is written. */
module.exports = (config) =>
  Object.entries(NEEDS).reduce(
    (changed, [phone, needs]) =>
      withFinalizedMod(changed, [
        phone,
        (mod) => {
          for (const [name, isThere, consequence] of needs) {
            if (!isThere) WarningAggregator.addWarningForPlatform(phone, name, consequence);
          }
          return mod;
        },
      ]),
    config,
  );
