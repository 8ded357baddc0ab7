/*
 * Draws the sheet with five stars and sends the merchant on according to the number chosen. The
 * choice is local state, starting at 0, and it selects the title, the filled stars and the main
 * button. Four or five stars lead to the store and one to three to the feedback form, while
 * skipping is possible at any time. Each way out first calls close, which clears the stars and
 * tells the parent, and then reports the choice to analytics. The parent decides when the sheet is
 * visible.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import AuthStorage from '#/core/store/AuthStorage';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import { os } from '#/platform/os';
import { openUrl } from '#/platform/otherApps/openUrl';
import { Star } from '#/quarl/icons/Star';
import { StarFilled } from '#/quarl/icons/StarFilled';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';
import { readTimesShown } from './successPoints';

/**
 * Zero means that no star has been chosen yet. It has a title and subtitle of its own, and hides
 * the main button.
 */
type StarCount = 0 | 1 | 2 | 3 | 4 | 5;

const STARS = [1, 2, 3, 4, 5] as const;
const LEAST_STARS_FOR_STORE = 4;
/**
 * Widens the touch area of each star beyond its icon, less at the sides, where the next star is
 * close.
 */
const TOUCH_MARGIN = { top: 16, bottom: 16, left: 8, right: 8 };

/**
 * Sends the event after reading from the store how often the sheet was shown. readTimesShown
 * answers 0 when the store can't be read, so a failed read doesn't lose the event, and the callers
 * needn't wait.
 */
async function trackChoice(objectName: string, ratingValue: StarCount) {
  const timesShown = String(await readTimesShown());
  AnalyticsTracker.track({
    objectName,
    actionName: 'Clicked',
    screen: AppScreenNames.RATING,
    properties: { timesShown, ratingValue },
  });
}

type RatingProps = { isVisible: boolean; onClose: () => void };

/** Sends a pleased merchant to the store, and one who isn't to the feedback form. */
export function Rating({ isVisible, onClose }: RatingProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const ring = useFocusRing();
  const [rating, setRating] = useState<StarCount>(0);
  // With a limit of 4, a rating of 3 gives false and shows the feedback button, and a rating of 4
  // gives true and shows the store button.
  const leadsToStore = rating >= LEAST_STARS_FOR_STORE;
  const storeLabel = os === 'ios' ? 'rating.rateIOSButton' : 'rating.rateAndroidButton';

  // Reports each tap, including a second one on the same star, so a merchant who goes from 2 to 5
  // leaves two events.
  const chooseStars = (ratingValue: StarCount) => {
    AnalyticsTracker.track({
      objectName: 'Rating',
      actionName: 'Clicked',
      screen: AppScreenNames.RATING,
      properties: { ratingValue },
    });
    setRating(ratingValue);
  };

  // The component stays mounted in RatingPrompt while hidden, so without the reset the next
  // showing would open with the old stars.
  const close = () => {
    setRating(0);
    onClose();
  };

  // Leaves RATING_SUBMITTED unset, so the merchant can be asked again until the limit on showings
  // is reached. This holds for skip with or without stars chosen.
  const skip = () => {
    close();
    trackChoice('Skip For Now', rating);
  };

  // The handlers read rating from the render in which they were made, so clearing it in close
  // doesn't affect them: after five stars the event still says 5, not 0.
  const rateOnStore = () => {
    close();
    // Set before the store opens and without knowing whether a review gets written. From then on
    // the merchant counts as having rated, even if the link fails to open.
    AuthStorage.setItem('RATING_SUBMITTED', 'true').catch(() => {});
    openUrl(os === 'ios' ? buildConfig.APP_STORE_URL : buildConfig.PLAY_STORE_URL).catch(() => {});
    trackChoice('Rate On Store', rating);
  };

  // Doesn't mark the rating as given. The feedback screen does that on submitting, so whoever goes
  // back from the form without sending it may be asked again.
  const giveFeedback = () => {
    close();
    trackChoice('Submit Feedback', rating);
    navigate(RouteNames.FEEDBACK, { selectedRating: rating });
  };

  return (
    <Modal visible={isVisible} testID={testId('rating-modal')}>
      <Modal.Content>
        <View alignItems="center" gap={1} padding={[2, 0, 1]}>
          <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
            {t(`rating.rateTitle${rating}Star`)}
          </Text>
          <Text size="medium" color="shade.970" align="center">
            {t(`rating.rateSubTitle${rating}Star`)}
          </Text>
          <View flexDirection="row" gap={2} margin={[2, 0, 1]} testID={testId('rating-stars-row')}>
            {STARS.map((star) => {
              // Stars up to the chosen one are filled, but just the chosen one counts as pressed.
              // At a rating of 3, stars 1 to 3 are filled and a screen reader hears the third as
              // pressed.
              const Icon = star <= rating ? StarFilled : Star;
              return (
                <Pressable
                  key={star}
                  accessibilityRole="button"
                  accessibilityLabel={`${star} / 5`}
                  aria-pressed={star === rating}
                  hitSlop={TOUCH_MARGIN}
                  onPress={() => chooseStars(star)}
                  style={ring}
                  testID={testId(`rating-star-${star}`)}
                >
                  <Icon size="xlarge" fill={star <= rating ? 'primary.700' : 'shade.950'} />
                </Pressable>
              );
            })}
          </View>
        </View>
      </Modal.Content>
      <Modal.Footer>
        <View gap={1}>
          {rating > 0 && (
            <Button
              block
              onClick={leadsToStore ? rateOnStore : giveFeedback}
              testID={testId('rating-positive-button')}
            >
              {t(leadsToStore ? storeLabel : 'rating.submitFeedbackButton')}
            </Button>
          )}
          <Button block variant="tertiary" onClick={skip} testID={testId('rating-skip')}>
            {t('rating.skipButton')}
          </Button>
        </View>
      </Modal.Footer>
    </Modal>
  );
}
