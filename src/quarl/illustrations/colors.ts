/** Pictures are flat: shapes in these colours and white, without outlines. */
export const INK = '#264068';
export const AZURE = '#2B8CFF';
export const PALE = '#BCD9FF';
export const MIST = '#D6E8FF';
export const TINT = '#E9F3FF';
export const ACTION = '#0E68DE';
export const GOOD = '#0A7A4E';
export const BAD = '#CC2E38';
