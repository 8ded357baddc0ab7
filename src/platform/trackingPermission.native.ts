import {
  getTrackingPermissionsAsync,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

export async function getTrackingStatus() {
  return isAvailable() ? (await getTrackingPermissionsAsync()).status : 'unavailable';
}

export async function requestTracking() {
  return isAvailable() ? (await requestTrackingPermissionsAsync()).status : 'unavailable';
}
