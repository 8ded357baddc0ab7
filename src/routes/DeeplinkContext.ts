import { createContext, useContext } from 'react';
import type { FeaturePath } from '#/core/gates/featureGateConfig';

type DeeplinkContextValue = {
  /** Opens what the link that brought the user names, once. */
  followLink: (mayUse: (feature: FeaturePath) => boolean) => void;
};

export const DeeplinkContext = createContext<DeeplinkContextValue>({ followLink: () => {} });

export function useDeeplinkContext() {
  return useContext(DeeplinkContext);
}
