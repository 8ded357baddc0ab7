import type { DimensionValue } from 'react-native';
import type { LayoutPropsOf } from '../layout';

/** A number counts in units of 8 px; a text ("20px", "100%", "auto") stands as it is. */
export type Length = number | string;
export type LayoutProps = LayoutPropsOf<Length>;

const UNIT = 8;
const PX = /^-?[\d.]+px$/;

export function toLength(length: Length): DimensionValue {
  if (typeof length === 'number') return length * UNIT;
  // Phones want plain numbers for px.
  return PX.test(length) ? Number.parseFloat(length) : (length as DimensionValue);
}
