/*
 * Runs one refund per row through `getRefundSpeed` and compares the label and whether there is a
 * note; of these rows only an OPTIMUM request processed as NORMAL has one.
 */
import { expect, test } from 'vitest';
import { getRefundSpeed } from './refundSpeed';

const normal = 'detailsView.refundSpeedNormal';

test.each<[Parameters<typeof getRefundSpeed>[0], string, boolean]>([
  [{ requested: 'OPTIMUM', processed: 'INSTANT' }, 'detailsView.refundSpeedInstant', false],
  [{ requested: 'OPTIMUM', processed: 'NORMAL' }, normal, true],
  [{ requested: 'OPTIMUM', processed: null }, normal, false],
  [{ requested: 'NORMAL', processed: 'NORMAL' }, normal, false],
  [null, normal, false],
])('%j reads %s, with a note: %s', (speed, label, hasNote) => {
  const shown = getRefundSpeed(speed);
  expect([shown.label, Boolean(shown.note)]).toEqual([label, hasNote]);
});
