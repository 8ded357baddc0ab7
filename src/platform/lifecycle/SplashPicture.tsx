import { StyleSheet, View, type ViewStyle } from 'react-native';

/** The page shows this picture from its first moment on, so that it is there at once. */
export function SplashPicture({ testID }: { testID?: string }) {
  return <View style={styles.picture} testID={testID} />;
}

const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    width: '100%',
    height: '100%',
    backgroundImage: 'url(/splash.png)',
    backgroundSize: 'cover',
    backgroundPosition: 'center',
  } as ViewStyle,
});
