const ENTITIES: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
  '&#x27;': "'",
};

/** Servers keep addresses in small letters, and may write signs as entities. */
const fold = (text?: string | null) =>
  (text ?? '')
    .replace(/&#?\w+;/g, (entity) => ENTITIES[entity] ?? entity)
    .trim()
    .toLowerCase();

/** Whether a record has what was typed. What was left empty, the server may have filled in. */
export const isKeptText = (kept?: string | null, typed?: string | null) =>
  !fold(typed) || fold(kept) === fold(typed);
