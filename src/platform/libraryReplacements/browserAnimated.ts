// Stands in for react-native-web's Animated, which would bring every kind of list into the start.

import Animated from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation';
import AnimatedText from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedText';
import AnimatedView from 'react-native-web/dist/vendor/react-native/Animated/components/AnimatedView';

export default { ...Animated, Text: AnimatedText, View: AnimatedView };
