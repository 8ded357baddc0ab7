import { askStandIn } from './standIns';

/** Opens the system's share sheet. Rejects when the person leaves it without sharing. */
export async function shareText(message: string) {
  if (navigator.share) return navigator.share({ text: message });
  if (!(await askStandIn('share', false))) throw new Error('Nothing was shared');
}
