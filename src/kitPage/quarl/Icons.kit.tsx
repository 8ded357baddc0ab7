/// <reference types="expo/types/metro-require" />
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Wallet } from '#/quarl/icons/Wallet';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Example } from '../Example';

const files = require.context('../../quarl/icons', false, /\/[A-Z]\w+\.tsx?$/);

const drawings = files.keys().map((file) => {
  const name = file.replace(/^\.\/|\.tsx?$/g, '');
  return { name, Icon: files<Record<string, OldIcon>>(file)[name] as OldIcon };
});

export default function Icons() {
  return (
    <>
      <Example title="Sizes">
        <Wallet size="xsmall" />
        <Wallet size="small" />
        <Wallet size="medium" />
        <Wallet size="large" />
        <Wallet size="xlarge" fill="primary.900" />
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
