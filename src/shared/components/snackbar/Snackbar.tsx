import { useState } from 'react';
import { TopLayer } from '#/platform/TopLayer';
import { View } from '#/quarl/old/View';
import { SlidingSnackbar } from './SlidingSnackbar';
import { type SnackbarOptions, useSnackbar } from './useSnackbar';

/** The place of the snackbar, which screen readers watch from the start. */
export function Snackbar(options: SnackbarOptions) {
  const { isVisible } = useSnackbar();
  const [isOnScreen, setIsOnScreen] = useState(false);
  if (isVisible && !isOnScreen) setIsOnScreen(true);

  return (
    <TopLayer>
      <View position="absolute" {...(options.position ?? { bottom: 0 })} aria-live="polite">
        {isOnScreen && <SlidingSnackbar {...options} onLeft={() => setIsOnScreen(false)} />}
      </View>
    </TopLayer>
  );
}
