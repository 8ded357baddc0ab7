/** A name, a dot and a word that begins with a letter; then a port, a path … may follow. */
const ADDRESS = /^(https?:\/\/)?[a-z0-9]+\.([a-z0-9]+\.)?[a-z][-a-z0-9@:%_\\+.~#?&/=]*$/;
const SCHEME = /^https?:\/\//i;

/** The address to put on record, or an empty text when it is none. */
export function getFormattedUrl(text: string) {
  const address = text.trim();
  if (!ADDRESS.test(address.toLowerCase())) return '';
  return SCHEME.test(address) ? address : `http://${address}`;
}
