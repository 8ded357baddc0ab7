const { withInfoPlist } = require('expo/config-plugins');
const { readReleaseSetting } = require('../scripts/requireSettings');

/**
 * On iPhones the app shows its App Store page in a sheet, which has to know the app's id and a
 * country in which the store offers it.
 */
module.exports = (config) =>
  withInfoPlist(config, (mod) => {
    mod.modResults.AppStoreID = readReleaseSetting('EXPO_PUBLIC_IOS_APP_ID');
    mod.modResults.AppStoreCountry = 'in';
    return mod;
  });
