/** Puts the values, in their order, in the places that a catalogue text marks with "__VAR__". */
export function constructTranslatedSentence(text: string, values: readonly (string | number)[]) {
  const remaining = [...values];
  return text.replaceAll('__VAR__', (marker) => String(remaining.shift() ?? marker));
}

/** "Owner" for "OWNER" */
export function capitalize(text: string) {
  return text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
}

/** A note's text, in whatever form the server keeps it; nothing if it isn't one. */
export function readNote(note: unknown) {
  return typeof note === 'object' ? undefined : String(note);
}

/** A request's error message as a person should read it. */
export function formatApolloError(message: string) {
  const text = message.replace('GraphQL error: ', '').replace('Network error: ', '');
  return text === '' || text === 'undefined' ? 'Something went wrong' : text;
}

const UNQUOTED_LOCAL_PART = /[^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*/;
const QUOTED_LOCAL_PART = /".+"/;
const ADDRESS_LITERAL = /\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\]/;
const DOMAIN = /([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}/;

const EMAIL = new RegExp(
  `^(${UNQUOTED_LOCAL_PART.source}|${QUOTED_LOCAL_PART.source})@(${ADDRESS_LITERAL.source}|${DOMAIN.source})$`,
);

export function isValidEmail(text: string) {
  return EMAIL.test(text);
}
