/*
 * Shows a waiting picture with texts below it and, once `status` turns to "success", puts a tick
 * in its place. One animated value, `shift`, drives both the position and the opacity of that
 * block, so the pictures can be swapped while neither is visible. `useChange` runs the sequence
 * and hands back `showsSuccess`, which lags behind `status` by the length of the departure. The
 * picture and the button go by `showsSuccess`, while the texts follow the props at once.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { VectorAnimation } from '#/platform/motion/VectorAnimation';
import { DURATIONS, travel } from '#/quarl/motion';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { HeaderPicture } from '#/shared/components/headers/HeaderPicture';
import tick from '#/shared/components/tick.json';
import { testId } from '#/shared/theme/testIds';
import verificationProgress from './verificationProgress.json';

/**
 * How far the block moves to either side of its resting place. The opacity reaches 0 at exactly
 * this distance, so both must keep using the same number.
 */
const TRAVEL = 20;

/** A text of the catalogue by its key, or one that is translated already. */
type AnyText = TextKey | (string & {});

type AnimatedVerificationLoaderProps = {
  /** Only "success" ends the waiting. */
  status?: string;
  title: AnyText;
  subTitle?: AnyText;
  /**
   * Stands outside the moving block, so it stays in place during the change.
   */
  footerTitle?: AnyText;
  /** If given, the success shows a button and waits for its press. */
  onSuccessButtonClick?: () => void;
};

/** The waiting rises and fades; then the success rises into its place. */
function useChange(isSuccess: boolean) {
  const [showsSuccess, setShowsSuccess] = useState(isSuccess);
  // A loader that mounts with success starts at -20, where the opacity is 0: its departure shows
  // nothing, and the tick is first seen rising from 20 to 0.
  const [shift] = useState(() => new Animated.Value(isSuccess ? -TRAVEL : 0));

  useEffect(() => {
    if (!isSuccess) {
      // Going back to waiting isn't animated. `setValue` also stops an arrival that is still
      // running, which the cleanup below has no hold on.
      shift.setValue(0);
      setShowsSuccess(false);
      return;
    }
    const duration = DURATIONS.page;
    const departure = travel(shift, { to: -TRAVEL, duration, isLeaving: true });
    departure.start(({ finished }) => {
      // Stopping the departure calls this too, with `finished` false. Without the check, a change
      // that was broken off would still show the success.
      if (!finished) return;
      // The jump from -20 to 20 goes from one invisible end to the other, so it has to come before
      // the rise to 0 starts.
      shift.setValue(TRAVEL);
      setShowsSuccess(true);
      travel(shift, { to: 0, duration }).start();
    });
    return () => departure.stop();
  }, [isSuccess, shift]);

  // Halfway out, at -10, the block is half transparent; so it is at 10 on its way in.
  const opacity = shift.interpolate({
    inputRange: [-TRAVEL, 0, TRAVEL],
    outputRange: [0, 1, 0],
  });
  return { showsSuccess, slideStyle: { opacity, transform: [{ translateY: shift }] } };
}

/** Fills the screen while the server looks at a bank account or takes a proof of it. */
export function AnimatedVerificationLoader({
  status = 'loading',
  title,
  subTitle,
  footerTitle,
  onSuccessButtonClick,
}: AnimatedVerificationLoaderProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { showsSuccess, slideStyle } = useChange(status === 'success');
  // The cast only satisfies the type of `t`, as `AnyText` also admits strings that are no keys.
  const translate = (text: AnyText) => t(text as TextKey);

  // The button's lower margin clears the bottom inset: an inset of 34 gives "50px", and none gives
  // the plain 2.5.
  return (
    <View flex={1} backgroundColor="background.100">
      <HeaderPicture />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.gap} />
        <Animated.View style={[styles.look, slideStyle]} aria-live="polite">
          <View flex={1} minHeight={8} justifyContent="center" alignItems="center">
            <View width={8} height={8}>
              {showsSuccess ? (
                <VectorAnimation animation={tick} />
              ) : (
                <VectorAnimation animation={verificationProgress} loops />
              )}
            </View>
          </View>
          <View style={styles.texts}>
            <View margin={[1, 4, 0]}>
              <Text size="xxlarge" weight="bold" align="center" accessibilityRole="header">
                {translate(title)}
              </Text>
            </View>
            {subTitle && (
              <View margin={[0.5, 4]}>
                <Text size="large" color="shade.960" align="center">
                  {translate(subTitle)}
                </Text>
              </View>
            )}
          </View>
        </Animated.View>
        {footerTitle && (
          <View margin={[0, 4, 2]}>
            <Text color="shade.960" align="center">
              {translate(footerTitle)}
            </Text>
          </View>
        )}
        {showsSuccess && onSuccessButtonClick && (
          <View margin={[0, 2, bottom ? `${bottom + 16}px` : 2.5]}>
            <Button
              size="large"
              block
              onClick={onSuccessButtonClick}
              testID={testId('verification-success-button')}
            >
              {t('verification.successButtonTitle')}
            </Button>
          </View>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The grow factors share out the height that the content leaves over: of 490 spare points, `gap`
 * gets 40 and `look` 450. Content taller than the screen leaves nothing to share, and the page
 * scrolls.
 */
const styles = StyleSheet.create({
  // Below the picture's strip.
  page: { flexGrow: 1, paddingTop: 160 },
  gap: { flexGrow: 0.4 },
  look: { flexGrow: 4.5 },
  texts: { flexGrow: 3.5 },
});
