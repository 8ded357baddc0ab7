/*
 * Draws a panel on a ground line with three paid rows in it, the lowest cut off by the panel's
 * edge. The same `panel` measures serve the visible rectangle and the clip, so the two can't drift
 * apart.
 */
import { useId } from 'react';
import Svg, { ClipPath, Defs, G, Line, Rect, Text } from 'react-native-svg';

const panel = { x: 61.5, y: 20, width: 151, height: 136, rx: 14 };
/**
 * A row is 40 high with its lower edge, and the tops lie 50 apart, which leaves gaps of 10. The
 * last row would reach 170.5, but the panel ends at 20 + 136 = 156.
 */
const rowTops = [30.5, 80.5, 130.5];
const ink = '#32486A';

function PaidRow({ top }: { top: number }) {
  return (
    <G transform={`translate(73 ${top})`}>
      <Rect y={3} width={128} height={37} rx={5} fill="#A3AFBF" />
      <Rect width={128} height={37} rx={5} fill="#C4CBD7" />
      <Rect x={10} y={11} width={26} height={5} rx={2.5} fill={ink} />
      <Rect x={10} y={22} width={44} height={5} rx={2.5} fill={ink} />
      <Rect x={86} y={11.5} width={32} height={14} rx={7} fill="#009C5C" />
      <Text
        x={102}
        y={21.5}
        textAnchor="middle"
        fontFamily="TolvaneText-Bold"
        fontSize={8}
        letterSpacing={0.5}
        fill="#FFFFFF"
      >
        PAID
      </Text>
    </G>
  );
}

export function PaymentsEmptyStateIllustration() {
  // The clip is found by its id, so two of these drawings on one page need different ones.
  const panelId = useId();
  return (
    <Svg width={274} height={176} viewBox="0 0 274 176" fill="none" aria-hidden>
      <Defs>
        <ClipPath id={panelId}>
          <Rect {...panel} />
        </ClipPath>
      </Defs>
      <Line x1={20.5} x2={61.5} y1={140} y2={140} stroke={ink} strokeWidth={2} />
      <Line x1={212.5} x2={252.5} y1={140} y2={140} stroke={ink} strokeWidth={2} />
      <Rect {...panel} fill="#EBEEF2" />
      <G clipPath={`url(#${panelId})`}>
        {rowTops.map((top) => (
          <PaidRow key={top} top={top} />
        ))}
      </G>
    </Svg>
  );
}
