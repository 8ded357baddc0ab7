import { createContext, useContext } from 'react';
import type { LinkParams } from './linkRoutes';

/** The link that brought the user, kept until they are signed in and the home screen follows it. */
export type DeeplinkContextValue = {
  actionType?: string;
  deeplinkRoute: string;
  deeplinkType: '' | 'urlScheme' | 'appsflyer';
  campaign?: string;
  params: LinkParams;
  url: string | null;
  setDeeplinkRoute: (route: string) => void;
};

export const DeeplinkContext = createContext<DeeplinkContextValue>({
  actionType: '',
  deeplinkRoute: '',
  deeplinkType: '',
  campaign: '',
  params: {},
  url: '',
  setDeeplinkRoute: () => {},
});

export function useDeeplinkContext() {
  return useContext(DeeplinkContext);
}
