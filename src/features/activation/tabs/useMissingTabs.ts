import { constructTranslatedSentence } from '#/core/formats/text';
import type { ActivationTab } from '#/features/activation/record/activationTabs';
import { useTranslation } from '#/i18n/i18n';
import { Info } from '#/quarl/icons/Info';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useActivationTabs } from './useActivationTabs';

/** For a press that has to wait for other tabs: says so, and leads to the first that lacks something. */
export function useMissingTabs() {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const { openIncomplete } = useActivationTabs();

  const describe = (tabs: readonly ActivationTab[]) => {
    const names = tabs.map((tab) => t(`activation.${tab}`)).join(', ');
    return constructTranslatedSentence(t('activation.tabsIncompleteMsg'), [names]);
  };

  return (tabs: readonly ActivationTab[], title = describe(tabs)) => {
    openIncomplete(tabs);
    show({ variant: 'warning', icon: Info, title });
    return title;
  };
}
