/*
 * Draws the header and the form of a sample payment page out of plain shapes. Bars stand for most
 * texts; only the amount and the pay button's label are written out. Positions are fixed numbers
 * in the coordinates of each viewBox, so the pictures scale as a whole.
 */
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg';
import { useCountry } from '#/core/country/CountryProvider';
import { getCurrencySign } from '#/core/formats/money';
import { ACTION, AZURE, GOOD, INK, MIST, PALE, TINT } from '#/quarl/illustrations/colors';
import { Leaf } from '#/quarl/illustrations/Leaf';

const BOLD = 'TolvaneText-Bold';

/** The shop's sign and name, as bars. */
export function PreviewHeader() {
  // With 'slice' the drawing covers its whole area and loses what sticks out. At 360 by 60 it
  // keeps its scale and loses 15 on either side.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 390 60" preserveAspectRatio="xMidYMid slice">
      <Rect width={390} height={60} fill="#FFFFFF" />
      <Leaf x={24} y={19} width={30} height={22} fill={ACTION} />
      <Rect x={66} y={20} width={120} height={8} rx={4} fill={INK} />
      <Rect x={66} y={34} width={76} height={6} rx={3} fill={PALE} />
      <Rect x={318} y={20} width={48} height={20} rx={10} fill={TINT} />
      <Path
        d="M335 30l4.5 4.5l8.5-9"
        fill="none"
        stroke={GOOD}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/**
 * One way to pay, drawn from its own origin and then moved into place. Starting at 24 with a width
 * of 304, it ends at 328 and leaves 24 on the right of the 352 wide card, too. The card sets the
 * rows 68 apart, which leaves 12 between them at a height of 56.
 */
function Way({ y, isChosen = false }: { y: number; isChosen?: boolean }) {
  return (
    <G transform={`translate(24 ${y})`}>
      <Rect width={304} height={56} rx={8} fill={isChosen ? TINT : '#F2F5FA'} />
      <Rect x={16} y={16} width={34} height={24} rx={4} fill={isChosen ? AZURE : PALE} />
      <Rect x={66} y={19} width={96} height={7} rx={3.5} fill={INK} />
      <Rect x={66} y={32} width={136} height={5} rx={2.5} fill={PALE} />
      <Circle cx={280} cy={28} r={9} fill={isChosen ? ACTION : '#FFFFFF'} />
      {isChosen && <Circle cx={280} cy={28} r={3.5} fill="#FFFFFF" />}
    </G>
  );
}

/** The form in which customers say how much they pay, and how. */
export function PreviewCard() {
  const { activeCurrency } = useCountry();
  // The digits are fixed and only the sign follows the currency. Field and button share the
  // string, so they show the same amount.
  const amount = `${getCurrencySign(activeCurrency)}1,250.00`;
  return (
    <Svg width="100%" height="100%" viewBox="0 0 352 500">
      <Rect width={352} height={500} rx={12} fill="#FFFFFF" />
      <Rect x={24} y={28} width={168} height={10} rx={5} fill={INK} />
      <Rect x={24} y={50} width={230} height={6} rx={3} fill={PALE} />
      <Rect x={24} y={80} width={304} height={88} rx={8} fill={MIST} />
      <Text x={44} y={136} fontFamily={BOLD} fontSize={34} fill={INK}>
        {amount}
      </Text>
      <Way y={192} isChosen />
      <Way y={260} />
      <Way y={328} />
      <Rect x={24} y={420} width={304} height={52} rx={8} fill={ACTION} />
      <Text x={176} y={452} textAnchor="middle" fontFamily={BOLD} fontSize={17} fill="#FFFFFF">
        Pay {amount}
      </Text>
    </Svg>
  );
}
