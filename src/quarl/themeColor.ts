import type { Color, QuarlTheme } from './themes';

/** The colour behind a path of the newer set, such as "surface.text.normal.lowContrast". */
export function getThemeColor(theme: QuarlTheme, path: Color): string {
  let node: unknown = theme.colors;
  for (const key of path.split('.')) node = (node as Record<string, unknown>)[key];
  return node as string;
}
