import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { os } from './os';

export async function getTrackingStatus() {
  return os === 'ios' ? (await getTrackingPermissionsAsync()).status : 'unavailable';
}

export async function requestTracking() {
  return os === 'ios' ? (await requestTrackingPermissionsAsync()).status : 'unavailable';
}
