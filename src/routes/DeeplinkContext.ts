import { createContext, useContext } from 'react';

type DeeplinkContextValue = {
  /** Opens what the link that brought the user names, once. */
  followLink: () => void;
};

export const DeeplinkContext = createContext<DeeplinkContextValue>({ followLink: () => {} });

export function useDeeplinkContext() {
  return useContext(DeeplinkContext);
}
