/**
 * Has the screen readers of phones announce a chosen control as selected.
 */
export function chosenState(isChosen?: boolean): object {
  return { 'aria-selected': isChosen };
}
