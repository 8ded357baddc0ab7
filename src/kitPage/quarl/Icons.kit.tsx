/// <reference types="expo/types/metro-require" />

import { Coins } from '#/quarl/icons/Coins';
import type { Icon as NewIcon, OldIcon } from '#/quarl/icons/drawIcon';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Example } from '../Example';

/**
 * The drawings below pass just a size, which has to suit the icons of both generations.
 */
type IconComponent = OldIcon | NewIcon;

/**
 * Metro resolves this call while bundling, so its arguments must be literals. The pattern wants a
 * capital first and no further dot: "./Coins.tsx" is taken, "./drawIcon.ts" is not, and false
 * leaves out subfolders.
 */
const files = require.context('../../quarl/icons', false, /\/[A-Z]\w+\.tsx?$/);

const drawings = files.keys().map((file) => {
  // Some have a component for each generation of the kit, and both draw the same.
  const [Icon] = Object.values(files<Record<string, IconComponent>>(file));
  // Turns "./Coins.tsx" into "Coins"; the g flag is what lets one call strip both ends. The cast
  // relies on a component being the first export of the file.
  return { name: file.replace(/^\.\/|\.tsx?$/g, ''), Icon: Icon as IconComponent };
});

export default function Icons() {
  return (
    <>
      <Example title="Sizes">
        <Coins size="xsmall" />
        <Coins size="small" />
        <Coins size="medium" />
        <Coins size="large" />
        <Coins size="xlarge" fill="primary.900" />
      </Example>
      <Example title="Drawings">
        {drawings.map(({ name, Icon }) => (
          <View key={name} alignItems="center" gap={0.5} width={9}>
            <Icon size="large" />
            <Text size="xxsmall" align="center">
              {name}
            </Text>
          </View>
        ))}
      </Example>
    </>
  );
}
