/*
 * Draws a short label, with an icon before it if one is given, on a rounded coloured ground.
 * Variant and contrast together name the theme colours, and the size sets height, side padding and
 * type.
 */
import type { ReactNode } from 'react';
import { Box } from './Box';
import type { Icon } from './icons/drawIcon';
import { type Contrast, Text } from './Text';
import { typeScale } from './typeScale';

type BadgeProps = {
  variant?: 'positive' | 'negative' | 'notice' | 'information' | 'neutral';
  size?: 'small' | 'medium';
  /** "high" fills the badge with its full colour. */
  contrast?: Contrast;
  icon?: Icon;
  children: ReactNode;
  testID?: string;
};

/**
 * The radius of 14 is half the medium badge's least height of 28 px, which makes its ends round. A
 * small badge lays `typeScale.xxsmall` over the `xsmall` of its text.
 */
export function Badge({
  variant = 'neutral',
  size = 'medium',
  contrast = 'low',
  icon: Icon,
  children,
  testID,
}: BadgeProps) {
  // For example `feedback.text.positive.lowContrast`, which the icon shares with the text.
  const ink = `feedback.text.${variant}.${contrast}Contrast` as const;
  return (
    // The row lets the badge keep its own width in a column that would stretch it.
    <Box flexDirection="row">
      <Box
        flexDirection="row"
        alignItems="center"
        gap="spacing.2"
        minHeight={size === 'small' ? '24px' : '28px'}
        padding={['spacing.1', size === 'small' ? 'spacing.3' : 'spacing.4']}
        borderRadius={14}
        backgroundColor={`feedback.background.${variant}.${contrast}Contrast`}
        testID={testID}
      >
        {Icon && <Icon size="xsmall" color={ink} />}
        <Text
          size={size === 'small' ? 'xsmall' : 'small'}
          weight="bold"
          color={ink}
          maxLines={1}
          style={size === 'small' && typeScale.xxsmall}
        >
          {children}
        </Text>
      </Box>
    </Box>
  );
}
