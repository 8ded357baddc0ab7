/**
 * Fixed to true wherever the bundler picks the native variant.
 */
export const animatesNatively = true;
