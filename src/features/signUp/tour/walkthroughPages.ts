/*
 * Lists the pages of the tour. The key ties a page to its animation and is also its test ID, while
 * title and description are translated when they are shown.
 */
import type { TextKey } from '#/i18n/TextKey';

export type WalkthroughPageKey = 'page-1' | 'page-2' | 'page-3' | 'page-4';

type WalkthroughPage = {
  key: WalkthroughPageKey;
  /** What analytics calls it. */
  name: string;
  title: TextKey;
  description: TextKey;
};

/**
 * The order is that of the pager, and the last entry is the one that changes the background.
 */
export const WALKTHROUGH_PAGES: readonly WalkthroughPage[] = [
  {
    key: 'page-1',
    name: 'Payment Link Page',
    title: 'walkthrough.page-1-title',
    description: 'walkthrough.page-1-description',
  },
  {
    key: 'page-2',
    name: 'Payment Refunds Page',
    title: 'walkthrough.page-2-title',
    description: 'walkthrough.page-2-description',
  },
  {
    key: 'page-3',
    name: 'Payment Analytics Page',
    title: 'walkthrough.page-3-title',
    description: 'walkthrough.page-3-description',
  },
  {
    key: 'page-4',
    name: 'Payment Handle Page',
    title: 'walkthrough.page-4-title',
    description: 'walkthrough.page-4-description',
  },
];
