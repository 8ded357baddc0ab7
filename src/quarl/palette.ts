/**
 * Turns base colours into families of shades, written as `rgba()` texts. Shades up to 900 are
 * opaque mixes of the base with white, made by `tints`; those from 910 on are the base at a fixed
 * alpha, made by `translucents`. `palette` spreads both into one object per family, and where a
 * shade is set twice, the later entry stands.
 */
type Rgb = readonly [red: number, green: number, blue: number];

/**
 * Kept as texts so that they go into the colour as written: '0.10' keeps its last zero.
 */
const TRANSLUCENT_ALPHAS = {
  910: '0.02',
  920: '0.05',
  930: '0.10',
  940: '0.24',
  950: '0.38',
  960: '0.54',
  970: '0.74',
  980: '0.87',
} as const;
type TranslucentShade = keyof typeof TRANSLUCENT_ALPHAS;

const WHITE: Rgb = [255, 255, 255];

export function rgba([red, green, blue]: Rgb, alpha = '1.0') {
  return `rgba(${red}, ${green}, ${blue}, ${alpha})`;
}

/** Each opaque shade below 900 lies an eighth nearer to white; 100 keeps a trace of the colour. */
function tint(base: Rgb, shade: number) {
  // The share of white. At 900 it is 0, which gives the base itself; at 100 it is 800/850, about
  // 0.94, so even the palest shade in use stops short of white.
  const share = (900 - shade) / 850;
  // Moves a channel towards 255 by that share. For SLATE at 500 the share is 400/850, about 0.47,
  // so red goes from 22 to 22 + 233 × 0.47, rounded to 132.
  const mix = (channel: number) => Math.round(channel + (255 - channel) * share);
  return rgba([mix(base[0]), mix(base[1]), mix(base[2])]);
}

/**
 * Meant for shades from 50 to 900, which the type does not enforce. Above 900 the share turns
 * negative and would push the channels away from white, for a dark base even below 0.
 */
export function tints<Shade extends number>(base: Rgb, shades: readonly Shade[]) {
  return Object.fromEntries(shades.map((shade) => [shade, tint(base, shade)])) as Record<
    Shade,
    string
  >;
}

/**
 * The type admits only shades listed in TRANSLUCENT_ALPHAS, so the lookup finds an alpha for each.
 */
export function translucents<Shade extends TranslucentShade>(base: Rgb, shades: readonly Shade[]) {
  return Object.fromEntries(
    shades.map((shade) => [shade, rgba(base, TRANSLUCENT_ALPHAS[shade])]),
  ) as Record<Shade, string>;
}

const RAMP = [100, 200, 300, 400, 500, 600, 700, 800, 900] as const;
const BLUE_ALPHAS = [910, 920, 930, 940, 950, 970] as const;
const DARK_RAMP = [500, 600, 700, 800, 900] as const;
export const ALL_ALPHAS = [910, 920, 930, 940, 950, 960, 970, 980] as const;

/**
 * Gives three shades: 900 is the base itself, 930 and 960 are the base at alphas 0.10 and 0.54.
 */
const accent = (base: Rgb) => ({ ...tints(base, [900]), ...translucents(base, [930, 960]) });

const AZURE: Rgb = [43, 140, 255];
const PALE_AZURE: Rgb = [98, 170, 255];
const SAPPHIRE: Rgb = [14, 104, 222];
export const SLATE: Rgb = [22, 47, 86];
const SILVER: Rgb = [228, 232, 250];
const BLACK: Rgb = [0, 0, 0];

/**
 * Order counts within a family. `xAzzure` names 940 and 970 after its spreads, so they get alphas
 * 0.10 and 0.54 in place of 0.24 and 0.74; moved above the spreads, they would be lost. Its
 * translucent shades also have another base than its opaque ones.
 */
export const palette = {
  azzure: { ...tints(AZURE, RAMP), ...translucents(AZURE, BLUE_ALPHAS) },
  sapphire: { ...tints(SAPPHIRE, RAMP), ...translucents(SAPPHIRE, BLUE_ALPHAS) },
  xAzzure: {
    ...tints([66, 153, 255], RAMP),
    ...translucents(PALE_AZURE, BLUE_ALPHAS),
    940: rgba(PALE_AZURE, '0.10'),
    970: rgba(PALE_AZURE, '0.54'),
  },
  slate: { ...tints(SLATE, DARK_RAMP), ...translucents(SLATE, ALL_ALPHAS) },
  xCloud: {
    ...tints([132, 148, 184], [500, 600, 700]),
    800: rgba(SILVER),
    900: rgba(WHITE),
    ...translucents(WHITE, ALL_ALPHAS),
  },
  cloud: { 800: rgba([240, 244, 250]), 900: rgba(WHITE), ...translucents(WHITE, ALL_ALPHAS) },
  white: { 800: rgba([250, 251, 254]), 900: rgba(WHITE), ...translucents(WHITE, ALL_ALPHAS) },
  xSlate: {
    ...tints(BLACK, [800, 900]),
    ...translucents(BLACK, [920, 930, 940, 950, 960, 980]),
  },
  darkBlue: tints([8, 20, 44], [200, 400, 500, 600, 700]),
  xDarkBlue: tints([17, 27, 51], [200, 300, 400, 500, 600, 800]),
  grey: tints([62, 72, 90], [300, 400, 500]),
  lilac: tints([139, 124, 230], [600, 900]),
  purple: tints([104, 68, 186], [600, 900]),
  emerald: accent([10, 122, 78]),
  green: accent([0, 168, 107]),
  honey: accent([232, 163, 23]),
  mustard: accent([156, 88, 4]),
  red: accent([204, 46, 56]),
  rose: accent([226, 76, 98]),
  xRose: accent([255, 122, 138]),
  xGreen: accent([61, 207, 149]),
  xHoney: accent([255, 200, 87]),
  xCyan: accent([99, 214, 235]),
  cyan: accent([0, 148, 178]),
};
