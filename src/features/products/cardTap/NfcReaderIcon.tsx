import Svg, { Path } from 'react-native-svg';
import { INK } from '#/quarl/illustrations/colors';

/** Four waves, as cards have them that pay by a tap. */
export const NFC_WAVES =
  'M.8 4a1.4 1.4 0 0 1 0 2M2.5 2.8a3.1 3.1 0 0 1 0 4.4M4.2 1.7a4.7 4.7 0 0 1 0 6.6M5.9.6a6.3 6.3 0 0 1 0 8.8';

/** The mark to look for on a card; small enough for a line of text. */
export function NfcReaderIcon({ height = 10 }: { height?: number }) {
  return (
    <Svg width={height * 0.8} height={height} viewBox="0 0 8 10" aria-hidden>
      <Path d={NFC_WAVES} fill="none" stroke={INK} strokeWidth={0.9} strokeLinecap="round" />
    </Svg>
  );
}
