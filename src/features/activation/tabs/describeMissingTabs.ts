/*
 * Translates the name of each tab, joins them by commas in the order given and puts them into one
 * translated sentence.
 */
import { constructTranslatedSentence } from '#/core/formats/text';
import type { ActivationTab } from '#/features/activation/record/activationTabs';
import type { Translate } from '#/i18n/i18n';

/** Says which tabs come first. */
export function describeMissingTabs(t: Translate, tabs: readonly ActivationTab[]) {
  const names = tabs.map((tab) => t(`activation.${tab}`)).join(', ');
  return constructTranslatedSentence(t('activation.tabsIncompleteMsg'), [names]);
}
