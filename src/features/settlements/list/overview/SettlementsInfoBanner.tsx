import { Box } from '#/quarl/Box';
import { ArrowRightIcon } from '#/quarl/icons/ArrowRight';
import { InfoIcon } from '#/quarl/icons/Info';
import { LinkButton } from '#/quarl/LinkButton';
import { Text } from '#/quarl/Text';

interface SettlementsInfoBannerProps {
  description: string;
  /** Left out for who can do nothing about it. */
  action?: { label: string; onClick: () => void };
}

/** Says why no money goes to the bank, and what the merchant can do about it. */
export function SettlementsInfoBanner({ description, action }: SettlementsInfoBannerProps) {
  return (
    <Box
      flexDirection="row"
      gap="spacing.3"
      padding={['spacing.4', 'spacing.7']}
      backgroundColor="feedback.background.negative.lowContrast"
    >
      <InfoIcon size="medium" color="feedback.text.negative.lowContrast" />
      <Box flex={1} alignItems="flex-start" gap="spacing.2">
        <Text size="xsmall" weight="bold">
          {description}
        </Text>
        {action && (
          <LinkButton icon={ArrowRightIcon} onClick={action.onClick}>
            {action.label}
          </LinkButton>
        )}
      </Box>
    </Box>
  );
}
