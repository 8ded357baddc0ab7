import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

type Floor = { height: number };

const floors = new Set<Floor>();
const listeners = new Set<() => void>();

function tellListeners() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const getHeight = () => Math.max(0, ...[...floors].map(({ height }) => height));

/** How far above the foot of the window notices begin. */
export function useNoticeFloorHeight() {
  return useSyncExternalStore(subscribe, getHeight);
}

/** Keeps notices so many px above the foot of the window. */
export function useNoticeFloor(height: number) {
  useEffect(() => {
    const floor = { height };
    floors.add(floor);
    tellListeners();
    return () => {
      floors.delete(floor);
      tellListeners();
    };
  }, [height]);
}

/** Put into a bar or sheet at the foot of the window, keeps notices above it. */
export function NoticeFloor() {
  const [height, setHeight] = useState(0);
  useNoticeFloor(height);

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.measure}
    />
  );
}

const styles = StyleSheet.create({
  measure: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
