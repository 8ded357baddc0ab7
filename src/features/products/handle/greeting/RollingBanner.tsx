/*
 * Shows one line of text at a time in a clipped box and rolls to the next after a pause. The lines
 * stand in one column, and an effect moves that column by shownLine times lineHeight, then sets a
 * timer that changes shownLine and thereby starts the next round. Pressing the details link opens
 * the pricing sheet.
 */
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { travel } from '#/quarl/motion';
import { Text } from '#/quarl/old/Text';
import { typeScale } from '#/quarl/typeScale';
import { testId } from '#/shared/theme/testIds';
import PricingBottomsheet from './PricingBottomsheet';

const LINES: { text: TextKey; testID: string; detailsTestID?: string }[] = [
  { text: 'paymentHandle.platformFee', testID: 'first-element' },
  {
    text: 'paymentHandle.settlementTime',
    testID: 'second-element',
    detailsTestID: 'ph-banner-details-btn',
  },
];

const STANDING_TIME = 3000;
const MOVING_TIME = 500;

/** Tells by turns what the payments cost and when the money comes. */
export function RollingBanner() {
  const { t } = useTranslation();
  const [isPricingShown, setIsPricingShown] = useState(false);
  const [shownLine, setShownLine] = useState(0);
  // Starts as the height of one row of text and can only grow. If a line wraps and measures 56,
  // box and lines all become 56 high, so that the offsets still meet the lines.
  const [lineHeight, setLineHeight] = useState<number>(typeScale.large.lineHeight);
  // The initialiser runs once, so renders share one value and a move goes on from where the column
  // stands.
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const move = travel(offset, { to: -shownLine * lineHeight, duration: MOVING_TIME });
    move.start();
    // Counts from the start of the move, hence the sum: 500 ms moving and 3000 ms standing.
    const timer = setTimeout(
      () => setShownLine((shownLine + 1) % LINES.length),
      MOVING_TIME + STANDING_TIME,
    );
    // A new height also ends up here, and the effect then starts both move and pause afresh.
    return () => {
      move.stop();
      clearTimeout(timer);
    };
  }, [offset, shownLine, lineHeight]);

  return (
    <>
      <View style={{ height: lineHeight, overflow: 'hidden' }}>
        <Animated.View style={{ transform: [{ translateY: offset }] }}>
          {LINES.map(({ text, testID, detailsTestID }, line) => (
            <View
              key={text}
              aria-hidden={line !== shownLine}
              onLayout={({ nativeEvent }) =>
                setLineHeight(Math.max(lineHeight, nativeEvent.layout.height))
              }
              style={{ minHeight: lineHeight }}
              testID={testId(testID)}
            >
              <Text size="large" weight="bold" color="light.900" align="center">
                {t(text)}{' '}
                <Text
                  color="primary.600"
                  // Only the visible line can be pressed, since focusing the hidden one would
                  // scroll it into view.
                  onPress={line === shownLine ? () => setIsPricingShown(true) : undefined}
                  testID={detailsTestID && testId(detailsTestID)}
                >
                  {t('paymentHandle.details')}
                </Text>
              </Text>
            </View>
          ))}
        </Animated.View>
      </View>
      <PricingBottomsheet visible={isPricingShown} onClose={() => setIsPricingShown(false)} />
    </>
  );
}
