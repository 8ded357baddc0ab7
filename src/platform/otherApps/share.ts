import { showSharePanel } from './sharePanel';

/** Opens the system's share sheet. Rejects when the person leaves it without sharing. */
export async function shareText(message: string) {
  try {
    if (navigator.share) return await navigator.share({ text: message });
  } catch (failure) {
    // A press opens the browser's sheet for a few seconds only; the answer may have taken longer.
    if ((failure as Error).name !== 'NotAllowedError') throw failure;
  }
  if (!(await showSharePanel(message))) throw new Error('Nothing was shared');
}
