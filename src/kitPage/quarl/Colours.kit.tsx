import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { lightTheme } from '#/quarl/themes';
import { Example } from '../Example';

export default function Colours() {
  return Object.entries(lightTheme.quarlOld.colors).map(([family, shades]) => (
    <Example key={family} title={family}>
      {Object.entries(shades).map(([shade, color]) => (
        <View key={shade} alignItems="center" width={5}>
          <View
            width={5}
            height={4}
            style={{ backgroundColor: color, borderRadius: 4, boxShadow: 'inset 0 0 0 1px #0001' }}
          />
          <Text size="xxsmall">{shade}</Text>
        </View>
      ))}
    </Example>
  ));
}
