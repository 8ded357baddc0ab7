/** For a button that stays chosen, such as a day of a calendar: a browser calls that pressed. */
export function chosenState(isChosen?: boolean): object {
  return { 'aria-pressed': isChosen };
}
