import { Animated } from 'react-native';
import { animatesNatively } from '#/platform/animationDriver';

const FADE_DURATION = 200;

type HeaderFade = { opacityAnimation: Animated.Value; keyboardVisible: boolean };

/** Clears the top of the page while the keyboard takes the bottom. */
export function animateHeader({ opacityAnimation, keyboardVisible }: HeaderFade) {
  Animated.timing(opacityAnimation, {
    toValue: keyboardVisible ? 0 : 1,
    duration: FADE_DURATION,
    useNativeDriver: animatesNatively,
  }).start();
}
