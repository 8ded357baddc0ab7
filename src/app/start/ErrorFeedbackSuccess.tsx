/*
 * Thanks the user with a picture that springs into view, above a button that restarts the app. One
 * animated value drives both the size and the opacity, which keeps the two in step.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { restartApp } from '#/platform/lifecycle/restart';
import { animatesNatively } from '#/platform/motion/animationDriver';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { ThankYouIllustration } from './ThankYouIllustration';

export function ErrorFeedbackSuccess() {
  const { t } = useTranslation();
  // Created by an initialiser function, so that the same value lives through all renders and the
  // effect below doesn't start over.
  const [scale] = useState(() => new Animated.Value(0.2));

  useEffect(() => {
    const pop = Animated.spring(scale, {
      toValue: 1,
      delay: 150,
      useNativeDriver: animatesNatively,
    });
    pop.start();
    // Stops a spring that is still moving when the window goes away.
    return () => pop.stop();
  }, [scale]);

  // Follows the size in a straight line: at a scale of 0.6, halfway from 0.2 to 1, the opacity is
  // 0.65.
  const opacity = scale.interpolate({ inputRange: [0.2, 1], outputRange: [0.3, 1] });
  return (
    <View alignItems="center" padding={[4, 3, 3]} gap={1}>
      <Animated.View style={{ opacity, transform: [{ scale }] }}>
        <ThankYouIllustration />
      </Animated.View>
      <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
        {t('feedback.successModalHeading')}
      </Text>
      <Text size="medium" color="shade.970" align="center">
        {t('feedback.successModalSubHeading')}
      </Text>
      <View margin={[2, 0, 0]}>
        <Button variant="secondary" onClick={restartApp}>
          {t('error.okayButtonText')}
        </Button>
      </View>
    </View>
  );
}
