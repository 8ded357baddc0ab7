import { addEventListener, configure } from '@react-native-community/netinfo';
import type { Connectivity } from './connectivity';

// The phone's own knowledge is enough: no outside host is asked.
configure({ reachabilityShouldRun: () => false });

export function onConnectivityChange(listener: (connectivity: Connectivity) => void) {
  return addEventListener(listener);
}
