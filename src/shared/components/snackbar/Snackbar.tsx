import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNoticeFloorHeight } from '#/quarl/NoticeFloor';
import { View } from '#/quarl/old/View';
import { SlidingSnackbar } from './SlidingSnackbar';
import { type SnackbarOptions, useSnackbar } from './useSnackbar';

const MARGIN = 16;

/** The place of the snackbar, which screen readers watch from the start. */
export function Snackbar(options: SnackbarOptions) {
  const { isVisible } = useSnackbar();
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const wantedBottom = Math.max(useNoticeFloorHeight(), bottom) + MARGIN;
  const [ownHeight, setOwnHeight] = useState(0);
  const [isOnScreen, setIsOnScreen] = useState(false);
  if (isVisible && !isOnScreen) setIsOnScreen(true);

  return (
    <View
      position="absolute"
      left={`${MARGIN}px`}
      // Above the highest sheets there is no room, and it lies over their captions.
      bottom={`${Math.min(wantedBottom, height - top - MARGIN - ownHeight)}px`}
      onLayout={({ nativeEvent }) => setOwnHeight(nativeEvent.layout.height)}
      aria-live="polite"
    >
      {isOnScreen && <SlidingSnackbar {...options} onLeft={() => setIsOnScreen(false)} />}
    </View>
  );
}
