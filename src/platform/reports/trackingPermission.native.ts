/*
 * Reads or asks for Apple's tracking permission and translates the answer; other systems give
 * "unavailable" without a call.
 */
import {
  getTrackingPermissionsAsync,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { os } from '../os';
import type * as browser from './trackingPermission';

/**
 * The Record type makes the compiler demand a word for each status that Expo knows.
 */
const STATUSES: Record<PermissionStatus, browser.TrackingStatus> = {
  [PermissionStatus.UNDETERMINED]: 'not-determined',
  [PermissionStatus.GRANTED]: 'granted',
  [PermissionStatus.DENIED]: 'denied',
};

export const getTrackingStatus: typeof browser.getTrackingStatus = async () =>
  os === 'ios' ? STATUSES[(await getTrackingPermissionsAsync()).status] : 'unavailable';

/**
 * iOS shows its question only while the status is undetermined.
 */
export const requestTracking: typeof browser.requestTracking = async () =>
  os === 'ios' ? STATUSES[(await requestTrackingPermissionsAsync()).status] : 'unavailable';
