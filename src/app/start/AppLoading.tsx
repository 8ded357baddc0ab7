/*
 * Fills the screen with a picture on a dark ground, with room for whatever the caller adds, and
 * has the splash taken away once the app is idle.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SplashPicture } from '#/platform/lifecycle/SplashPicture';
import { hideSplash } from '#/platform/lifecycle/splash';
import { whenIdle } from '#/platform/whenIdle';
import { StatusBar } from '#/shared/components/pages/StatusBar';
import { testId } from '#/shared/theme/testIds';

type AppLoadingProps = { shouldHideSplash?: boolean; children?: ReactNode };

/** Looks like the phone's own launch picture, and takes its place unnoticed. */
export function AppLoading({ shouldHideSplash = true, children }: AppLoadingProps) {
  // A caller that passes false keeps the splash up; when the prop later turns true, the effect
  // runs again and hides it.
  useEffect(() => {
    if (shouldHideSplash) whenIdle(hideSplash);
  }, [shouldHideSplash]);

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <SplashPicture testID={testId('verifying-auth-image')} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'rgb(17, 27, 51)' },
});
