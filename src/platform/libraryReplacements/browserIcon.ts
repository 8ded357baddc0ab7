// Stands in for what makes lucide's icons in the browser: the package repeats an icon's look on
// each of its shapes, which a browser's shapes inherit.
import { createElement, type ReactElement } from 'react';

type Shape = [tag: string, attributes: Record<string, string>];
type IconData = { name: string; node: Shape[] };
type IconProps = { size?: number; color?: string; strokeWidth?: number; testID?: string };

const LOOK = {
  viewBox: '0 0 24 24',
  fill: 'none',
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  'aria-hidden': true,
} as const;

/** All paths become one, in which each begins as if it stood alone. */
function drawShapes(shapes: Shape[]): ReactElement[] {
  const isPath = ([tag]: Shape) => tag === 'path';
  const line = shapes.filter(isPath).map(([, { d }]) => `M0 0${d}`);
  const others = shapes.filter((shape) => !isPath(shape));
  const drawn = others.map(([tag, { key, ...attributes }]) =>
    createElement(tag, { key, ...attributes }),
  );
  if (line.length > 0) drawn.push(createElement('path', { key: 'line', d: line.join('') }));
  return drawn;
}

export default function createIcon({ name, node }: IconData) {
  let shapes: ReactElement[] | undefined;
  function Icon({ size = 24, color = 'currentColor', strokeWidth, testID }: IconProps) {
    shapes ??= drawShapes(node);
    const look = { ...LOOK, width: size, height: size, stroke: color, strokeWidth };
    return createElement('svg', { ...look, 'data-testid': testID }, shapes);
  }
  Icon.displayName = name;
  return Icon;
}
