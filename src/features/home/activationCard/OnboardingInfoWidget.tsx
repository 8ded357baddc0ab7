import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { ArrowRight } from '#/quarl/icons/ArrowRight';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CORNER } from '#/quarl/themes';
import { useFocusRing } from '#/quarl/useFocusRing';
import { DarkBackgroundContainer } from '#/shared/components/pages/DarkBackgroundContainer';
import { testId } from '#/shared/theme/testIds';
import type { CardStrip } from './activationCard';

const STRIP_COLORS = {
  positive: 'positive.900',
  warning: 'neutral.900',
  negative: 'negative.900',
} as const;
const STRIP_HEIGHT = 0.9;

type OnboardingInfoWidgetProps = {
  /** A text is drawn as a title. */
  heading: ReactNode;
  children?: ReactNode;
  topIndicatorStrip?: CardStrip;
  /** How much of a limit is used up, from 0 on; a bar shows it in the strip's place. */
  usedShare?: number;
  logo?: ReactNode;
  topLogo?: ReactNode;
  footer?: ReactNode;
  onClick?: () => void;
};

/** The night-blue card in which Home tells how the merchant's activation stands. */
export function OnboardingInfoWidget(props: OnboardingInfoWidgetProps) {
  const { heading, children, topIndicatorStrip, usedShare, logo, topLogo, footer, onClick } = props;
  const ring = useFocusRing();
  // A press counts anywhere on the card. To a keyboard or a screen reader the footer is the button,
  // since a card may hold a link as well, and no button may.
  const isButton = Boolean(onClick && !footer);
  const stripColor = topIndicatorStrip && STRIP_COLORS[topIndicatorStrip];

  return (
    <Pressable
      accessible={isButton}
      tabIndex={isButton ? 0 : -1}
      accessibilityRole={isButton ? 'button' : undefined}
      disabled={!onClick}
      onPress={onClick}
      style={({ pressed }) => [styles.card, pressed && styles.pressed, ring]}
      testID={testId('activation-card')}
    >
      <DarkBackgroundContainer style={styles.surface}>
        {usedShare === undefined ? (
          stripColor && <View height={STRIP_HEIGHT} backgroundColor={stripColor} />
        ) : (
          <View height={STRIP_HEIGHT} backgroundColor="tone.950">
            <View
              height={STRIP_HEIGHT}
              width={`${Math.min(usedShare, 1) * 100}%`}
              backgroundColor={stripColor ?? (usedShare < 1 ? 'primary.600' : 'negative.900')}
              style={styles.bar}
            />
          </View>
        )}
        <View padding={2} gap={1.5}>
          <View flexDirection="row" alignItems="center" gap={2}>
            <View flex={1} gap={0.5}>
              {topLogo && <View margin={[0, 0, 1]}>{topLogo}</View>}
              {typeof heading === 'string' ? (
                <Text size="large" weight="bold" color="white.900">
                  {heading}
                </Text>
              ) : (
                heading
              )}
              {children}
            </View>
            {logo}
          </View>
          {footer && (
            <Pressable
              accessibilityRole="button"
              onPress={onClick}
              style={({ pressed }) => [pressed && styles.pressed, ring]}
            >
              {footer}
            </Pressable>
          )}
        </View>
      </DarkBackgroundContainer>
    </Pressable>
  );
}

type OnboardingCardFooterProps = { title: string; showArrow?: boolean };

/** Says what a press on the card does. */
export function OnboardingCardFooter({ title, showArrow = true }: OnboardingCardFooterProps) {
  return (
    <View flexDirection="row" alignItems="center" gap={1} style={styles.footer}>
      <Text weight="bold" color="primary.600">
        {title}
      </Text>
      {showArrow && <ArrowRight size="small" fill="primary.600" />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { margin: 16, marginBottom: 0, borderRadius: CORNER },
  pressed: { opacity: 0.8 },
  surface: { borderRadius: CORNER, overflow: 'hidden' },
  bar: { borderTopRightRadius: CORNER, borderBottomRightRadius: CORNER },
  footer: { paddingTop: 12, borderTopWidth: 1, borderTopColor: 'rgba(255, 255, 255, 0.12)' },
});
