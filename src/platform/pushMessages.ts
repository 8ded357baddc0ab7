import { askStandIn } from './standIns';

export type PushMessage = { data?: Record<string, unknown> };

/** Calls with what each message carries that arrives while the app is in front. */
export function onForegroundPush(_listener: (data: PushMessage['data']) => void) {
  return () => {};
}

/** The notification whose tap opened the app. */
export function getOpeningPush() {
  return askStandIn<PushMessage | null>('openingPush', null);
}
