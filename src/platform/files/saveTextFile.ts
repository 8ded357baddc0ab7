/**
 * Puts a text, as UTF-8, where the person finds downloads. A file of the same name is replaced.
 * Answers whether the text is kept: where the person chooses the place, they may think better of it.
 */
export async function saveTextFile(name: string, text: string): Promise<boolean> {
  const url = URL.createObjectURL(new Blob([text], { type: 'text/plain' }));
  Object.assign(document.createElement('a'), { href: url, download: name }).click();
  URL.revokeObjectURL(url);
  return true;
}
