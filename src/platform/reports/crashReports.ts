import { collect } from './firebaseCollector';

/** They go with every later report of a crash. */
export function setCrashAttributes(attributes: Record<string, string>) {
  return collect('crashAttributes', { attributes });
}

export function logForCrashReports(message: string) {
  collect('crashLog', { message });
}
