/** Phones leave the swipes within a screen to the app. */
export const keepSidewaysSwipes = {};
