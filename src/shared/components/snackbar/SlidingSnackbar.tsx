/*
 * Draws one snackbar and slides it in and out. The owner steers it by `isVisible`: it rises once
 * mounted as visible, and sinks when that turns false. It has to stay mounted until `onLeft`
 * reports the end of that slide, or it would vanish at once. The close icon removes nothing
 * itself, but asks the owner through `onHide`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { animatesNatively } from '#/platform/motion/animationDriver';
import { isMotionReduced } from '#/platform/motion/reducedMotion';
import { Close } from '#/quarl/icons/Close';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { isValidElement } from './isValidElement';
import type { SnackbarOptions } from './useSnackbar';

const SLIDE_DURATION = 450;
/**
 * Both sides together: a window 390 wide gives a snackbar of 358.
 */
const SIDE_MARGINS = 32;

const BACKGROUNDS = {
  positive: 'positive.900',
  negative: 'negative.900',
  warning: 'neutral.900',
  neutral: 'shade.900',
};

/** 1 while the snackbar rests in its place, 0 below the window. */
function useSlide(isVisible: boolean, onLeft: () => void) {
  // Begins at 0, so that the first slide comes from below. One value serves all renders, and a
  // slide that is turned round goes on from where it stands.
  const [progress] = useState(() => new Animated.Value(0));
  const handleEnd = useEffectEvent(({ finished }: { finished: boolean }) => {
    // A slide that is stopped, by a turn or by unmounting, ends with `finished` false and must not
    // count as having left. Nor does the end of sliding in.
    if (finished && !isVisible) onLeft();
  });

  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: isVisible ? 1 : 0,
      duration: SLIDE_DURATION,
      useNativeDriver: animatesNatively,
    });
    slide.start((result) => handleEnd(result));
    return () => slide.stop();
  }, [isVisible, progress]);

  return progress;
}

export type SlidingProps = {
  /** False while it slides out. */
  isVisible: boolean;
  /** Its close icon was pressed. */
  onHide: () => void;
  /** Once it has slid out of the window. */
  onLeft: () => void;
};

export function SlidingSnackbar({
  notice,
  isVisible,
  onHide,
  onLeft,
}: SlidingProps & { notice: SnackbarOptions }) {
  const { title, variant = 'positive', icon: Icon, action, onClose, maxLines } = notice;
  const progress = useSlide(isVisible, onLeft);
  const { width, height } = useWindowDimensions();
  const theme = useTheme();

  // The opacity stays 0 for the first half of the way. At a progress of 0.75 it is 0.5, and in a
  // window 800 high the snackbar is then 200 below its place. With reduced motion the offset is 0
  // throughout, so it only fades.
  const slideStyle = {
    width: width - SIDE_MARGINS,
    opacity: progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] }),
    transform: [
      {
        translateY: progress.interpolate({
          inputRange: [0, 1],
          outputRange: [isMotionReduced() ? 0 : height, 0],
        }),
      },
    ],
    backgroundColor: getColor(theme, BACKGROUNDS[variant] ?? BACKGROUNDS.positive),
    borderRadius: 2,
    // While it slides out, its buttons can't be pressed.
    pointerEvents: isVisible ? 'auto' : 'none',
  } as const;

  // The icon is there only for a notice with an `onClose`, which runs after the owner was asked to
  // hide it. The action button calls nothing but its own `onClick`, so the message stays up.
  const handleClose = () => {
    onHide();
    onClose?.();
  };

  return (
    <Animated.View style={slideStyle}>
      <View flexDirection="row" alignItems="center" gap={1} padding={[1.5, 2]}>
        {isValidElement(Icon) && (
          <Icon size="medium" fill="light.900" testID={testId('snackbar-icon')} />
        )}
        <View flex={1}>
          <Text size="medium" color="light.900" maxLines={maxLines}>
            {title}
          </Text>
        </View>
        {action?.label ? (
          <Button
            variant="secondary"
            variantColor="light"
            size="xsmall"
            onClick={action.onClick}
            testID={testId('ds-snackbar-action-button')}
          >
            {action.label}
          </Button>
        ) : null}
        {onClose && (
          <Button
            variant="tertiary"
            variantColor="light"
            size="xsmall"
            icon={Close}
            accessibilityLabel="Close"
            onClick={handleClose}
            testID={testId('ds-snackbar-close-button')}
          />
        )}
      </View>
    </Animated.View>
  );
}
