/*
 * Sends events, screen views and the user's id to Firebase Analytics, under signatures taken from
 * the browser variant.
 */
import {
  getAnalytics,
  logEvent,
  logScreenView as logFirebaseScreenView,
  setUserId,
} from '@react-native-firebase/analytics';
import type * as browser from './firebaseAnalytics';

export const logConversionEvent: typeof browser.logConversionEvent = async (name, params) =>
  logEvent(getAnalytics(), name, params);

/**
 * One name fills both fields, since callers give no class.
 */
export const logScreenView: typeof browser.logScreenView = (name) =>
  logFirebaseScreenView(getAnalytics(), { screen_name: name, screen_class: name });

export const setAnalyticsUser: typeof browser.setAnalyticsUser = (userId) =>
  setUserId(getAnalytics(), userId);
