import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { Leaf } from './illustrations/Leaf';
import { useQuarlTheme } from './QuarlProvider';

const LEAF = { width: 30, height: 22 };
const GAP = 1.2;
const HEIGHT = 2 * LEAF.height + GAP;

/** The state's own colour, sunk halfway into the night. */
const GLOWS = {
  plain: '#1B3A6B',
  positive: '#0C4A42',
  negative: '#6E2436',
  notice: '#56391B',
};

type NightBackgroundProps = {
  /** Colours the upper leaf by the state that the page is about. */
  glow?: keyof typeof GLOWS;
  /** In px. */
  leafWidth?: number;
};

/** Fills a dark header or page with the two leaves of the company's sign, tone on tone. */
export function NightBackground({ glow = 'plain', leafWidth = 286 }: NightBackgroundProps) {
  const { dark } = useQuarlTheme().quarlOld.colors;
  const height = (leafWidth * HEIGHT) / LEAF.width;
  return (
    <View aria-hidden style={[styles.night, { backgroundColor: dark[900] }]}>
      <View style={[styles.leaves, { right: -leafWidth / 10, marginTop: -height / 2 }]}>
        <Svg width={leafWidth} height={height} viewBox={`0 0 ${LEAF.width} ${HEIGHT}`}>
          <Leaf {...LEAF} x={0} y={0} fill={GLOWS[glow]} />
          <Leaf {...LEAF} x={0} y={HEIGHT} height={-LEAF.height} fill="#16294C" />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  night: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  leaves: { position: 'absolute', top: '53%' },
});
