import type { LinkParams } from './linkRoutes';

/** The link that brought the user, kept until they are signed in and the home screen follows it. */
export type Deeplink = {
  actionType?: string;
  deeplinkRoute: string;
  deeplinkType: '' | 'urlScheme' | 'appsflyer';
  campaign?: string;
  params: LinkParams;
  url: string | null;
};
