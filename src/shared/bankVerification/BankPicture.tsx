/*
 * Draws small pictures in layers: `BankPicture` lays the ground, and its children paint over it in
 * the order they are given. A subject such as the house, the person or the card therefore comes
 * first, and the mark in the lower right corner after it. All of them use the coordinates of the
 * same 98 by 98 ground, and none makes sense outside of that `Svg`.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { AZURE, BAD, INK, MIST, PALE } from '#/quarl/illustrations/colors';
import { Leaf } from '#/quarl/illustrations/Leaf';
import { Alert } from '#/quarl/illustrations/Sign';

type BankPictureProps = {
  /**
   * Width and height in points; the drawing scales with it, so 49 would halve everything.
   */
  size: number;
  /** What the bank has looked at, and below it how that went. */
  children: ReactNode;
};

/** A square picture; its things lie on a ground of 98 by 98. */
export function BankPicture({ size, children }: BankPictureProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 98 98" fill="none" aria-hidden>
      <Leaf x={2} y={12} width={94} height={72} fill={MIST} />
      {children}
    </Svg>
  );
}

/**
 * Roof and floor both reach from 18 to 80, and the columns stand evenly around their middle at 49.
 */
export function BankHouse() {
  return (
    <>
      <Path d="M49 18L80 36V40H18V36Z" fill={INK} />
      {[25, 44, 63].map((x) => (
        <Rect key={x} x={x} y={44} width={10} height={24} rx={2} fill={AZURE} />
      ))}
      <Rect x={18} y={72} width={62} height={8} rx={2} fill={INK} />
    </>
  );
}

export function AccountHolder() {
  return (
    <>
      <Circle cx={49} cy={36} r={14} fill={AZURE} />
      <Path d="M22 80C22 64 33 55 49 55S76 64 76 80Z" fill={INK} />
    </>
  );
}

export function PaymentCard() {
  return (
    <>
      <Rect x={16} y={30} width={65} height={44} rx={5} fill={AZURE} />
      <Rect x={16} y={38} width={65} height={9} fill={INK} />
      <Rect x={23} y={57} width={26} height={4} rx={2} fill="#FFFFFF" />
      <Rect x={23} y={65} width={16} height={4} rx={2} fill={PALE} />
    </>
  );
}

/** Where a picture says what is wrong. */
const CORNER = { x: 78, y: 76 };
/**
 * Moves the origin to the corner, so marks are drawn around 0,0. A circle of radius 16 then covers
 * 62 to 94 across and 60 to 92 down, still within the 98.
 */
const place = `translate(${CORNER.x} ${CORNER.y})`;

export function Failure() {
  return <Alert {...CORNER} radius={16} />;
}

/**
 * The stroke in the fill's own colour rounds the triangle's corners. The line from 7 to 7.1 is the
 * dot of the exclamation mark: its round caps make it a point.
 */
export function Warning() {
  return (
    <G transform={place}>
      <Path d="M0-12L14 12H-14Z" fill={BAD} stroke={BAD} strokeWidth={6} strokeLinejoin="round" />
      <Path d="M0-7V1M0 7V7.1" stroke="#FFFFFF" strokeWidth={3.5} strokeLinecap="round" />
    </G>
  );
}

/**
 * The keys are also the reasons that `Barrier` accepts, so a new mark needs only a new entry here.
 */
const MARKS = { blocked: 'M-6 6L6-6', closed: 'M-5-5L5 5M5-5L-5 5' };

export function Barrier({ reason }: { reason: keyof typeof MARKS }) {
  return (
    <G transform={place}>
      <Circle r={16} fill={BAD} />
      <Path d={MARKS[reason]} stroke="#FFFFFF" strokeWidth={3.5} strokeLinecap="round" />
    </G>
  );
}
