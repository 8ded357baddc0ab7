/*
 * Wraps localStorage so that callers never see it throw. What it refuses is kept in memory, and
 * reads look there first.
 */
import { sendErrorReport } from '../reports/errorReports';

/** Keeps values that a full or blocked storage refuses, until the page is closed. */
const unsaved = new Map<string, string | null>();

/**
 * One report per page is enough, as later writes tend to fail for the same reason.
 */
let isReported = false;

function keepUnsaved(name: string, text: string | null, error: unknown) {
  unsaved.set(name, text);
  if (isReported) return;
  isReported = true;
  sendErrorReport(error, { level: 'warning', tags: { module: 'browserStorage' }, extra: { name } });
}

export const browserStorage = {
  getItem(name: string) {
    const text = unsaved.get(name);
    // Null marks a removed value and must be returned, or the old stored text would reappear.
    if (text !== undefined) return text;
    try {
      return localStorage.getItem(name);
    } catch {
      return null;
    }
  },
  setItem(name: string, text: string) {
    try {
      localStorage.setItem(name, text);
      // An older unsaved text would otherwise hide the one just stored.
      unsaved.delete(name);
    } catch (error) {
      keepUnsaved(name, text, error);
    }
  },
  removeItem(name: string) {
    try {
      localStorage.removeItem(name);
      unsaved.delete(name);
    } catch (error) {
      keepUnsaved(name, null, error);
    }
  },
};
