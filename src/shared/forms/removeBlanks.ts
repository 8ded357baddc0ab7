/** A field's `edit` for numbers, which are often pasted in groups. */
export const removeBlanks = (_current: string, typed: string) => typed.replaceAll(/\s/g, '');
