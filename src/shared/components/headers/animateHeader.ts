import type { Animated } from 'react-native';
import { DURATIONS, fade } from '#/quarl/motion';

type HeaderFade = { opacityAnimation: Animated.Value; keyboardVisible: boolean };

/** Clears the top of the page while the keyboard takes the bottom. */
export function animateHeader({ opacityAnimation, keyboardVisible }: HeaderFade) {
  fade(opacityAnimation, {
    to: keyboardVisible ? 0 : 1,
    duration: DURATIONS.fold,
    isLeaving: keyboardVisible,
  }).start();
}
