import { showSharePanel } from './sharePanel';

/** Opens the system's share sheet. Rejects when the person leaves it without sharing. */
export async function shareText(message: string) {
  try {
    if (navigator.share) return await navigator.share({ text: message });
  } catch (failure) {
    // Browsers open the share sheet only within a few seconds of a press, which may have passed.
    if ((failure as Error).name !== 'NotAllowedError') throw failure;
  }
  if (!(await showSharePanel(message))) throw new Error('Nothing was shared');
}
