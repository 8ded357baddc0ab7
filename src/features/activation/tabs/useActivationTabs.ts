import { createContext, useContext } from 'react';
import type { ActivationTab } from '#/features/activation/record/activationTabs';

type ActivationTabs = { activeTab: ActivationTab; setTab: (tab: ActivationTab) => void };

export const ActivationTabsContext = createContext<ActivationTabs>({
  activeTab: 'contactDetails',
  setTab: () => {},
});

/** Which tab of the activation form is in front, and the way to another. */
export const useActivationTabs = () => useContext(ActivationTabsContext);
