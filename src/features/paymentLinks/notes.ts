import { readNote } from '#/core/formats/text';

/** One of a link's notes, as the merchant edits it. */
export interface PaymentLinkNote {
  id: string;
  title: string;
  description: string;
}

export function notesJsonToArray(notes: Record<string, unknown>): PaymentLinkNote[] {
  const now = Date.now();
  return Object.entries(notes).map(([title, description], position) => ({
    id: `${now}_${position}`,
    title,
    description: readNote(description) ?? '',
  }));
}
