import { createContext, useContext } from 'react';
import type { ActivationTab } from '#/features/activation/record/activationTabs';

type ActivationTabs = {
  activeTab: ActivationTab;
  setTab: (tab: ActivationTab) => void;
  /** Opens the first of these tabs, which then shows what it lacks. */
  openIncomplete: (tabs: readonly ActivationTab[]) => void;
  /** The tab that was opened like this last: a new object each time. */
  incomplete?: { tab: ActivationTab };
};

export const ActivationTabsContext = createContext<ActivationTabs>({
  activeTab: 'contactDetails',
  setTab: () => {},
  openIncomplete: () => {},
});

/** Which tab of the activation form is in front, and the way to another. */
export const useActivationTabs = () => useContext(ActivationTabsContext);
