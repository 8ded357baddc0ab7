/*
 * Labels each analytics call with its kind and hands it to the collector, which swallows failed
 * requests.
 */
import { collect } from './firebaseCollector';

export function logConversionEvent(name: string, params: Record<string, string | undefined>) {
  // Parameters left undefined vanish when the collector writes its JSON.
  return collect('event', { name, params });
}

export function logScreenView(name: string) {
  return collect('screenView', { name });
}

/** Null for nobody. */
export function setAnalyticsUser(userId: string | null) {
  return collect('user', { userId });
}
