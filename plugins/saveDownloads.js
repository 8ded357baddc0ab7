const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Android 10 lets an app write among the downloads only if it asks for the older rules. */
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    attributes['android:requestLegacyExternalStorage'] = 'true';
    return mod;
  });
