import type { ScreenFileName } from '#/routes/routeTable';
import type { laterScreens as LaterScreens } from './laterScreens';
import type { ScreensOf } from './ScreensOf';

/** Screens that reach the device together, as one file. */
type ScreenFile<Screens> = {
  /** Loads the file for a screen that is to be drawn; resolves with nothing if that fails. */
  load: () => Promise<Screens | undefined>;
  /** Lets the next `load` try again. */
  forgetFailure: () => void;
  /**
   * Loads the file for later. A failure isn't reported, as the screen loads the file again when it
   * opens.
   */
  preload: () => void;
  /** The screens, once they have arrived. */
  getScreens: () => Screens | undefined;
};

function createScreenFile<Screens>(
  importFile: () => Promise<{ screens: Screens }>,
): ScreenFile<Screens> {
  let screens: Screens | undefined;
  let arrival: Promise<Screens | undefined> | undefined;

  async function fetchScreens() {
    ({ screens } = await importFile());
    return screens;
  }

  return {
    load() {
      // A failure is kept too: React draws again once this settles, and a new promise would make it
      // wait forever.
      arrival ??= fetchScreens().catch(() => undefined);
      return arrival;
    },
    forgetFailure() {
      arrival = undefined;
    },
    preload() {
      fetchScreens().catch(() => {});
    },
    getScreens: () => screens,
  };
}

/** Loads the texts beside a file whose screens need more than those of the start. */
async function withTexts<File>(file: Promise<File>) {
  const [screens] = await Promise.all([file, import('#/i18n/laterTexts')]);
  return screens;
}

async function importArea<Name extends keyof typeof LaterScreens>(name: Name) {
  const { laterScreens } = await withTexts(import('./laterScreens'));
  return { screens: laterScreens[name]() as ScreensOf<Name> };
}

export const screenFiles: { [Name in ScreenFileName]: ScreenFile<ScreensOf<Name>> } = {
  first: createScreenFile(() => import('./firstScreens')),
  access: createScreenFile(() => withTexts(import('./accessScreens'))),
  home: createScreenFile(() => withTexts(import('./homeScreens'))),
  app: createScreenFile(() => importArea('app')),
  search: createScreenFile(() => importArea('search')),
  settlements: createScreenFile(() => importArea('settlements')),
  paymentLinks: createScreenFile(() => importArea('paymentLinks')),
  products: createScreenFile(() => importArea('products')),
  activation: createScreenFile(() => importArea('activation')),
  accountUpdates: createScreenFile(() => importArea('accountUpdates')),
  settings: createScreenFile(() => importArea('settings')),
};
