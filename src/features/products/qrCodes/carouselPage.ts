/** How far from its place, in pages, a page may be and still count as the one on show. */
const REACH = 0.4;

/** `position` is how many pages have been scrolled past. Between two of them nothing changes. */
export function findCurrentPage(position: number, currentPage: number) {
  const nearest = Math.round(position);
  return Math.abs(nearest - position) <= REACH ? nearest : currentPage;
}
