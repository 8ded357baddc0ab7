import { drawRandomBits } from '#/platform/device/secureRandom';

const FIRST = 1000;
const COUNT = 9000;
/**
 * Draws above this limit are repeated, since they would make the lower passwords slightly more
 * likely.
 */
const LAST_FAIR_DRAW = Math.floor(2 ** 32 / COUNT) * COUNT - 1;

/** Four digits that lock the file with the merchant's Aadhaar details. Each file gets its own. */
export function drawFilePassword(): string {
  const bits = drawRandomBits();
  return bits > LAST_FAIR_DRAW ? drawFilePassword() : String(FIRST + (bits % COUNT));
}
