const { withPodfile, withPodfileProperties } = require('expo/config-plugins');

const WITHOUT_SWIFT_PACKAGES = '$RNFirebaseDisableSPM = true\n';

/**
 * Firebase and Google's sign-in link on iPhones as static frameworks only, and Firebase's Swift
 * packages don't go with these. Both are in each build, whether it has the company's Firebase
 * files or not.
 */
module.exports = (config) => {
  const withFrameworks = withPodfileProperties(config, (mod) => {
    mod.modResults['ios.useFrameworks'] = 'static';
    return mod;
  });
  return withPodfile(withFrameworks, (mod) => {
    const { contents } = mod.modResults;
    if (!contents.startsWith(WITHOUT_SWIFT_PACKAGES)) {
      mod.modResults.contents = WITHOUT_SWIFT_PACKAGES + contents;
    }
    return mod;
  });
};
