import { useEffect } from 'react';

const appTitle = document.title;

/** What the screen in front is called, and what its header says, which comes first. */
const names: { screen?: string; header?: string } = {};

function update() {
  const name = names.header ?? names.screen;
  document.title = name ? `${name} · ${appTitle}` : appTitle;
}

/** Calls the browser's page after the screen that it shows. */
export function namePage(screen: string | undefined) {
  names.screen = screen;
  update();
}

/** Has the header of the screen in front name the page. */
export function usePageTitle(title: string | undefined, isInFront: boolean) {
  useEffect(() => {
    if (!title || !isInFront) return undefined;
    names.header = title;
    update();
    return () => {
      // The next screen's header may have come first.
      if (names.header !== title) return;
      names.header = undefined;
      update();
    };
  }, [title, isInFront]);
}
