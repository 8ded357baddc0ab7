/*
 * Turns the layout props of a box into a React Native style and hands back its other props
 * untouched. The caller supplies the function that converts its own kind of length, so the same
 * code serves different units. Two tables of names decide at run time which props are lengths,
 * which pass through as they are, and which don't belong to the layout.
 */
import type { DimensionValue, FlexStyle, ViewStyle } from 'react-native';

/** One length for all sides, or up to four in the order top, right, bottom, left. */
type Sides<Length> = Length | readonly Length[];

/**
 * Values that reach the style without conversion.
 */
type KeywordProps = Pick<
  FlexStyle,
  | 'flexDirection'
  | 'justifyContent'
  | 'alignItems'
  | 'alignSelf'
  | 'flexWrap'
  | 'flex'
  | 'position'
  | 'zIndex'
>;
type LengthProps<Length> = {
  gap?: Length;
  width?: Length;
  height?: Length;
  minWidth?: Length;
  minHeight?: Length;
  maxWidth?: Length;
  maxHeight?: Length;
  top?: Length;
  right?: Length;
  bottom?: Length;
  left?: Length;
};
export type LayoutPropsOf<Length> = KeywordProps &
  LengthProps<Length> & { margin?: Sides<Length>; padding?: Sides<Length> };

/**
 * Types don't exist at run time, hence this table. `satisfies` makes it a compile error to add a
 * prop to the type and forget it here, or the reverse.
 */
const KEYWORDS = {
  flexDirection: true,
  justifyContent: true,
  alignItems: true,
  alignSelf: true,
  flexWrap: true,
  flex: true,
  position: true,
  zIndex: true,
} satisfies Record<keyof KeywordProps, true>;

/**
 * Names whose values go through `toLength`. Margin and padding aren't here, as they can hold
 * several lengths.
 */
const LENGTHS = {
  gap: true,
  width: true,
  height: true,
  minWidth: true,
  minHeight: true,
  maxWidth: true,
  maxHeight: true,
  top: true,
  right: true,
  bottom: true,
  left: true,
} satisfies Record<keyof LengthProps<unknown>, true>;

function getSideStyle<Length>(
  name: 'margin' | 'padding',
  sides: Sides<Length>,
  toLength: (length: Length) => DimensionValue,
) {
  // Missing sides follow the CSS shorthand: [8, 16] gives 8, 16, 8, 16, and [8, 16, 4] gives 8,
  // 16, 4, 16. `flat` lets a single length and a list take the same path.
  const [top, right = top, bottom = top, left = right] = [sides].flat() as Length[];
  // Covers both an undefined prop and an empty list, so `toLength` isn't called without a length.
  if (top === undefined) return {};
  return {
    [`${name}Top`]: toLength(top),
    [`${name}Right`]: toLength(right as Length),
    [`${name}Bottom`]: toLength(bottom as Length),
    [`${name}Left`]: toLength(left as Length),
  };
}

/** Splits a box's props into the style that its layout props make, and the rest. */
export function takeLayout<Length, Props extends LayoutPropsOf<Length>>(
  props: Props,
  toLength: (length: Length) => DimensionValue,
) {
  const layout: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries<unknown>(props)) {
    if (name === 'margin' || name === 'padding') {
      Object.assign(layout, getSideStyle(name, value as Sides<Length>, toLength));
    } else if (name in LENGTHS) {
      // An undefined prop leaves no key in the style, so it can't override a value when styles are
      // merged.
      if (value !== undefined) layout[name] = toLength(value as Length);
    } else if (name in KEYWORDS) {
      if (value !== undefined) layout[name] = value;
    } else {
      // Anything unknown to the tables goes on to the caller, even if it is undefined.
      rest[name] = value;
    }
  }
  return { layout: layout as ViewStyle, rest: rest as Omit<Props, keyof LayoutPropsOf<Length>> };
}
