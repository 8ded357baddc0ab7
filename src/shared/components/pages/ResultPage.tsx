/*
 * Shows a finished result on a dark page: a title with a close button, a picture, and below it the
 * result with its actions. At mount a single animated offset runs from RISE to 0, and both the
 * position and the opacity of the result follow it. The picture is a moving one unless the user
 * has asked for reduced motion.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isMotionReduced } from '#/platform/motion/reducedMotion';
import { VectorAnimation } from '#/platform/motion/VectorAnimation';
import { IconButton } from '#/quarl/IconButton';
import { Illustration } from '#/quarl/Illustration';
import { CloseIcon } from '#/quarl/icons/Close';
import { DURATIONS, travel } from '#/quarl/motion';
import { NightBackground } from '#/quarl/NightBackground';
import { Text } from '#/quarl/old/Text';
import { ScreenFloor } from '../snackbar/ScreenFloor';
import { StatusBar } from './StatusBar';
import successLeaf from './successLeaf.json';

/**
 * Added to the safe area's inset rather than compared with it: an inset of 34 leaves 58 below the
 * actions, and none leaves 24.
 */
const LEAST_BOTTOM_ROOM = 24;
/**
 * How far below its place the result starts. It is also the upper end of the range for the
 * opacity, so the two can't drift apart.
 */
const RISE = 50;

interface ResultPageProps {
  title: string;
  onClose: () => void;
  closeTestID?: string;
  /** What can be done with the result: buttons for a dark ground. */
  actions: ReactNode;
  /** What was made. */
  children: ReactNode;
}

/** Tells that something has worked, and leads on from there. */
export function ResultPage({ title, onClose, closeTestID, actions, children }: ResultPageProps) {
  const { top, bottom } = useSafeAreaInsets();
  // Made in the state's initializer so that one value lasts for the life of the page; a new one at
  // each render would throw the result back to its start.
  const [offset] = useState(() => new Animated.Value(RISE));

  // As offset stays the same object, this runs at mount and not again when the title or the
  // children change. The cleanup stops a movement that is still under way when the page goes.
  useEffect(() => {
    const rise = travel(offset, { to: 0, duration: DURATIONS.page });
    rise.start();
    return () => rise.stop();
  }, [offset]);

  // Runs against the offset: 50 gives 0, 25 gives 0.5 and 0 gives 1, so the result is fully
  // visible just as it arrives.
  const opacity = offset.interpolate({ inputRange: [0, RISE], outputRange: [1, 0] });

  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <NightBackground leafWidth={480} />
      <View style={[styles.header, { paddingTop: top }]}>
        <Text
          size="large"
          weight="bold"
          color="light.900"
          accessibilityRole="header"
          style={styles.title}
        >
          {title}
        </Text>
        <IconButton
          icon={CloseIcon}
          contrast="high"
          accessibilityLabel="Close"
          onClick={onClose}
          testID={closeTestID}
        />
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.picture}>
          {isMotionReduced() ? (
            <Illustration name="success" />
          ) : (
            <View style={styles.animation}>
              <VectorAnimation animation={successLeaf} />
            </View>
          )}
        </View>
        <Animated.View
          style={[
            styles.result,
            {
              opacity,
              transform: [{ translateY: offset }],
            },
          ]}
        >
          {children}
          <View style={[styles.actions, { paddingBottom: bottom + LEAST_BOTTOM_ROOM }]}>
            <ScreenFloor />
            {actions}
          </View>
        </Animated.View>
      </ScrollView>
    </View>
  );
}

/**
 * The growing styles share out spare height on a tall screen, with the actions pushed to the
 * bottom; on a short one the content is simply longer and scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 24, paddingRight: 12 },
  title: { flex: 1, paddingVertical: 16 },
  content: { flexGrow: 1 },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  animation: { width: 160, height: 120 },
  result: { flexGrow: 1, justifyContent: 'space-between', gap: 32, paddingHorizontal: 16 },
  actions: { gap: 8 },
});
