import type { ScreenGroup } from './ScreenGroup';

/** Screens that reach the device together, as one file. */
export type ScreenFile = {
  /** For whoever draws one of the screens. */
  load: () => Promise<ScreenGroup>;
  /** What can't be loaded now is asked for again when it is shown, and fails there. */
  preload: () => void;
  /** The screens, once they have arrived. */
  getScreens: () => ScreenGroup | undefined;
};

function createScreenFile(importScreens: () => Promise<ScreenGroup>): ScreenFile {
  let screens: ScreenGroup | undefined;
  let arrival: Promise<ScreenGroup> | undefined;

  async function fetchScreens() {
    screens = await importScreens();
    return screens;
  }

  return {
    load() {
      // Kept even when it fails: React draws again after a wait, and would wait for ever.
      arrival ??= fetchScreens();
      return arrival;
    },
    preload() {
      fetchScreens().catch(() => {});
    },
    getScreens: () => screens,
  };
}

const loadTexts = () => import('#/i18n/laterTexts');

// What two of these files share is loaded at the start, so a fourth one would cost
// the start more than it saves.
export const firstScreens = createScreenFile(async () => (await import('./firstScreens')).screens);

/** Signing up, signing in beyond the first screen, and coming back from the lock. */
export const accessScreens = createScreenFile(async () => {
  const [{ screens }] = await Promise.all([import('./accessScreens'), loadTexts()]);
  return screens;
});

export const appScreens = createScreenFile(async () => {
  const [{ screens }] = await Promise.all([import('./appScreens'), loadTexts()]);
  return screens;
});
