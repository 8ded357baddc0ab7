/** How far from its place, in pages, a page may be once it counts as shown. */
const REACH = 0.1;

/** `position` is how many pages have been scrolled past. There is none while pages change. */
export function findSettledPage(position: number) {
  const nearest = Math.round(position);
  return Math.abs(nearest - position) <= REACH ? nearest : undefined;
}
