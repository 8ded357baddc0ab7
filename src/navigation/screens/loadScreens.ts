/**
 * The three files in which screens reach the device. What two of them share is
 * loaded at the start, so a fourth one costs the start more than it saves.
 */
export async function loadFirstScreens() {
  return (await import('./firstScreens')).firstScreens;
}

/** Signing up, signing in beyond the first screen, and coming back from the lock. */
export async function loadAccessScreens() {
  const [{ accessScreens }] = await Promise.all([import('./accessScreens'), loadTexts()]);
  return accessScreens;
}

export async function loadAppScreens() {
  const [{ appScreens }] = await Promise.all([import('./appScreens'), loadTexts()]);
  return appScreens;
}

function loadTexts() {
  return import('#/i18n/laterTexts');
}
