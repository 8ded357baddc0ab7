/**
 * Types the deep imports of Animated as plain objects, which is enough to spread them into one
 * export.
 */
declare module 'react-native-web/dist/vendor/react-native/Animated/*' {
  const animated: object;
  export default animated;
}
