import { type ReactNode, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { hideSplash } from '#/platform/splash';
import { whenIdle } from '#/platform/whenIdle';
import { StatusBar } from '#/shared/components/StatusBar';
import { testId } from '#/shared/theme/testIds';
import splashScreen from '../../../assets/SplashScreen.png';

type AppLoadingProps = { shouldHideSplash?: boolean; children?: ReactNode };

/** Looks like the phone's own launch picture, and takes its place unnoticed. */
export function AppLoading({ shouldHideSplash = true, children }: AppLoadingProps) {
  useEffect(() => {
    if (shouldHideSplash) whenIdle(hideSplash);
  }, [shouldHideSplash]);

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" />
      <Image
        source={splashScreen}
        resizeMode="cover"
        style={styles.picture}
        testID={testId('verifying-auth-image')}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'rgb(17, 27, 51)' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
