import { useTranslation } from 'react-i18next';
import { Box } from '#/quarl/Box';
import { Heading } from '#/quarl/Heading';
import { ArrowRightIcon } from '#/quarl/icons/ArrowRight';
import { ExternalLinkIcon } from '#/quarl/icons/ExternalLink';
import { LinkButton } from '#/quarl/LinkButton';
import { Text } from '#/quarl/Text';
import { FailedPaymentsIllustration } from './onboarding/FailedPaymentsIllustration';
import { PaymentsIllustration } from './onboarding/PaymentsIllustration';
import { RefundsIllustration } from './onboarding/RefundsIllustration';
import type { TransactionListType } from './TransactionListType';

interface TransactionsOnboardingProps {
  componentType: TransactionListType;
  onPaymentExploreCTAClick: () => void;
}

const cards = {
  payments: {
    Illustration: PaymentsIllustration,
    linkKey: 'transaction.payments.onboardingCTALabel',
    linkIcon: ArrowRightIcon,
  },
  refunds: {
    Illustration: RefundsIllustration,
    linkKey: 'transaction.refunds.onboardingCTALabel',
    linkIcon: ExternalLinkIcon,
  },
  failedPayments: {
    Illustration: FailedPaymentsIllustration,
    linkKey: 'transaction.failedPayments.viewFailedPayments',
    linkIcon: undefined,
  },
} as const;

/** Says what a list is for, until its reader has seen it once. */
export function TransactionsOnboarding({
  componentType,
  onPaymentExploreCTAClick,
}: TransactionsOnboardingProps) {
  const { t } = useTranslation();
  const { Illustration, linkKey, linkIcon } = cards[componentType];
  return (
    <Box alignItems="center" padding={['150px', 'spacing.7', 'spacing.7']} gap="spacing.3">
      <Illustration />
      <Heading size="large" align="center">
        {t(`transaction.${componentType}.onboardingTitle`)}
      </Heading>
      <Text type="subtle" align="center">
        {t(`transaction.${componentType}.onboardingDesc`)}
      </Text>
      <LinkButton icon={linkIcon} onClick={onPaymentExploreCTAClick}>
        {t(linkKey)}
      </LinkButton>
    </Box>
  );
}
