const { withAndroidStyles } = require('expo/config-plugins');

/** The app has no dark colours, so what Android draws of it keeps to light ones as well. */
module.exports = (config) =>
  withAndroidStyles(config, (mod) => {
    const theme = mod.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return mod;
  });
