/*
 * Passes attributes and log lines to Crashlytics, which attaches them to later crash reports, and
 * does nothing where hasFirebase is false.
 */
import { getCrashlytics, log, setAttributes } from '@react-native-firebase/crashlytics';
import type * as browser from './crashReports';
import { hasFirebase } from './firebase';

export const setCrashAttributes: typeof browser.setCrashAttributes = async (attributes) => {
  if (hasFirebase) await setAttributes(getCrashlytics(), attributes);
};

export const logForCrashReports: typeof browser.logForCrashReports = (message) => {
  if (hasFirebase) log(getCrashlytics(), message);
};
