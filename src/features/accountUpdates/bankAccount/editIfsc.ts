import { BANK_IFSC_LENGTH } from '#/features/activation/fields/bankRules';
import { removeSeparators } from '#/shared/forms/removeSeparators';

/** Takes no more than an IFSC has, and not what stands in a pasted one in place of its end. */
export function editIfsc(current: string, typed: string) {
  return removeSeparators(current, typed).slice(0, BANK_IFSC_LENGTH);
}
