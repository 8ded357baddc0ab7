interface Point {
  pageX: number;
  pageY: number;
}

const LEAST_DISTANCE = 10;
const FLICK_SPEED = 0.3;

/** Tells a swipe from a tap and from scrolling the page's list. */
export function isSideways(from: Point, to: Point) {
  const distance = Math.abs(to.pageX - from.pageX);
  return distance > LEAST_DISTANCE && distance > 2 * Math.abs(to.pageY - from.pageY);
}

/** How many pages a finished swipe moves on: 1, -1 or none. Distances in px, time in ms. */
export function getPageStep(distance: number, duration: number, pageWidth: number) {
  const isFar = Math.abs(distance) > pageWidth / 2;
  const isFlick = Math.abs(distance) / duration > FLICK_SPEED;
  if (!isFar && !isFlick) return 0;
  return distance < 0 ? 1 : -1;
}
