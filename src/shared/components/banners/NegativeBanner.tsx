import { Info } from '#/quarl/icons/Info';
import { Text } from '#/quarl/old/Text';
import { BannerFrame } from './BannerFrame';
import type { MessageBannerProps } from './InfoBanner';

/** What needs the merchant's attention, such as a reviewer's question. */
export function NegativeBanner({ message, testID = 'banner' }: MessageBannerProps) {
  return (
    <BannerFrame icon={Info} iconColor="negative.900" iconSize="xsmall" testID={testID}>
      <Text size="xsmall" color="negative.900">
        {message}
      </Text>
    </BannerFrame>
  );
}
