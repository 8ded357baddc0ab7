import { setStringAsync } from 'expo-clipboard';

/** Rejects when the browser or phone refuses. */
export async function copyText(text: string) {
  await setStringAsync(text);
}
