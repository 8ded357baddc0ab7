/*
 * Takes free text from a merchant who chose too few stars for the store, and hands it to analytics
 * together with those stars. The text lives in local state until it is submitted. Submitting then
 * marks the rating as given in AuthStorage, tracks the text, shows a snackbar and goes back. The
 * header's back button and the submit button both end in leave, so the two ways out share one
 * path. Nothing is awaited on the way, so a slow or failing store doesn't hold the screen open.
 */
import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import AuthStorage from '#/core/store/AuthStorage';
import { useTranslation } from '#/i18n/i18n';
import { AboveKeyboard } from '#/platform/input/AboveKeyboard';
import { Illustration } from '#/quarl/Illustration';
import { Clipboard } from '#/quarl/icons/Clipboard';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { Header } from '#/shared/components/headers/Header';
import { PageScrollView } from '#/shared/components/pages/PageScrollView';
import { SafeAreaView } from '#/shared/components/pages/SafeAreaView';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { useKeyboard } from '#/shared/components/pages/useKeyboard';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { testId } from '#/shared/theme/testIds';

/**
 * Puts the same screen name on each event sent from here, so that callers name just the object and
 * the action. Without properties the field is passed on as undefined.
 */
function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.FEEDBACK_SCREEN,
    properties,
  });
}

/** Asks a merchant who isn't pleased with the app what should be better. */
export function Feedback() {
  const { t } = useTranslation();
  const { goBack, isFocused } = useAppNavigation();
  const { params } = useAppRoute<'Feedback'>();
  const { show } = useSnackbar();
  // Decides whether the illustration is drawn. It gives way while the keyboard is up, which leaves
  // its room to the message and the text field.
  const { keyboardVisible } = useKeyboard();
  const [feedback, setFeedback] = useState('');

  // Runs once on mount and again whenever the keyboard comes or goes, because configureNext covers
  // a single layout change and has to be asked for anew each time.
  useEffect(() => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  }, [keyboardVisible]);

  // Submitting passes through here too, so a submitted form records "Feedback Submitted" and after
  // it "Back Clicked".
  const leave = () => {
    track('Back', 'Clicked');
    goBack();
  };

  const submitFeedback = () => {
    // The second tap of two comes while the screen is on its way out.
    if (!isFocused()) return;
    // readRatingHistory takes any non-empty value here as a reason not to ask again, and
    // addSuccessPoints then stops counting as well. If the write fails, the error is swallowed and
    // the merchant may be asked once more.
    AuthStorage.setItem('RATING_SUBMITTED', 'true').catch(() => {});
    // The stars come from the route, where Rating puts the 1, 2 or 3 that led here. Opened without
    // params, the event carries an undefined ratingValue.
    track('Feedback', 'Submitted', { ratingValue: params?.selectedRating, feedback });
    show({ variant: 'positive', icon: Clipboard, title: t('rating.feedbackSuccess') });
    leave();
  };

  return (
    <SafeAreaView color="background.200">
      <StatusBar />
      <Header
        title={t('rating.feedbackScreenTitle')}
        onBack={leave}
        backTestID={testId('feedback-back-button')}
        testID={testId('feedback-header')}
      />
      <AboveKeyboard>
        <PageScrollView keyboardShouldPersistTaps="handled" testID={testId('feedback-container')}>
          <View padding={3} gap={3}>
            {!keyboardVisible && (
              <View alignItems="center" testID={testId('feedback-svg')}>
                <Illustration name="feedback" />
              </View>
            )}
            <Text size="medium">{t('rating.feedbackMessage')}</Text>
            <TextInput
              multiline
              label={t('rating.feedbackTextAreaLabel')}
              placeholder={t('rating.feedbackTextAreaPlaceHolder')}
              value={feedback}
              onChange={setFeedback}
            />
          </View>
        </PageScrollView>
        <ScreenFooter>
          <Button
            size="large"
            block
            onClick={submitFeedback}
            testID={testId('feedback-submit-button')}
          >
            {t('rating.feedbackButtonText')}
          </Button>
        </ScreenFooter>
      </AboveKeyboard>
    </SafeAreaView>
  );
}
