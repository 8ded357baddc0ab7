import { askStandIn } from '../standIns';

/** An entry behind the app's icon; the icon is one that the native app carries. */
export type QuickAction = { id: string; title: string; icon: string };

export function supportsQuickActions() {
  return true;
}

/** A browser's icon has nothing behind it. */
export function setQuickActions(_actions: QuickAction[]) {}

/** Which quick action started the app. */
export function getLaunchAction() {
  return askStandIn<string | null>('quickAction', null);
}

export function onQuickAction(_listener: (id: string) => void) {
  return () => {};
}
