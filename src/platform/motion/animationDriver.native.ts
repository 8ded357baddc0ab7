/**
 * Phones can hand animations to the native driver.
 */
export const animatesNatively = true;
