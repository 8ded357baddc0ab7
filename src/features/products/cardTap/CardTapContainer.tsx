/*
 * Draws a dark area of fixed height with a card icon in it and one label written up both sides.
 * The position is itself a flexbox value and goes straight into justifyContent, so a parent moves
 * the area just by passing another one.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { Card } from '#/quarl/icons/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';

/** Where the area stands on the screen, and so which part of the phone's back the card is held to. */
export const CardTapPosition = {
  TOP: 'flex-start',
  MIDDLE: 'center',
  BOTTOM: 'flex-end',
} as const;
export type CardTapPosition = (typeof CardTapPosition)[keyof typeof CardTapPosition];

const AREA_HEIGHT = 208;
/**
 * Taken off the window's width on both sides: a window 360 wide gives an area of 360 - 2 * 12 =
 * 336.
 */
const EDGE = 12;
/**
 * The label turns about its centre, so this width becomes its length along the side and has to
 * stay below AREA_HEIGHT. The offset 28 - 190 / 2 = -67 puts that centre 28 from the edge.
 */
const LABEL_WIDTH = 190;

/** The area behind which the customer taps the card. */
export function CardTapContainer({ position }: { position: CardTapPosition }) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const label = t('tapOnGlass.cardPaymentSetupSideTitleText');
  return (
    <View flex={1} padding={1.5} justifyContent={position}>
      <View
        height={`${AREA_HEIGHT}px`}
        alignItems="center"
        justifyContent="center"
        backgroundColor="dark.800"
        style={[styles.area, { width: width - 2 * EDGE }]}
      >
        <Card size="large" fill="primary.500" />
        {(['left', 'right'] as const).map((side) => (
          <View
            key={side}
            aria-hidden={side === 'right'}
            style={[
              styles.label,
              {
                [side]: 28 - LABEL_WIDTH / 2,
                transform: [{ rotate: side === 'left' ? '-90deg' : '90deg' }],
              },
            ]}
          >
            <Text size="xsmall" color="light.900" align="center">
              {label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { borderRadius: 8, overflow: 'hidden' },
  label: { position: 'absolute', width: LABEL_WIDTH },
});
