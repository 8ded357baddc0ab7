/** While the screens of a phone move, they take no taps. */
export function dropSecondTap() {}
