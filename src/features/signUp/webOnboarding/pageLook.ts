import { isPageOf } from '#/core/urls/sites';
import { buildConfig } from '#/platform/buildConfig';

/** What the page on display asks of the screen around it. */
export type PageLook = {
  /** A dark page that fills the screen to its edges. */
  isWelcome: boolean;
  /** The page after the papers, which is dark if it shows a new payment handle. */
  isAfterPapers: boolean;
  /** Another site's page, which doesn't know the phone's back button. */
  isOffSite: boolean;
};

/** What changes with the page's address. One that can't be read belongs to another site. */
export function followPage(look: PageLook, url: string): PageLook {
  if (url.includes('welcome')) return { ...look, isWelcome: true, isOffSite: false };
  const isAfterPapers = url.includes('onboarding/l2/form-submit');
  if (isAfterPapers || isPageOf(url, buildConfig.ONBOARDING_SITE_URL)) {
    return { isWelcome: false, isAfterPapers, isOffSite: false };
  }
  return { ...look, isWelcome: false, isOffSite: true };
}
