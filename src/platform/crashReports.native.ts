/*
 * Passes crash attributes and log lines to Firebase Crashlytics, with signatures taken from the
 * browser variant so that callers can use either.
 */
import { getCrashlytics, log, setAttributes } from '@react-native-firebase/crashlytics';
import type * as browser from './crashReports';

export const setCrashAttributes: typeof browser.setCrashAttributes = async (attributes) => {
  await setAttributes(getCrashlytics(), attributes);
};

export const logForCrashReports: typeof browser.logForCrashReports = (message) =>
  log(getCrashlytics(), message);
