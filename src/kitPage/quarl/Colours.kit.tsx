/*
 * Draws the light theme's colours twice: by family, with the token's shade under each swatch, and
 * then as the plain list of values without names.
 */
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { lightTheme } from '#/shared/theme/theme';
import {
  getColor,
  getColorKeys,
  getThemeColors,
  getVariantColorKeys,
} from '#/shared/theme/themeValues';
import { Example } from '../Example';

/**
 * The faint line is an inset shadow, so it outlines a colour close to the ground's without adding
 * to the swatch's size.
 */
function Swatch({ color }: { color: string }) {
  return (
    <View
      width={5}
      height={4}
      style={{ backgroundColor: color, borderRadius: 4, boxShadow: 'inset 0 0 0 1px #0001' }}
    />
  );
}

/**
 * The dot in the filter keeps a family from also taking the tokens of a longer name that begins
 * alike. For "shade", the token "shade.950" passes and is labelled "950". In the raw palette the
 * Set drops repeated values, since the colour is the React key and keys must be unique among
 * siblings.
 */
export default function Colours() {
  return (
    <>
      {getVariantColorKeys().map((family) => (
        <Example key={family} title={family}>
          {getColorKeys()
            .filter((token) => token.startsWith(`${family}.`))
            .map((token) => (
              <View key={token} alignItems="center">
                <Swatch color={getColor(lightTheme, token)} />
                <Text size="xxsmall">{token.split('.')[1]}</Text>
              </View>
            ))}
        </Example>
      ))}
      <Example title="The raw palette">
        {[...new Set(getThemeColors())].map((color) => (
          <Swatch key={color} color={color} />
        ))}
      </Example>
    </>
  );
}
