/*
 * Shows a status message with an optional link below it. The variant picks the icon, its colour
 * and the background, while the separate type only decides which display event is sent.
 * BannerFrame draws the box, BannerTexts the wording, and bannerStatus supplies the backgrounds
 * and the event.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { Info } from '#/quarl/icons/Info';
import { Success } from '#/quarl/icons/Success';
import { View } from '#/quarl/old/View';
import { LinkButton } from '#/shared/components/buttons/LinkButton';
import { testId } from '#/shared/theme/testIds';
import { BannerFrame } from './BannerFrame';
import { BannerTexts } from './BannerTexts';
import {
  BANNER_BACKGROUNDS,
  type BannerType,
  type BannerVariant,
  useBannerEvent,
} from './bannerStatus';

type BannerProps = {
  variant?: BannerVariant;
  title?: string;
  description?: string;
  /** The action shows only with both its label and its handler. */
  ctaTitle?: string;
  onClick?: () => void;
  type?: BannerType;
  testID?: string;
};

/**
 * WARNING and ERROR share one icon shape, so only the colours tell them apart.
 */
const ICONS = {
  SUCCESS: { icon: Success, iconColor: 'positive.900' },
  WARNING: { icon: Info, iconColor: 'neutral.900' },
  ERROR: { icon: Info, iconColor: 'negative.900' },
};

/** Tells where a change that people at the company verify stands. */
export function Banner({
  variant = 'WARNING',
  title,
  description,
  ctaTitle,
  onClick,
  type,
  testID = 'banner',
}: BannerProps) {
  // Runs on every render, as a hook must; a banner without a type passes undefined and sends
  // nothing. The screen in the event is fixed, whatever page holds the banner.
  useBannerEvent(type, AppScreenNames.MY_ACCOUNT);
  return (
    <BannerFrame
      {...ICONS[variant]}
      backgroundColor={BANNER_BACKGROUNDS[variant]}
      gap={1.5}
      testID={testID}
    >
      <View padding={[0, 2, 0, 0]}>
        <BannerTexts title={title} text={description} />
        {ctaTitle && onClick && (
          <View flexDirection="row" margin={[0.5, 0, 0]}>
            <LinkButton
              variant="link"
              size="xsmall"
              fontWeight="regular"
              onClick={onClick}
              testID={testId('bank-account-banner-cta')}
            >
              {ctaTitle}
            </LinkButton>
          </View>
        )}
      </View>
    </BannerFrame>
  );
}
