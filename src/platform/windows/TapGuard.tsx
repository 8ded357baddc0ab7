import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { useWindowStack } from './windowStack';

/** In ms: as long as the two taps of one press may lie apart. */
const PAUSE = 300;

/** Blocks the second tap of a double tap, which would hit what a window has opened or uncovered. */
export function TapGuard() {
  const windows = useWindowStack();
  const [guardedWindows, setGuardedWindows] = useState(windows);

  useEffect(() => {
    const timer = setTimeout(() => setGuardedWindows(windows), PAUSE);
    return () => clearTimeout(timer);
  }, [windows]);

  if (windows === guardedWindows) return null;
  return (
    <FullWindowOverlay key={windows.join()} unstable_accessibilityContainerViewIsModal={false}>
      <View collapsable={false} style={StyleSheet.absoluteFill} />
    </FullWindowOverlay>
  );
}
