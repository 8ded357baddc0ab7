import { BANK_IFSC_LENGTH } from '#/core/urls/urls';

/** Takes no more than an IFSC has, and not the blanks around a pasted one in place of its end. */
export function editIfsc(_current: string, typed: string) {
  return typed.trim().slice(0, BANK_IFSC_LENGTH);
}
