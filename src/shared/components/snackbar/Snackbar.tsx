import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNoticeFloorHeight } from '#/quarl/NoticeFloor';
import { View } from '#/quarl/old/View';
import { type SlidingProps, SlidingSnackbar } from './SlidingSnackbar';
import type { SnackbarOptions } from './useSnackbar';

const MARGIN = 16;

/** The place of the snackbar, which screen readers watch from the start. */
export function Snackbar({ notice, ...sliding }: SlidingProps & { notice?: SnackbarOptions }) {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const wantedBottom = Math.max(useNoticeFloorHeight(), bottom) + MARGIN;
  const [ownHeight, setOwnHeight] = useState(0);

  return (
    <View
      position="absolute"
      left={`${MARGIN}px`}
      // Above the highest sheets there is no room, and it lies over their captions.
      bottom={`${Math.min(wantedBottom, height - top - MARGIN - ownHeight)}px`}
      onLayout={({ nativeEvent }) => setOwnHeight(nativeEvent.layout.height)}
      aria-live="polite"
    >
      {notice && <SlidingSnackbar notice={notice} {...sliding} />}
    </View>
  );
}
