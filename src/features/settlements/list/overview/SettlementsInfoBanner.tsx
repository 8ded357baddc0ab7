import { useEffect } from 'react';
import { trackExperiment } from '#/features/settlements/list/trackSettlements';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { ArrowRightIcon } from '#/quarl/icons/ArrowRight';
import { InfoIcon } from '#/quarl/icons/Info';
import { LinkButton } from '#/quarl/LinkButton';
import { Text } from '#/quarl/Text';

interface SettlementsInfoBannerProps {
  description: string;
  buttonText: string;
  onClick: () => void;
}

/** Says why no money goes to the bank, and what the merchant can do about it. */
export function SettlementsInfoBanner(props: SettlementsInfoBannerProps) {
  const { description, buttonText, onClick } = props;
  const { t } = useTranslation();
  const leadsToSupport = buttonText === t('settlements.contactSupport');

  useEffect(() => {
    if (leadsToSupport) trackExperiment('V1', 'Contact Support Banner', 'Displayed');
  }, [leadsToSupport]);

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
        <LinkButton icon={ArrowRightIcon} onClick={onClick}>
          {buttonText}
        </LinkButton>
      </Box>
    </Box>
  );
}
