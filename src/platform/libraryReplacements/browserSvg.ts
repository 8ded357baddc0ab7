// Stands in for react-native-svg in the browser, which draws SVG by itself: the
// bundler swaps it in, and the start is lighter by what the package does for phones.
import { createElement, type SVGAttributes } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type ElementProps = Omit<SVGAttributes<SVGElement>, 'style'> & {
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Every animated component gets it, and only phones know what it means. */
  collapsable?: boolean;
};

function element(tag: string) {
  return function SvgElement({ testID, style, collapsable: _, ...attributes }: ElementProps) {
    return createElement(tag, {
      ...attributes,
      style: StyleSheet.flatten(style),
      'data-testid': testID,
    });
  };
}

export const Svg = element('svg');
export default Svg;
export const Circle = element('circle');
export const ClipPath = element('clipPath');
export const Defs = element('defs');
export const Ellipse = element('ellipse');
export const G = element('g');
export const Line = element('line');
export const LinearGradient = element('linearGradient');
export const Mask = element('mask');
export const Path = element('path');
export const Polygon = element('polygon');
export const Polyline = element('polyline');
export const RadialGradient = element('radialGradient');
export const Rect = element('rect');
export const Stop = element('stop');
export const TSpan = element('tspan');
export const Text = element('text');
export const Use = element('use');

type SvgXmlProps = { xml: string | null; width?: number; height?: number };

export function SvgXml({ xml, width, height }: SvgXmlProps) {
  if (!xml) return null;
  const src = `data:image/svg+xml,${encodeURIComponent(xml)}`;
  return createElement('img', { src, width, height, alt: '' });
}
