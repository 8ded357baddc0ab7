/** The code that a text holds: people paste it with blanks in it, or with the message around it. */
export function readCode(text: string) {
  const code = text.match(/\d[\d\s-]{2,}\d/)?.[0] ?? text;
  return code.replace(/[\s-]/g, '');
}
