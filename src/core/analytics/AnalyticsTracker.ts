import { Appearance } from 'react-native';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import AuthStorage from '#/core/store/AuthStorage';
import { getDeviceId } from '#/platform/device/device';
import { os } from '#/platform/os';
import { logForCrashReports, setCrashAttributes } from '#/platform/reports/crashReports';
import { addBreadcrumb, type ReportLevel, setUserContext } from '#/platform/reports/errorReports';
import { logConversionEvent, setAnalyticsUser } from '#/platform/reports/firebaseAnalytics';
import { AnalyticsSdk } from './AnalyticsSdk';
import { getAppsFlyerUserId } from './getAppsFlyerUserId';
import type { AppBottomSheetNames, AppScreenNames } from './screenNames';

type ValueOf<Table> = Table[keyof Table];
type Properties = Record<string, unknown>;

export type AnalyticsEvent = {
  objectName: string;
  actionName: string;
  /** "ONBOARDING" is the page of the guided onboarding that shows the merchant's link. */
  screen: ValueOf<typeof AppScreenNames> | ValueOf<typeof AppBottomSheetNames> | 'ONBOARDING';
  properties?: Properties;
};

type UserData = { id: string; properties: Properties };

export const FirebaseConversionEvents = {
  MERCHANT_SIGNUP: 'merchant_signup',
  SAVE_AND_NEXT: 'save_and_next',
  L1_SUBMISSION: 'l1_submission',
  L2_SUBMISSION: 'l2_submission',
} as const;

/** Names the session in all three services that support people look into. */
export async function getMobileDebugId() {
  const userId = await AuthStorage.getItem('USER_ID');
  const deviceId = await getDeviceId();
  return userId ? `${userId}:${deviceId}` : deviceId;
}

/** Adds who works on what, and on which device; the event's own properties win. */
export async function injectAnalyticsMetaData<Event extends { properties?: Properties }>(
  event: Event,
) {
  const merchantId = (await AuthStorage.getItem('MERCHANT_ID')) ?? '';
  const userId = (await AuthStorage.getItem('USER_ID')) ?? '';
  const userRole = await AuthStorage.getItem('USER_ROLE');
  const appsFlyerId = await getAppsFlyerUserId();
  const metadata = {
    merchantId,
    userId,
    source: os === 'ios' ? 'iOS' : 'Android',
    userRole,
    mode: 'Live',
    appsFlyerId,
    mobileDebugId: await getMobileDebugId(),
    userColorScheme: Appearance.getColorScheme(),
  };
  return {
    ...event,
    properties: { ...metadata, ...event.properties },
    integrations: { AppsFlyer: { appsFlyerId } },
  };
}

/** Sends an event, or drops it if it can't be completed: nothing in the app depends on events. */
async function track(event: AnalyticsEvent) {
  try {
    AnalyticsSdk.track(await injectAnalyticsMetaData(event));
  } catch {
    // The store has reported why it could not be read.
  }
}

async function identify(userData: UserData) {
  const trackOutcome = (actionName: string) =>
    track({ objectName: 'Analytics Identify', actionName, screen: 'Auth' });
  try {
    AnalyticsSdk.identify(await injectAnalyticsMetaData(userData));
    await trackOutcome('Success');
  } catch (error) {
    captureError(error, {
      rank: ErrorRank.P0,
      tags: { module: 'analytics.identify' },
      extra: { userData },
    });
    await trackOutcome('Failed');
  }
  await AnalyticsSdk.segmentClient.flush();
}

type AnalyticsUser = { userId: string; merchantId: string; loginSource: string; userRole: string };

/** Tells the crash reports, the error reports and the conversion events whose session this is. */
export async function setAnalyticsUserContext(user: AnalyticsUser) {
  const { userId, merchantId, loginSource, userRole } = user;
  const mobileDebugId = `${userId}:${await getDeviceId()}`;
  await setCrashAttributes({ userId, merchantId, mobileDebugId, userRole });
  setUserContext({ userId, tags: { merchantId, loginSource, mobileDebugId, userRole } });
  await setAnalyticsUser(userId);
}

/** Later events belong to nobody until someone is identified again. */
export async function resetAnalyticsIdentity() {
  AnalyticsSdk.segmentClient.reset();
  await setAnalyticsUser(null);
}

/** Leaves a milestone where crashes and errors are looked into. */
export function addAnalyticsTraces(category: string, message: string, level: ReportLevel) {
  logForCrashReports(message);
  addBreadcrumb({ category, message, level });
}

export type ConversionEvent = {
  event: ValueOf<typeof FirebaseConversionEvents>;
  businessType?: string;
  businessCategory?: string;
  businessSubcategory?: string;
  activationStatus?: string;
};

export function trackFirebaseConversionEvent(conversion: ConversionEvent) {
  return logConversionEvent(conversion.event, {
    business_type: conversion.businessType,
    business_category: conversion.businessCategory,
    business_subcategory: conversion.businessSubcategory,
    activation_status: conversion.activationStatus,
  });
}

const AnalyticsTracker = { init: AnalyticsSdk.init, track, identify };

export default AnalyticsTracker;
