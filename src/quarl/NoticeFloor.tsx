import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createLiveValue, useLiveValue } from '#/platform/liveValue';

type Floor = { height: number };

const floors = createLiveValue<readonly Floor[]>([]);

/** How far above the foot of the window notices begin. */
export function useNoticeFloorHeight() {
  return Math.max(0, ...useLiveValue(floors).map(({ height }) => height));
}

/** Keeps notices so many px above the foot of the window. */
export function useNoticeFloor(height: number) {
  useEffect(() => {
    const floor = { height };
    floors.change([...floors.read(), floor]);
    return () => floors.change(floors.read().filter((other) => other !== floor));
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
