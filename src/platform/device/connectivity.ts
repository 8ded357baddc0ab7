/** Null where the device doesn't know yet. */
export interface Connectivity {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

/** Tells the present state at once, then every change. */
export function onConnectivityChange(listener: (connectivity: Connectivity) => void) {
  const report = () => listener({ isConnected: navigator.onLine, isInternetReachable: null });
  report();
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}

/** Whether the device knows that nothing can be sent. */
export const isOffline = () => navigator.onLine === false;

/** What the device knows of its network; empty texts for the rest. */
export async function getNetwork() {
  return { carrier: '', ipAddress: '' };
}
