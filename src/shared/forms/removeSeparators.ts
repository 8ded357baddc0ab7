/** Blanks, brackets, hyphens of any length, and marks that nobody sees but that are copied along. */
const SEPARATORS = /[\s()\-\u00ad\u2010-\u2015\u2212\u200b-\u200f\u202a-\u202e\u2060-\u2069]/g;

/** A field's `edit` for numbers and codes, which are often pasted in groups. */
export const removeSeparators = (_current: string, typed: string) => typed.replace(SEPARATORS, '');
