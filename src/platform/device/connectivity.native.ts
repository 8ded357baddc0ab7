import NetInfo, { NetInfoStateType } from '@react-native-community/netinfo';
import { os } from '../os';
import type { Connectivity } from './connectivity';

// No outside host is asked whether the internet answers.
NetInfo.configure({ reachabilityShouldRun: () => false });

export function onConnectivityChange(listener: (connectivity: Connectivity) => void) {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    // Android knows it without asking. For an iPhone the module would say no each time.
    listener({ isConnected, isInternetReachable: os === 'ios' ? null : isInternetReachable }),
  );
}

let isConnected: boolean | null = null;
NetInfo.addEventListener((state) => {
  isConnected = state.isConnected;
});

export const isOffline = () => isConnected === false;

export async function getNetwork() {
  const { type, details } = await NetInfo.fetch();
  return {
    carrier: (type === NetInfoStateType.cellular && details.carrier) || '',
    ipAddress: (type === NetInfoStateType.wifi && details.ipAddress) || '',
  };
}
