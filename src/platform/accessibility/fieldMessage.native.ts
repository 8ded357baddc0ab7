/*
 * Gives a field one message as its hint: the error, else the success text, else the help.
 */
import type { FieldTexts } from './fieldMessage';

export function tieFieldMessage(_id: string, message: FieldTexts): object {
  return { accessibilityHint: message.errorText || message.successText || message.helpText };
}
