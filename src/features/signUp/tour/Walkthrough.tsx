/*
 * Shows a sideways pager of pictures and texts, with a row of dots and two buttons that lead out
 * of it. Only scrolling changes the current page: a dot merely scrolls the pager, and the scroll
 * handler then settles on the page that is reached. From that one state follow the mounted
 * picture, the selected dot, the background and the tracked page views. Both buttons first store
 * that the first launch is over, then track the click and move on with `setStack`.
 */
import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createTracker } from '#/core/analytics/createTracker';
import { FIRST_TIME_TO_BE_INTERACTIVE } from '#/core/analytics/performanceTraceNames';
import { AppScreenNames } from '#/core/analytics/screenNames';
import AuthStorage from '#/core/store/AuthStorage';
import { openSignup } from '#/features/auth/login/openSignup';
import { useTranslation } from '#/i18n/i18n';
import { isMotionReduced } from '#/platform/motion/reducedMotion';
import { AppPerformanceTrackModule } from '#/platform/reports/performanceTraces';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useNavigationContext } from '#/routes/NavigationContext';
import { DarkBackgroundContainer } from '#/shared/components/pages/DarkBackgroundContainer';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';
import { findSettledPage } from './findSettledPage';
import { WalkthroughBackground } from './WalkthroughBackground';
import { WalkthroughPicture } from './WalkthroughPicture';
import { WALKTHROUGH_PAGES } from './walkthroughPages';

/** The pictures have the size of a whole phone, and leave their lower part free for texts. */
const PICTURE = { ratio: 1125 / 2436, usedShare: 0.54 };

const track = createTracker(AppScreenNames.WALKTHROUGH);

/** Later starts begin with the login. */
function endFirstLaunch() {
  // Nobody waits for the write and a failure is swallowed, so leaving the tour doesn't hang on the
  // storage.
  AuthStorage.setItem('FIRST_TIME_APP_LAUNCH', 'false').catch(() => {});
}

/** Shows who opens the app for the first time what it is good for. */
export function Walkthrough() {
  const { t } = useTranslation();
  const { setStack } = useNavigationContext();
  const { width, height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const pager = useRef<ScrollView>(null);
  const [currentPage, setCurrentPage] = useState(0);
  // Until the first layout the window's height stands in for the pager's, and the texts count as 0
  // high. The picture then starts out as high as the window, because `Math.min` caps the larger
  // quotient.
  const [pagerHeight, setPagerHeight] = useState(height);
  const [textHeight, setTextHeight] = useState(0);
  // Only the used share of a picture has to fit above the texts. With a window 812 high, a pager
  // of 560 and texts of 150, the room is 410 / 0.54, about 759, which stays below the cap.
  const roomForPicture = (pagerHeight - textHeight) / PICTURE.usedShare;
  const pictureHeight = Math.min(height, roomForPicture);

  useEffect(() => AppPerformanceTrackModule?.stopTrace(FIRST_TIME_TO_BE_INTERACTIVE), []);

  useEffect(() => {
    const page = WALKTHROUGH_PAGES[currentPage];
    // Runs on mount for the first page, and after that once for each page the user settles on,
    // since positions between two pages leave the state as it is.
    if (page) track(page.name, 'Displayed');
  }, [currentPage]);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // Dividing by the width turns the offset into pages. At a width of 390, an offset of 760 is
    // about 1.95 and settles on page 2, while 585 is 1.5 and keeps the page that was settled last.
    setCurrentPage((page) => findSettledPage(nativeEvent.contentOffset.x / width) ?? page);
  }

  function openPage(page: number) {
    // Jumps over several pages aren't animated, since the pages between would flash by.
    const animated = Math.abs(page - currentPage) === 1 && !isMotionReduced();
    // A press on the dot of the current page gives a distance of 0, so the pager is put back in
    // place without animation.
    pager.current?.scrollTo({ x: page * width, animated });
  }

  function handleSignUp() {
    endFirstLaunch();
    track('Sign Up CTA', 'Clicked');
    openSignup(setStack);
  }

  function handleLoginNavigate() {
    endFirstLaunch();
    track('Login CTA', 'Clicked');
    setStack('login');
  }

  // All pages are laid out at once, though only the current one mounts its picture. Each text
  // block reports its height and the highest wins, so the pictures have one size on every page.
  // The padding at the bottom is at least 48: an inset of 34 gives 50, an inset of 0 gives 48.
  return (
    <DarkBackgroundContainer flex={1}>
      <StatusBar barStyle="light-content" />
      <WalkthroughBackground
        isLastPage={currentPage === WALKTHROUGH_PAGES.length - 1}
        pictureHeight={pictureHeight}
      />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setPagerHeight(nativeEvent.layout.height)}
        onScroll={handleScroll}
        scrollEventThrottle={16}
        // Not every browser lets the arrow keys reach what scrolls.
        tabIndex={0}
        testID={testId('walkthrough-view-pager')}
      >
        {WALKTHROUGH_PAGES.map(({ key, title, description }, page) => (
          <View key={key} style={[styles.page, { width }]} testID={key}>
            <View style={[styles.picture, { height: pictureHeight }]} aria-hidden>
              {page === currentPage && <WalkthroughPicture page={key} />}
            </View>
            <View
              padding={[2, 5.5, 3]}
              gap={1}
              onLayout={({ nativeEvent }) =>
                setTextHeight((highest) => Math.max(highest, nativeEvent.layout.height))
              }
            >
              <Text
                size="xlarge"
                weight="bold"
                color="light.980"
                align="center"
                accessibilityRole="header"
              >
                {t(title)}
              </Text>
              <Text color="light.980" align="center">
                {t(description)}
              </Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <View padding={[0, 4, `${Math.max(bottom + 16, 48)}px`]} gap={3}>
        <View flexDirection="row" justifyContent="center" role="tablist">
          {WALKTHROUGH_PAGES.map(({ key, title }, page) => (
            <Pressable
              key={key}
              role="tab"
              accessibilityLabel={t(title)}
              aria-selected={page === currentPage}
              onPress={() => openPage(page)}
              hitSlop={{ top: 16, bottom: 16 }}
              style={styles.dotArea}
            >
              <View
                width={1}
                height={1}
                backgroundColor={page === currentPage ? 'primary.900' : 'primary.100'}
                style={styles.dot}
              />
            </Pressable>
          ))}
        </View>
        <Button size="large" block onClick={handleSignUp} testID={testId('signup-button')}>
          {t('walkthrough.signUp')}
        </Button>
        <Button
          variantColor="light"
          size="large"
          block
          onClick={handleLoginNavigate}
          testID={testId('walkthrough-login-btn')}
        >
          {t('walkthrough.login')}
        </Button>
      </View>
    </DarkBackgroundContainer>
  );
}

/**
 * The picture is taken out of the flow, so its height doesn't move the texts at the page's end.
 * Its width follows from the ratio: 812 high makes 375 wide.
 */
const styles = StyleSheet.create({
  page: { height: '100%', justifyContent: 'flex-end', alignItems: 'center' },
  picture: { position: 'absolute', top: 0, aspectRatio: PICTURE.ratio },
  // Large enough for a finger, without room of its own above and below.
  dotArea: { padding: 8, marginVertical: -8 },
  dot: { borderRadius: 4 },
});
