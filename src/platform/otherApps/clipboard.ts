/** Rejects when the browser or phone refuses. */
export async function copyText(text: string) {
  await navigator.clipboard.writeText(text);
}
