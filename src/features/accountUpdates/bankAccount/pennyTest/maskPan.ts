import { maskValue } from '#/features/accountUpdates/bankAccount/maskValue';

const FIRST_HIDDEN = 3;
const NEXT_SHOWN = 7;

/** Hides the middle of a PAN. One that is too short to have a middle stays as it is. */
export function maskPan(pan: string | null | undefined) {
  if (!pan || pan.length < FIRST_HIDDEN) return pan ?? '';
  return maskValue(pan, FIRST_HIDDEN, NEXT_SHOWN);
}
