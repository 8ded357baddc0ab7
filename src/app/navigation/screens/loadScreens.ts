import type { ScreenFileName } from '#/routes/routeTable';
import type { ScreensOf } from './ScreensOf';

/** Screens that reach the device together, as one file. */
type ScreenFile<Screens> = {
  /** For whoever draws one of the screens. Nothing comes of it where the file can't be loaded. */
  load: () => Promise<Screens | undefined>;
  /** Lets the next `load` try again. */
  forgetFailure: () => void;
  /** What can't be loaded now is asked for again when it is shown, and fails there. */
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
      // Kept even when it fails: React draws again after a wait, and would wait for ever.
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
  await import('#/i18n/laterTexts');
  return file;
}

export const screenFiles: { [Name in ScreenFileName]: ScreenFile<ScreensOf<Name>> } = {
  first: createScreenFile(() => import('./firstScreens')),
  access: createScreenFile(() => withTexts(import('./accessScreens'))),
  home: createScreenFile(() => withTexts(import('./homeScreens'))),
  app: createScreenFile(() => withTexts(import('./appScreens'))),
  search: createScreenFile(() => withTexts(import('./searchScreens'))),
  settlements: createScreenFile(() => withTexts(import('./settlementsScreens'))),
  paymentLinks: createScreenFile(() => withTexts(import('./paymentLinksScreens'))),
  products: createScreenFile(() => withTexts(import('./productsScreens'))),
  activation: createScreenFile(() => withTexts(import('./activationScreens'))),
  accountUpdates: createScreenFile(() => withTexts(import('./accountUpdatesScreens'))),
  settings: createScreenFile(() => withTexts(import('./settingsScreens'))),
};
