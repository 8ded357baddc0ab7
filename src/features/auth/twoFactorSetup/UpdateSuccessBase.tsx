/*
 * Lays out a centred success page: the header picture, an animated tick and the given title, which
 * is exposed to screen readers as a header. It keeps no state and leads nowhere by itself.
 */
import { VectorAnimation } from '#/platform/motion/VectorAnimation';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { HeaderPicture } from '#/shared/components/headers/HeaderPicture';
import tick from '#/shared/components/tick.json';

export function UpdateSuccessBase({ title }: { title: string }) {
  return (
    <View flex={1} justifyContent="center" alignItems="center" backgroundColor="background.200">
      <HeaderPicture />
      <View width={20} height={20}>
        <VectorAnimation animation={tick} />
      </View>
      <Text size="xxxxlarge" weight="bold" align="center" accessibilityRole="header">
        {title}
      </Text>
    </View>
  );
}
