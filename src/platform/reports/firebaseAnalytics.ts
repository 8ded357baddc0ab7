import { whenIdle } from '../whenIdle';
import { collect } from './firebaseCollector';

export function logConversionEvent(name: string, params: Record<string, string | undefined>) {
  return collect('event', { name, params });
}

/** Counting a screen may wait until it is drawn. */
export async function logScreenView(name: string) {
  await new Promise<void>(whenIdle);
  return collect('screenView', { name });
}

/** Null for nobody. */
export function setAnalyticsUser(userId: string | null) {
  return collect('user', { userId });
}
