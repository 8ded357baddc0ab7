/*
 * Sends events, screen views and the user's id to Firebase Analytics, or nothing where hasFirebase
 * is false.
 */
import {
  getAnalytics,
  logEvent,
  logScreenView as logFirebaseScreenView,
  setUserId,
} from '@react-native-firebase/analytics';
import { hasFirebase } from './firebase';
import type * as browser from './firebaseAnalytics';

export const logConversionEvent: typeof browser.logConversionEvent = async (name, params) => {
  if (hasFirebase) logEvent(getAnalytics(), name, params);
};

export const logScreenView: typeof browser.logScreenView = async (name) => {
  if (!hasFirebase) return;
  // Without a class of its own, the screen's name fills both fields.
  await logFirebaseScreenView(getAnalytics(), { screen_name: name, screen_class: name });
};

/**
 * Null takes the id off later events.
 */
export const setAnalyticsUser: typeof browser.setAnalyticsUser = async (userId) => {
  if (hasFirebase) await setUserId(getAnalytics(), userId);
};
