import { createContext, useContext } from 'react';
import type { MayUse } from '#/core/gates/featureGateConfig';

type DeeplinkContextValue = {
  /** Opens what the link that brought the user names, once. */
  followLink: (mayUse: MayUse) => void;
};

export const DeeplinkContext = createContext<DeeplinkContextValue>({ followLink: () => {} });

export function useDeeplinkContext() {
  return useContext(DeeplinkContext);
}
