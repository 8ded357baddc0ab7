const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const FORGET_FORMER_INTENT = `    val isFromHistory =
      intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isFromHistory || savedInstanceState != null) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`;

/**
 * Whoever comes back to the app by Android's recent apps brings along the link, quick action or push
 * message that once opened it, and the app would follow that again.
 */
module.exports = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = CodeGenerator.mergeContents({
      tag: 'follow-links-once',
      src: mod.modResults.contents,
      newSrc: FORGET_FORMER_INTENT,
      anchor: /super\.onCreate\(/,
      offset: 0,
      comment: '//',
    });
    mod.modResults.contents = contents;
    return mod;
  });
