/** A page counts as shown up to this distance from its place, as a share of its width. */
const REACH = 0.1;

/** The page on show, or nothing while the user is between two pages. `position` counts in pages. */
export function findSettledPage(position: number) {
  const nearest = Math.round(position);
  return Math.abs(nearest - position) <= REACH ? nearest : undefined;
}
