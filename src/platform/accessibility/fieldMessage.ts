export type FieldTexts = { errorText?: string; successText?: string; helpText?: string };

/** Has screen readers read the message below a field, shown by the element of this id, with the field's name. */
export function tieFieldMessage(id: string, message: FieldTexts): object {
  const { errorText, successText, helpText } = message;
  const hasText = Boolean(errorText || successText || helpText);
  return { 'aria-describedby': hasText ? id : undefined, 'aria-invalid': Boolean(errorText) };
}
