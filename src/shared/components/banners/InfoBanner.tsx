/*
 * Puts one bold message into the shared banner frame with fixed neutral colours; unlike Banner, it
 * sends no event and offers no action.
 */
import { Info } from '#/quarl/icons/Info';
import { Text } from '#/quarl/old/Text';
import { BannerFrame } from './BannerFrame';

export type MessageBannerProps = { message?: string; testID?: string };

/** A neutral note. */
export function InfoBanner({ message, testID = 'banner' }: MessageBannerProps) {
  return (
    <BannerFrame icon={Info} iconColor="neutral.900" backgroundColor="neutral.930" testID={testID}>
      <Text size="xsmall" weight="bold" color="shade.970">
        {message}
      </Text>
    </BannerFrame>
  );
}
