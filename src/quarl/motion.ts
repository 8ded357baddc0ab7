import { Animated, Easing } from 'react-native';
import { animatesNatively } from '#/platform/motion/animationDriver';
import { isMotionReduced } from '#/platform/motion/reducedMotion';

/** How long things take, in ms. */
export const DURATIONS = {
  press: 100,
  /** Content takes the place of its skeleton. */
  appear: 150,
  /** An accordion opens or closes, a switch changes over. */
  fold: 200,
  sheetIn: 280,
  sheetOut: 200,
  page: 300,
};
const REDUCED_FADE = 100;

const arriving = Easing.bezier(0.2, 0, 0, 1);
const leaving = Easing.bezier(0.4, 0, 1, 1);

type Way = { to: number; duration: number; delay?: number; isLeaving?: boolean };

const change = (value: Animated.Value, { to, isLeaving, ...timing }: Way) =>
  Animated.timing(value, {
    ...timing,
    toValue: to,
    easing: isLeaving ? leaving : arriving,
    useNativeDriver: animatesNatively,
  });

/** Animates a value, or sets it at once if the user prefers reduced motion. */
export function travel(value: Animated.Value, way: Way) {
  return change(value, isMotionReduced() ? { ...way, duration: 0 } : way);
}

/** Changes an opacity. */
export function fade(value: Animated.Value, way: Way) {
  return change(value, { ...way, duration: getFadeDuration(way.duration) });
}

export function getFadeDuration(duration: number) {
  return isMotionReduced() ? Math.min(duration, REDUCED_FADE) : duration;
}
