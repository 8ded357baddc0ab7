/*
 * Frames a record's details with a dark header that loses its title line as the body scrolls.
 * DetailsBody reports its offset, which goes into one animated value, and the title's height, its
 * opacity and the banner's lower edge are all interpolated from it. The status picks the banner's
 * tone and feeds the badge, while loading puts shimmers in place of the amount, badge and title
 * but leaves the children alone.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { toAmount } from '#/core/formats/money';
import type { ShimmerColors } from '#/platform/motion/ShimmerSweep';
import { ChevronLeft } from '#/quarl/icons/ChevronLeft';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { TouchableIcon } from '../buttons/TouchableIcon';
import { DarkBackgroundContainer } from '../pages/DarkBackgroundContainer';
import { StatusBar } from '../pages/StatusBar';
import { Shimmer } from '../placeholders/Shimmer';
import { StatusBadge } from '../statuses/StatusBadge';
import { DetailsBody } from './DetailsBody';
import { StatusBanner } from './StatusBanner';
import { getBannerTone } from './statusTone';

/**
 * Both the first guess, used until the title has been measured, and the least height of its line.
 */
const TITLE_HEIGHT = 18;
/**
 * Scrolling this far folds the title away completely. With a title of 18, an offset of 9 leaves a
 * height of 12 and an opacity of two thirds.
 */
const COLLAPSING_SCROLL = 27;
const NIGHT: ShimmerColors = ['#262f47', '#394159', '#262f47'];

/** The amount in the currency's lowest unit, as a number or in digits. */
type Money = { value: number | string; currency: { code: string } };

type DetailsViewContainerProps = {
  children?: ReactNode;
  onBackClick: () => void;
  title?: string;
  amount?: Money | null;
  status?: string;
  /**
   * Hides the badge and its shimmer; the status still colours the banner.
   */
  hideBadge?: boolean;
  loading?: boolean;
};

function HeaderShimmer({ width, height }: { width: number; height: number }) {
  return <Shimmer width={width} height={height} colorShimmer={NIGHT} style={{ borderRadius: 2 }} />;
}

/**
 * Only a missing amount shows the dash; a value of zero is still drawn as an amount.
 */
function HeaderAmount({ amount }: { amount?: Money | null }) {
  if (!amount) {
    return (
      <Text size="xxlarge" color="tone.950">
        -
      </Text>
    );
  }
  const { value, currency } = amount;
  return (
    <Amount
      amount={toAmount(Number(value))}
      currency={currency.code}
      size="xxlarge"
      color="tone.900"
    />
  );
}

/** The frame of a payment's, refund's or payment link's details: its header shrinks as the body scrolls. */
export function DetailsViewContainer({
  children,
  onBackClick,
  title,
  amount,
  status,
  hideBadge,
  loading,
}: DetailsViewContainerProps) {
  const { top } = useSafeAreaInsets();
  // Larger texts need a higher header.
  const [titleHeight, setTitleHeight] = useState(TITLE_HEIGHT);
  // Created once and kept for the life of the screen. Setting it moves the interpolated styles
  // without rendering the component again.
  const [scrollOffset] = useState(() => new Animated.Value(0));
  // A missing status gives the neutral tone, but one that the table lacks gives undefined, and
  // then no banner is drawn.
  const tone = getBannerTone(status);

  // Clamping holds the end value past the collapsing distance; without it a long scroll would
  // drive the height below zero.
  const follow = (start: number, end: number) =>
    scrollOffset.interpolate({
      inputRange: [0, COLLAPSING_SCROLL],
      outputRange: [start, end],
      extrapolate: 'clamp',
    });

  // The title is measured on the inner view, which keeps its full height while the outer one
  // shrinks. Measuring the outer view would feed the collapsing height back into its own range.
  // The body comes last and has its own background, so it covers what sticks out below the header.
  return (
    <DarkBackgroundContainer flex={1}>
      <StatusBar barStyle="light-content" />
      <View style={{ paddingTop: top + 2, paddingBottom: 2 }}>
        {/* What the header loses in height lies under the body, so that the banner stands still. */}
        <Animated.View style={[StyleSheet.absoluteFill, { bottom: follow(0, -titleHeight) }]}>
          {tone && <StatusBanner tone={tone} />}
        </Animated.View>
        <View
          flexDirection="row"
          alignItems="center"
          padding={[0.5, 2, 0.5, 1]}
          gap={1.5}
          style={{ minHeight: 48 }}
        >
          <TouchableIcon
            name={ChevronLeft}
            size="large"
            fill="light.980"
            accessibilityLabel="Go back"
            onClick={onBackClick}
            testID={testId('details-back-button')}
          />
          {/* Rather than break a long amount, the badge goes below it. */}
          <View
            flex={1}
            flexDirection="row"
            flexWrap="wrap"
            alignItems="center"
            justifyContent="space-between"
          >
            {loading ? <HeaderShimmer width={110} height={20} /> : <HeaderAmount amount={amount} />}
            {!hideBadge && loading && <HeaderShimmer width={93} height={20} />}
            {!hideBadge && !loading && status && <StatusBadge status={status} />}
          </View>
        </View>
        <Animated.View style={{ height: follow(titleHeight, 0) }}>
          <Animated.View
            style={{ minHeight: TITLE_HEIGHT, paddingLeft: 44, opacity: follow(1, 0) }}
            onLayout={({ nativeEvent }) => setTitleHeight(nativeEvent.layout.height)}
          >
            {loading ? (
              <HeaderShimmer width={89} height={15} />
            ) : (
              <Text size="xsmall" color="light.960">
                {title}
              </Text>
            )}
          </Animated.View>
        </Animated.View>
      </View>
      <DetailsBody onScroll={(offset) => scrollOffset.setValue(offset)}>{children}</DetailsBody>
    </DarkBackgroundContainer>
  );
}
