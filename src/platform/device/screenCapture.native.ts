/*
 * Forbids screen capture until the returned function lifts the ban; failures of either call are
 * ignored.
 */
import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

export function blockScreenCapture() {
  preventScreenCaptureAsync().catch(() => {});
  return () => {
    allowScreenCaptureAsync().catch(() => {});
  };
}
