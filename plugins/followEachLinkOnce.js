const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const FORGET_FORMER_LINK = `    val isFromHistory =
      intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isFromHistory || savedInstanceState != null) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`;

const TAKE_NEXT_LINK = `  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`;

const addCode = (src, tag, newSrc, anchor, offset) =>
  CodeGenerator.mergeContents({ src, tag, newSrc, anchor, offset, comment: '//' }).contents;

/**
 * Whoever comes back to the app by Android's recent apps brings along the link, quick action or push
 * message that once opened it, and the app would follow that again. One that arrives while the app is
 * in the background has to be handed to AppsFlyer, which looks for its own links there.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    const forgetful = addCode(
      contents,
      'forget-former-link',
      FORGET_FORMER_LINK,
      /super\.onCreate\(/,
      0,
    );
    mod.modResults.contents = addCode(
      forgetful,
      'take-next-link',
      TAKE_NEXT_LINK,
      /class MainActivity/,
      1,
    );
    return mod;
  });
