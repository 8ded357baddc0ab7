/** The browser animates from script; asking it for the native driver only brings a warning. */
export const animatesNatively: boolean = false;
