/*
 * Draws the bundled picture over the whole parent box, outside the layout of its siblings. `cover`
 * keeps the proportions and crops what juts out.
 */
import { Image, StyleSheet } from 'react-native';
import splashScreen from '../../../public/splash.png';

export function SplashPicture({ testID }: { testID?: string }) {
  return <Image source={splashScreen} resizeMode="cover" style={styles.picture} testID={testID} />;
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
