import { lightTheme, type QuarlTheme } from '../themes';

type ThemedColors = { quarlOld: Pick<QuarlTheme['quarlOld'], 'colors'> };

/** Every colour token of the older set, such as "shade.950". */
export function getColorKeys(): string[] {
  return Object.entries(lightTheme.quarlOld.colors).flatMap(([family, shades]) =>
    Object.keys(shades).map((shade) => `${family}.${shade}`),
  );
}

/** The colour behind a token; none when its family lacks the shade. */
export function getColor(theme: ThemedColors, token: string): string {
  const [family = '', shade = ''] = token.split('.');
  const families: Record<string, Record<string, string>> | undefined = theme.quarlOld?.colors;
  const shades = families?.[family];
  if (!shades) {
    throw new Error(
      `Invalid color prop\n\nReceived color: ${token}\n\nValid color values:\n ${getColorKeys().join(',')}`,
    );
  }
  return shades[shade] as string;
}
