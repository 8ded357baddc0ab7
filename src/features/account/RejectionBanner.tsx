/*
 * Shows the reason for a refusal and lets the merchant dismiss it. The length of the message
 * decides how: a short one gets a close icon, while a long one starts cut to two lines and gets a
 * chevron that folds and unfolds it. The banner doesn't hide itself: dismissing calls onPress, and
 * the caller has to stop rendering it, as ChangeableSection does.
 */
import { useState } from 'react';
import { LayoutAnimation, Pressable, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import { ChevronUp } from '#/quarl/icons/ChevronUp';
import { Close } from '#/quarl/icons/Close';
import { Info } from '#/quarl/icons/Info';
import { DURATIONS } from '#/quarl/motion';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import { BannerFrame } from '#/shared/components/banners/BannerFrame';
import { BANNER_BACKGROUNDS } from '#/shared/components/banners/bannerStatus';
import { testId } from '#/shared/theme/testIds';

/**
 * The limit is inclusive: a message of 70 characters is shown whole, one of 71 starts folded.
 */
const SHORT_LENGTH = 70;

/**
 * The configuration holds for the next layout only, so this has to run before each state change
 * that should be animated.
 */
const animateLayout = () =>
  LayoutAnimation.configureNext(LayoutAnimation.create(DURATIONS.fold, 'easeInEaseOut', 'opacity'));

interface RejectionBannerProps {
  message?: string;
  /**
   * Called when the merchant dismisses the banner, which a long reason only allows once it is
   * unfolded.
   */
  onPress?: () => void;
  testID?: string;
}

/** Why a change was refused. */
export function RejectionBanner({
  message = '',
  onPress,
  testID = 'rejection-banner',
}: RejectionBannerProps) {
  const { t } = useTranslation();
  const ring = useFocusRing();
  const [isExpanded, setIsExpanded] = useState(false);
  // A missing message becomes an empty one of length 0, which counts as short and can be dismissed
  // at once.
  const isShort = message.length <= SHORT_LENGTH;

  // The animation is set up first because onPress is what makes the caller remove the banner.
  const dismiss = () => {
    animateLayout();
    onPress?.();
  };
  const toggle = () => {
    animateLayout();
    setIsExpanded(!isExpanded);
  };

  // The handler, the label, aria-expanded and the icon of the one pressable all depend on isShort
  // and must change together. A short message leaves aria-expanded undefined, since it has nothing
  // to unfold.
  return (
    <BannerFrame
      icon={Info}
      iconColor="negative.900"
      iconSize="xsmall"
      backgroundColor={BANNER_BACKGROUNDS.ERROR}
      testID={testID}
    >
      <View flexDirection="row" gap={1}>
        <Text
          size="xsmall"
          color="negative.900"
          maxLines={isShort || isExpanded ? undefined : 2}
          style={{ flex: 1 }}
        >
          {message}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={isShort ? t('account.dismiss') : 'Whole reason'}
          aria-expanded={isShort ? undefined : isExpanded}
          hitSlop={10}
          onPress={isShort ? dismiss : toggle}
          style={({ pressed }) => [styles.button, pressed && { opacity: 0.8 }, ring]}
          testID={testId('pressable-icon')}
        >
          {isShort && <Close size="small" fill="negative.900" testID={testId('close-icon')} />}
          {!isShort && !isExpanded && (
            <ChevronDown size="small" fill="negative.900" testID={testId('chevron-down-icon')} />
          )}
          {!isShort && isExpanded && (
            <ChevronUp size="small" fill="negative.900" testID={testId('chevron-up-icon')} />
          )}
        </Pressable>
      </View>
      {isExpanded && (
        <View flexDirection="row">
          <Button variant="tertiary" size="xsmall" onClick={dismiss}>
            {t('account.dismiss')}
          </Button>
        </View>
      )}
    </BannerFrame>
  );
}

/** It is larger than its icon, and takes no more room. */
const styles = StyleSheet.create({ button: { margin: -8, padding: 8, alignSelf: 'flex-start' } });
