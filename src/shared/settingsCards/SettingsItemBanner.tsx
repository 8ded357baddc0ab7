/*
 * Draws a coloured strip with a title and a text, and passes its `type` to useBannerEvent.
 * `variant` picks the background alone; `type` has no effect on the looks.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { View } from '#/quarl/old/View';
import { BannerTexts } from '#/shared/components/banners/BannerTexts';
import {
  BANNER_BACKGROUNDS,
  type BannerType,
  type BannerVariant,
  useBannerEvent,
} from '#/shared/components/banners/bannerStatus';

type SettingsItemBannerProps = {
  variant?: BannerVariant;
  title?: string;
  message?: string;
  type?: BannerType;
  testID?: string;
};

/** A strip in a settings card that tells how a change of the subject stands. */
export function SettingsItemBanner({
  variant = 'SUCCESS',
  title,
  message,
  type,
  testID,
}: SettingsItemBannerProps) {
  // The screen name is fixed, so a banner on any other screen is still passed on under this one.
  useBannerEvent(type, AppScreenNames.BANK_ACCOUNT_AND_SETTLEMENTS);
  return (
    <View
      padding={[1.5, 2]}
      backgroundColor={BANNER_BACKGROUNDS[variant]}
      style={{ borderTopLeftRadius: 2, borderTopRightRadius: 2 }}
      testID={testID}
    >
      <BannerTexts title={title} text={message} />
    </View>
  );
}
