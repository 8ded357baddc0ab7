import { useEffect } from 'react';

const appTitle = document.title;

/** Calls the browser's page after the screen that it shows, and else after the app. */
export function usePageTitle(title: string | undefined, isInFront: boolean) {
  useEffect(() => {
    if (!title || !isInFront) return undefined;
    const pageTitle = `${title} · ${appTitle}`;
    document.title = pageTitle;
    return () => {
      // The next screen may have come first.
      if (document.title === pageTitle) document.title = appTitle;
    };
  }, [title, isInFront]);
}
