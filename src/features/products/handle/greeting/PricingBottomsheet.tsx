/*
 * Renders a bottom sheet with one card for the fee and one for the settlement time, followed by
 * two notes in small print. The cards come from a constant list, so a further one needs an entry
 * there and no new markup. Whether the sheet is open lies with the parent, which passes visible
 * and reacts to onClose.
 */
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { BottomSheet, BottomSheetBody, BottomSheetHeader } from '#/quarl/BottomSheet';
import { Caption } from '#/quarl/Caption';
import { Card } from '#/quarl/old/Card';
import { Divider } from '#/quarl/old/Divider';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/**
 * The figure is printed as it stands, in any language, while the other three are keys that go
 * through t.
 */
type PricingCard = { header: TextKey; figure: string; title: TextKey; note: TextKey };

/**
 * The order here is the order on the sheet. Each header also serves as the React key, so two cards
 * can't share one.
 */
const CARDS: PricingCard[] = [
  {
    header: 'paymentHandle.pricing',
    figure: '2%*',
    title: 'paymentHandle.kestranePlatformFee',
    note: 'paymentHandle.gstApplicable',
  },
  {
    header: 'paymentHandle.settlements',
    figure: 'T+2*',
    title: 'paymentHandle.settlementCycle',
    note: 'paymentHandle.settlementCycleInfo',
  },
];

interface PricingBottomsheetProps {
  /**
   * RollingBanner keeps this component mounted while it is false, so being rendered doesn't mean
   * being seen.
   */
  visible: boolean;
  /**
   * Runs when the sheet is dismissed. The parent has to set visible to false in it, since nothing
   * in this component closes the sheet.
   */
  onClose: () => void;
}

/** What the payments cost, and when the money comes. */
export default function PricingBottomsheet({ visible, onClose }: PricingBottomsheetProps) {
  const { t } = useTranslation();
  // Given the visibility because the hook runs on each render, also while the sheet is closed.
  useSheetView({ isVisible: visible, screen: AppBottomSheetNames.PRICING_DETAILS_BOTTOMSHEET });

  return (
    <BottomSheet isOpen={visible} onDismiss={onClose}>
      <BottomSheetHeader title={t('paymentHandle.details')} />
      <BottomSheetBody>
        <View gap={2} padding={[1, 3, 2]}>
          {CARDS.map(({ header, figure, title, note }) => (
            <View key={header} gap={1}>
              <Caption>{t(header)}</Caption>
              <Card isOnPaper gap={1}>
                <View flexDirection="row" alignItems="center" gap={2}>
                  <Text size="xxxlarge" weight="bold">
                    {figure}
                  </Text>
                  <View flexDirection="row" height="24px">
                    <Divider direction="vertical" color="shade.930" />
                  </View>
                  <View flex={1}>
                    <Text size="large">{t(title)}</Text>
                  </View>
                </View>
                <Text size="small" color="shade.960">
                  {t(note)}
                </Text>
              </Card>
            </View>
          ))}
          <Text size="small" color="shade.960">
            {t('paymentHandle.cardCharges')}
          </Text>
          <Text size="small" color="shade.960">
            {t('paymentHandle.disclaimer')}
          </Text>
        </View>
      </BottomSheetBody>
    </BottomSheet>
  );
}
