/*
 * Introduces a product with a video, a short list of points and one button that leads on. The
 * product is mapped to a type in the remote config's content, which supplies the texts, the video
 * and the icon names. Views, player states and presses are tracked here, while the caller decides
 * when the sheet shows and what follows when it is closed or passed.
 */
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import {
  FTUXProductEnum,
  type FTUXProductTypeIconsEnum,
  ftuxProductConfig,
} from '#/core/remoteConfig/ftuxProductConfig';
import { useTranslation } from '#/i18n/i18n';
import { BottomSheet, BottomSheetBody, BottomSheetFooter } from '#/quarl/BottomSheet';
import { Button } from '#/quarl/Button';
import { Bars } from '#/quarl/icons/Bars';
import { Calendar } from '#/quarl/icons/Calendar';
import { Card } from '#/quarl/icons/Card';
import { Copy } from '#/quarl/icons/Copy';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Grid } from '#/quarl/icons/Grid';
import { Navigation } from '#/quarl/icons/Navigation';
import { Package } from '#/quarl/icons/Package';
import { PaymentLink } from '#/quarl/icons/PaymentLink';
import { Rupee } from '#/quarl/icons/Rupee';
import { Server } from '#/quarl/icons/Server';
import { Upload } from '#/quarl/icons/Upload';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { ProductIconDisc } from './ProductIconDisc';
import type { IntroducedProductType } from './useFirstUse';
import { VideoPlayer } from './VideoPlayer';

const SHEET = AppBottomSheetNames.FTUX_BOTTOMSHEET;

/**
 * The content refers to icons by key, and this table turns a key into a component. A key added to
 * the type won't compile until it has an icon here.
 */
const ICONS: Record<FTUXProductTypeIconsEnum, OldIcon> = {
  pl_ftux_icon_1: PaymentLink,
  pl_ftux_icon_2: Navigation,
  pg_ftux_icon_1: Server,
  pg_ftux_icon_2: Package,
  tp_ftux_icon_1: Rupee,
  tp_ftux_icon_2: Card,
  qr_ftux_icon_1: Rupee,
  qr_ftux_icon_2: Card,
  pb_ftux_icon_1: Grid,
  pb_ftux_icon_2: Copy,
  subscriptions_ftux_icon_1: Bars,
  subscriptions_ftux_icon_2: Calendar,
  subscriptions_ftux_icon_3: Upload,
};

/**
 * Ties the events of this module to the sheet's own screen name.
 */
function track(objectName: string, actionName: string, properties: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: SHEET, properties });
}

type FTUXBottomSheetProps = {
  product: IntroducedProductType;
  onClose: () => void;
  /** Leads on into the product. */
  onNext: () => void;
};

/** Introduces a product to a merchant who opens it for the first time. */
export default function FTUXBottomSheet({ product, onClose, onNext }: FTUXBottomSheetProps) {
  const { t } = useTranslation();
  // Two lookups in a row: the product gives the config's type, and that type gives the content.
  // Events and the paymentGateway check below use the mapped type, not the prop.
  const productType = FTUXProductEnum[product];
  const content = ftuxProductConfig[productType];
  // Translated once, so the button and its event carry the same text.
  const ctaLabel = t(content.footerCTALabel);

  // Reads the product and the texts when it is called, which lets the effect below do without
  // dependencies.
  const trackView = useEffectEvent(() => {
    track('Product FTUX', 'Viewed', { product: productType });
    track('Bottom Sheet', 'Viewed', { title: t(content.heading) });
  });
  // Runs on mount, so a new language or product in an open sheet doesn't count as another view.
  useEffect(() => trackView(), []);

  // Shared by the button and the video player. The button passes CTALabel, the player passes its
  // new state, such as "playing" once the video starts.
  const trackClick = (clickedType: string) =>
    track('Product FTUX CTA', 'Clicked', { product: productType, clickedType });

  // One press gives two events, one with the product and one with the label. Both go out before
  // onNext, which may take the sheet away.
  const handleNext = () => {
    trackClick('CTALabel');
    track('Bottom Sheet CTA', 'Clicked', { ctaLabel });
    onNext();
  };

  // Dismissing runs onClose alone, so no click is logged and the product isn't opened. The heading
  // above the list is left out for paymentGateway. List entries are keyed by icon, so one
  // product's list must not use the same icon twice.
  return (
    <BottomSheet isOpen onDismiss={onClose}>
      <BottomSheetBody>
        <View padding={[0, 3, 2]} gap={4}>
          <View>
            <Text size="xsmall" weight="bold" color="positive.900">
              {t(content.heading)}
            </Text>
            <Text size="xlarge" weight="bold" accessibilityRole="header">
              {t(content.title)}
            </Text>
            <Text color="shade.960">{t(content.description)}</Text>
          </View>
          <VideoPlayer
            videoId={content.videoId}
            height={192}
            onChangeState={trackClick}
            testID={testId('ftux-video-player')}
          />
          <View gap={2}>
            {productType !== 'paymentGateway' && (
              <Text weight="bold">{t(content.productInfoListTitle)}</Text>
            )}
            {content.productInfoList.map(({ icon, description }) => (
              <View key={icon} flexDirection="row" alignItems="center" gap={2}>
                <ProductIconDisc icon={ICONS[icon]} />
                <Text style={{ flex: 1 }}>{t(description)}</Text>
              </View>
            ))}
          </View>
        </View>
      </BottomSheetBody>
      <BottomSheetFooter>
        <Button
          size="large"
          isFullWidth
          onClick={handleNext}
          testID={testId('ftux-bottomsheet-cta')}
        >
          {ctaLabel}
        </Button>
      </BottomSheetFooter>
    </BottomSheet>
  );
}
